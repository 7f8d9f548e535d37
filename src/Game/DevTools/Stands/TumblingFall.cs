namespace Drellix.Game.DevTools.Stands;

/// <summary>Falls to the ground and tumbles ever faster, again and again.</summary>
public sealed class TumblingFall : Component
{
    /// <summary>Seconds, and metres for the square of a second.</summary>
    const float Length = 2, HalfGravity = 4.905f;

    [Setting("Degrees that each step adds to its speed, in degrees a step.")] Vector3 _spin = new(0, 0.2f, 0.02f);

    Vector3 _start, _turn;
    float _time;

    protected override void OnCreated() => _start = Transform.Position;

    protected override void OnStep()
    {
        _time += World.Time.Delta;
        if (_time > Length) (_time, _turn) = (0, Vector3.Zero);
        _turn += _spin;
        Transform.Position = _start + Vector3.UnitZ * (HalfGravity * _time * _time);
        Transform.LocalEuler += _turn;
    }
}
