namespace Drellix.Game.Battle.Bosses;

/// <summary>The nearer the squad is to the boss, the closer to it lies the mark.</summary>
public sealed class Boss55TargetTowardPlayerAction : AMarkAheadAction
{
    [Setting("World units from the boss up to which the mark lies on the squad.")] float _minDistance = 3;
    [Setting("The boss.", Required = true)] Transform _bossTransform;

    protected override float DistanceFor(Vector3 squad) => Math.Clamp(Vector3.Distance(squad, _bossTransform.Position) - _minDistance, 0, _predictDistant);
}
