namespace Drellix.Game.Battle.Bosses;

/// <summary>Always as fast as the other one is until it has caught up.</summary>
public sealed class Boss85SafeRotateOnCondition : RotateOnConditionalAction
{
    protected override float Speed => FastSpeed;
}
