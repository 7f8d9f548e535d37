/*
 * Runs the hand's shot as a boss action: Execute shoots, and the hand's OnFinishSequence, to which
 * OnStarted adds OnBack, ends the action if it still runs.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Shoots the hand, and ends when it is back.</summary>
public sealed class Boss60GrappleAction : ABaseAction
{
    [Setting] Boss60ShootHand _handShooter;

    public override void Execute()
    {
        base.Execute();
        _handShooter.ShootHand();
    }

    public override void Dispose()
    {
        if (IsRunning) _handShooter.ForceEnd();
        base.Dispose();
    }

    protected override void OnStarted() => _handShooter.OnFinishSequence.Add(OnBack);

    void OnBack()
    {
        if (IsRunning && !IsEnd) End();
    }
}
