namespace Drellix.Game.Battle.Bosses;

/// <summary>Lets a ring of guns turn to one side and to the other, until the stop condition holds.</summary>
public sealed class BossRotateActionPhase1 : AConditionalAction
{
    [Setting] Rotator _rotator;
    [Setting("Seconds from one turn to the next.")] float _changeClockWiseInterval = 4;

    float _timer;

    public override bool IsEndless => !HasStop;

    public override void Execute()
    {
        base.Execute();
        _timer = 0;
        _rotator.SpeedUp();
    }

    protected override void Step()
    {
        if (IsStopped)
        {
            End();
            return;
        }
        _timer += GameTime.StepLength;
        if (_timer < _changeClockWiseInterval) return;
        _timer = 0;
        _rotator.ChangeClockWise();
    }

    protected override void OnStopped() => _rotator.RunDown();
}
