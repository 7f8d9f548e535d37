namespace Drellix.Game.Battle.Bosses;

/// <summary>Sweeps a flame over the ground below the wagon, to one side and to the other in turn. It goes on until somebody ends it.</summary>
public sealed class WagonFlameShotAction : ARoutineAction
{
    const string Sound = "boss_20_flame";
    const float Close = 0.01f, HalfTurn = 180;

    [Setting("Turns the flame.", Required = true)] Transform _rotateRig;
    [Setting] FlameStream _flameStream;
    [Setting("Seconds from one flame to the next.")] float _intervalTime = 8;
    [Setting("Seconds for which it stands at first.")] float _stayTime = 1;
    [Setting("Seconds of the sweep.")] float _rotateTime = 2.5f;
    [Setting("Degrees from the horizon to where a sweep begins; below 0 is down.")] float _oxAngle = -40;

    bool _toLeft;

    protected override IEnumerator<Wait> Work()
    {
        while (true)
        {
            _toLeft = !_toLeft;
            while (!Turn(!_toLeft)) yield return Wait.Step;
            _flameStream.ShootBullet();
            AudioManager.Play2DSfx(Sound);
            yield return Wait.StepSeconds(_stayTime);
            for (float left = _rotateTime; left > 0; left -= GameTime.StepLength)
            {
                Turn(_toLeft);
                yield return Wait.Step;
            }
            Stop();
            yield return Wait.StepSeconds(_intervalTime - _stayTime - _rotateTime);
        }
    }

    protected override void OnStopped() => Stop();

    void Stop()
    {
        _flameStream.StopShoot();
        AudioManager.StopSpecificSfx(Sound);
    }

    /// <returns>It looks there.</returns>
    bool Turn(bool left)
    {
        var side = Vector2.UnitX.Turned(_oxAngle);
        var goal = Heading.OfUnit((left ? side with { X = -side.X } : side).At(0));
        float speed = (HalfTurn - 2 * MathF.Abs(_oxAngle)) / _rotateTime;
        _rotateRig.Rotation = Rotations.Toward(_rotateRig.Rotation, goal, speed * GameTime.StepLength);
        return Rotations.AreNear(_rotateRig.Rotation, goal, Close);
    }
}
