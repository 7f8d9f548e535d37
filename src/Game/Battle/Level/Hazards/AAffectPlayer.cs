namespace Drellix.Game.Battle.Level;

/// <summary>What a unit does to the squad when it rams it.</summary>
public abstract class AAffectPlayer : Component
{
    public abstract void Execute();
}

/// <summary>Slows it for a while. Each ram counts by itself.</summary>
public sealed class SlowDownPlayer : AAffectPlayer
{
    [Setting("Factor on its speed.")] float _speedSlowDown = 0.6f;
    [Setting("Seconds.")] float _timeSlowDown = 1.5f;
    [Inject] readonly SignalBus _signal;

    readonly PlayerSpeedChangedSignal _speedChanged = new() { classType = typeof(SlowDownPlayer) };

    public override void Execute()
    {
        Change(_speedSlowDown, isOn: true);
        LevelServices.Delay(End, _timeSlowDown, World.Scenes.Active.LifeToken);
    }

    void End() => Change(1, isOn: false);

    void Change(float factor, bool isOn)
    {
        _speedChanged.valuePercent = factor;
        _speedChanged.plus = isOn;
        _signal.Fire(_speedChanged);
    }
}
