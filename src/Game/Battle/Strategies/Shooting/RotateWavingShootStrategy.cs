/*
 * Swings a bone from one side to the other and fires single shots at even intervals on the way.
 * Shoot starts the Swing routine unless one is running; the routine first brings the gun to its
 * starting side, then turns and fires step by step. Turn is the one place that moves the bone, and
 * _angle remembers where it stands between swings.
 */
using Drellix.Engine.Tweens;

namespace Drellix.Game.Battle.Strategies;

/// <summary>Swings a gun from one side to the other while it fires.</summary>
public sealed class RotateWavingShootStrategy : AEmitterShootStrategy<VlyBaseShot>
{
    [Setting("Swings.")] Transform _gunRotationBone;
    [Setting("About which of its axes.")] Axis _rotationAxis = Axis.Y;
    [Setting("Degrees from one side to the other.")] float _wavingAngle = 30;
    [Setting("Bullets from one side to the other.")] int _totalBullet = 6;
    [Setting("Seconds from one bullet to the next.")] float _delayBetween = 0.3f;
    [Setting("Which side is the first.")] bool _startFromNegative;

    Routine? _swinging;
    Quaternion _rest;
    float _angle;

    public override bool IsShooting => _swinging is { IsDone: false };

    public override void Shoot()
    {
        // Swing returns an enumerator, which runs only once, so each swing needs a new one.
        if (!IsShooting) _swinging = StartRoutine(Swing());
    }

    public override void StopShoot()
    {
        base.StopShoot();
        _swinging?.Stop();
    }

    protected override void OnCreated() => _rest = _gunRotationBone.LocalRotation;

    /// <summary>Always about how the gun stood at first, wherever the last swing has ended.</summary>
    IEnumerator<Wait> Swing()
    {
        float end = _startFromNegative ? _wavingAngle / 2 : -_wavingAngle / 2;
        // Degrees in one step, such that the sweep lasts as long as all its shots: 30 degrees over
        // 6 times 0.3 seconds is about 16.7 degrees a second. Starting at 15, the shots fall at
        // about 10, 5, 0, -5, -10 and -15.
        float pace = _wavingAngle / (_delayBetween * _totalBullet) * GameTime.StepLength;
        // The exact comparison relies on Vectors.Toward landing on the goal itself.
        while (_angle != -end)
        {
            Turn(-end, pace * 2);
            yield return Wait.Step;
        }
        float untilShot = _delayBetween;
        for (int fired = 0; fired < _totalBullet;)
        {
            yield return Wait.Step;
            Turn(end, pace);
            untilShot -= GameTime.StepLength;
            if (untilShot > 0) continue;
            // Adds the delay rather than setting it, so that the overshoot of a step does not slow
            // the rate of fire.
            untilShot += _delayBetween;
            gun.ShotSingle();
            fired++;
        }
    }

    void Turn(float to, float most)
    {
        _angle = Vectors.Toward(_angle, to, most);
        var turn = _rotationAxis switch
        {
            Axis.X => Rotations.FromEuler(_angle, 0, 0),
            Axis.Y => Rotations.FromEuler(0, _angle, 0),
            _ => Rotations.FromEuler(0, 0, _angle),
        };
        // Built from the rest pose each time, so that turns do not add up.
        _gunRotationBone.LocalRotation = _rest * turn;
    }
}
