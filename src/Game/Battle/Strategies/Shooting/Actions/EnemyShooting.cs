namespace Drellix.Game.Battle.Strategies;

/// <summary>Fires at what the unit attacks. A volley that has begun is fired to its end.</summary>
public sealed class EnemyShooting : AShootingAction
{
    [Setting("Turns to the target.")] bool _aiming = true;
    [Inject] readonly IEnemyTarget _enemyTarget;

    public override bool IsEndless => !HasStop;

    protected override Transform? Target => _enemyTarget.GetCurrentTargetTransform();

    protected override Vector3 AimPoint => _enemyTarget.GetCurrentTargetPosition();

    protected override void Turn()
    {
        if (_aiming) base.Turn();
    }
}
