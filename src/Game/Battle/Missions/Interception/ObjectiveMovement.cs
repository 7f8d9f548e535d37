namespace Drellix.Game.Battle.Missions.Interception;

/// <summary>Leads the single target along its route, from its beginning. It ends when the target has arrived.</summary>
public sealed class ObjectiveMovement : EnemyMovement
{
    public override bool IsEndless => false;

    protected override bool IsStopped => base.IsStopped || HasArrived;
}
