namespace Drellix.Game.Battle.Bosses;

/// <summary>Lets another action run beside it, sometimes.</summary>
public abstract class BossExecuteAction : ARoutineAction
{
    [Setting("Runs beside it.")] ABaseAction? _action;
    [Setting("Percent.")] int _executeChance = 50;

    public override void Init(long id, SignalBus signalBus)
    {
        base.Init(id, signalBus);
        _action?.Init(ActionServices.NextActionGenerationID(id, 0), signalBus);
    }

    public override void Execute()
    {
        base.Execute();
        if (GameServices.GetResultByRate(_executeChance)) _action?.Begin();
    }

    protected override void OnStopped() => _action?.Dispose();
}

/// <summary>Walls come down on one side, and guns fire in between on the other.</summary>
public sealed class Boss20RandomTwoSMGAction : BossExecuteAction
{
    [Setting] Boss20Phase3LinearSpreadShot _linearSpreadShotLeft, _linearspreadShotRight;
    [Setting] Boss20Phase3SpreadShot _spreadShotLeft, _spreadShotRight;

    protected override IEnumerator<Wait> Work()
    {
        bool isLeft = World.Random.Range(0, 2) == 0;
        var walls = isLeft ? _linearSpreadShotLeft : _linearspreadShotRight;
        walls.Shot();
        (isLeft ? _spreadShotRight : _spreadShotLeft).Shot();
        while (walls.IsShotting) yield return Wait.Step;
    }

    protected override void OnStopped()
    {
        base.OnStopped();
        _linearSpreadShotLeft.StopShot();
        _linearspreadShotRight.StopShot();
        _spreadShotLeft.StopShot();
        _spreadShotRight.StopShot();
    }
}

/// <summary>Two guns that look down and fire now and then.</summary>
public sealed class Boss20Phase3SpreadShot : Component
{
    [Setting] WagonSMG _firstSMG, _secondSMG;
    [Setting("Seconds for which a gun then rests.")] float _coolDownTime = 0.99f;
    [Setting("Seconds from one chance to the next.")] float _activeInterval = 0.2f;
    [Setting("Percent.")] int _activeChance = 30;

    public void Shot()
    {
        StartRoutine(Fire(_firstSMG));
        StartRoutine(Fire(_secondSMG));
    }

    public void StopShot() => StopRoutines();

    IEnumerator<Wait> Fire(WagonSMG gun)
    {
        const float Speed = 3;
        for (float left = 1; left > 0; left -= GameTime.StepLength)
        {
            gun.RotateToTarget(Heading.OfUnit(-Vector3.UnitY), Speed);
            yield return Wait.Step;
        }
        while (true)
        {
            yield return Wait.StepSeconds(_activeInterval);
            if (!GameServices.GetResultByRate(_activeChance)) continue;
            gun.Shot(WagonSMG.FIVE_WAVING_BULLET_GUN);
            yield return Wait.StepSeconds(_coolDownTime);
        }
    }
}
