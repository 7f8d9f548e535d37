namespace Drellix.Game.Battle.Units;

/// <summary>Turns on and on, as sails do. It gets up speed from rest, and changes it smoothly.</summary>
public sealed class Rotator : Component
{
    [Setting("Degrees a second about its own axes.")] Vector3 _speed;
    [Setting("Degrees a second that it gains or loses in one.")] float _acceleration = 125;

    Vector3 _rest, _turned, _wantedSpeed, _currentSpeed;

    public void ChangeClockWise() => _wantedSpeed = -_wantedSpeed;

    /// <summary>Back to the speed of its template.</summary>
    public void SpeedUp() => _wantedSpeed = _speed;

    /// <summary>It comes to rest.</summary>
    public void RunDown() => _wantedSpeed = default;

    /// <param name="percent">0.1 for a tenth more.</param>
    public void IncreaseSpeed(float percent) => _wantedSpeed += _wantedSpeed * percent;

    protected override void OnCreated() => _rest = Transform.LocalEuler;

    protected override void OnEnabled()
    {
        _turned = _currentSpeed = default;
        _wantedSpeed = _speed;
    }

    protected override void OnFrame()
    {
        float seconds = World.Time.Delta;
        _currentSpeed = Vectors.Toward(_currentSpeed, _wantedSpeed, _acceleration * seconds);
        _turned += _currentSpeed * seconds;
        Transform.LocalEuler = _rest + _turned;
    }
}
