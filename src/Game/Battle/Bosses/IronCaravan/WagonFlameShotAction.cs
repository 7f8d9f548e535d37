namespace Drellix.Game.Battle.Bosses;

/// <summary>Sweeps a flame over a place beside the wagon, to one side and to the other in turn. It goes on until somebody ends it.</summary>
public sealed class WagonFlameShotAction : ARoutineAction
{
    const string Sound = "boss_20_flame";
    const float Close = 0.01f;

    /// <summary>Degrees a second in which the flame keeps up with its wagon, which drives around the place.</summary>
    const float Follow = 240;

    [Setting("Turns the flame.", Required = true)] Transform _rotateRig;
    [Setting("What it sweeps over.", Required = true)] Transform _middle;
    [Setting] FlameStream _flameStream;
    [Setting("Seconds from one flame to the next.")] float _intervalTime = 8;
    [Setting("Seconds for which it stands at first.")] float _stayTime = 1;
    [Setting("Seconds of the sweep.")] float _rotateTime = 2.5f;
    [Setting("Degrees to each side of the way to the middle.")] float _reach = 50;

    bool _toLeft;

    protected override IEnumerator<Wait> Work()
    {
        while (true)
        {
            _toLeft = !_toLeft;
            float from = _toLeft ? _reach : -_reach;
            while (!Turn(from)) yield return Wait.Step;
            _flameStream.ShootBullet();
            AudioManager.Play2DSfx(Sound);
            for (float time = 0; time < _stayTime + _rotateTime; time += GameTime.StepLength)
            {
                Turn(from * (1 - 2 * MathF.Max(0, time - _stayTime) / _rotateTime));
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

    /// <param name="aside">Degrees from the way to the middle.</param>
    /// <returns>It looks there.</returns>
    bool Turn(float aside)
    {
        var way = (_middle.Position - _rotateRig.Position).Flat().Turned(aside);
        var goal = Heading.OfUnit(way.At(0));
        _rotateRig.Rotation = Rotations.Toward(_rotateRig.Rotation, goal, Follow * GameTime.StepLength);
        return Rotations.AreNear(_rotateRig.Rotation, goal, Close);
    }
}
