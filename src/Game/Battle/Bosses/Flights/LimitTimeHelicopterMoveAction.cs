namespace Drellix.Game.Battle.Bosses;

/// <summary>Swings a few times, returns to the middle and ends there.</summary>
public sealed class LimitTimeHelicopterMoveAction : HelicopterMoveAction
{
    /// <summary>World units at which it has arrived.</summary>
    const float Near = 0.05f;

    [Setting("Ends of its range that it flies to.")] int _sweeps = 3;

    int _flown;

    public override bool IsEndless => false;

    protected override float Goal => _flown < _sweeps ? base.Goal : Middle.X;

    public override void Execute()
    {
        _flown = 0;
        base.Execute();
    }

    protected override void Step()
    {
        base.Step();
        if (IsRunning && _flown > _sweeps && Vector2.Distance(Here, Sample) < Near) End();
    }

    protected override void OnEndReached()
    {
        base.OnEndReached();
        _flown++;
    }
}
