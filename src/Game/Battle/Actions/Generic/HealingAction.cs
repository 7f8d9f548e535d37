namespace Drellix.Game.Battle.Actions;

/// <summary>Repairs a unit that was destroyed. Nobody can aim at it meanwhile.</summary>
public class HealingOverTimeAction : ANormalAction
{
    [Setting] BaseEnemy _baseEnemy;
    [Setting("Percent of its full health.")] float _healPercent = 100;
    [Setting("Seconds.")] float _healingTime = 4;

    float _left;

    public override void Execute()
    {
        base.Execute();
        _left = _healingTime;
        SetTargetable(false);
        if (!_baseEnemy.IsDestroyed()) End();
    }

    public override void End()
    {
        SetTargetable(true);
        base.End();
    }

    protected override void Step()
    {
        _baseEnemy.TakeHeal(new HealInfo(0, _healPercent / _healingTime * GameTime.StepLength, 0));
        _left -= GameTime.StepLength;
        if (_left <= 0) End();
    }

    void SetTargetable(bool isOn) => _signal.Fire(new EnemyUntargetableSignal { baseEnemy = _baseEnemy, targetable = isOn });
}

/// <summary>The same for a gun, which turns back to its rest.</summary>
public sealed class HealingAction : HealingOverTimeAction
{
    /// <summary>Share of its way back that it turns in a physics step.</summary>
    const float GunReturn = 0.02f;

    [Setting("Goes back to its rest.")] Transform _gunRig;

    Quaternion _originRotation;

    protected override void OnStarted() => _originRotation = _gunRig.LocalRotation;

    protected override void Step()
    {
        _gunRig.LocalRotation = Quaternion.Slerp(_gunRig.LocalRotation, _originRotation, GunReturn);
        base.Step();
    }
}

/// <summary>A sound that goes on until the stop condition holds.</summary>
public sealed class PlayLoopSfxWithConditionAction : AConditionalAction
{
    [Setting(Names = "Sound", Required = true)] string _sfx = "";

    public override void Execute()
    {
        base.Execute();
        if (IsStopped) End();
        else AudioManager.Play2DSfx(_sfx);
    }

    public override void End()
    {
        AudioManager.StopSpecificSfx(_sfx);
        base.End();
    }

    public override void Dispose()
    {
        if (IsRunning) AudioManager.StopSpecificSfx(_sfx);
        base.Dispose();
    }

    protected override void Step()
    {
        if (IsStopped) End();
    }
}
