namespace Drellix.Game.Battle.Units;

/// <summary>It has noticed the player since it woke.</summary>
public sealed class BehaviourTargetedPlayer : ACondition
{
    [Inject] readonly EnemyState _enemyState;

    public override bool IsFilled() => _enemyState.TargetedPlayer;
}
