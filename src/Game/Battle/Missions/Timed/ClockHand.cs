namespace Drellix.Game.Battle.Missions.Timed;

/// <summary>The hand of a clock in the field. It shows the time that the mission counts, and moves on with each of its seconds.</summary>
public sealed class ClockHand : Component
{
    /// <summary>Degrees a second while it moves on.</summary>
    const float Speed = 15;

    [Setting("Seconds of a whole round.")] float _round = 120;
    [Inject] readonly SignalBus _signalBus;

    float _shown, _wanted;

    protected override void OnCreated() => _signalBus.Subscribe<MissionTimerSignal>(OnSecond);

    protected override void OnFrame()
    {
        if (_shown == _wanted) return;
        _shown = Vectors.Toward(_shown, _wanted, Speed * World.Time.Delta);
        Transform.LocalEuler = new Vector3(0, _shown, 0);
    }

    void OnSecond(MissionTimerSignal signal) => _wanted = signal.Duration * 360 / _round;
}
