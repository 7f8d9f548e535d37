/*
 * Shoot starts a routine that turns the gun from rest to the start of the sweep, then through one
 * equal part of the sweep for each bullet, with the shot at the end of the part unless it falls
 * into the gap. IsShooting holds from the start of the routine to its end or to StopShoot. The
 * target plays no role.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Sweeps a gun over an angle and fires on its way, but for a gap through which one can pass.</summary>
public sealed class SpreadShotWithSpaceStrategy : AEnemyShootStrategy
{
    [Setting("Template of the bullets.", Required = true)] SceneObject _bullet;
    [Setting("What sweeps. It fires where it looks.", Required = true)] Transform _gunRotationBone;
    [Setting("How it stands at rest, in degrees.")] Vector3 _initialLocalEulerAngle;
    [Setting("Degrees from there to the start of the sweep.")] float _startAngleOffset;
    [Setting("Degrees of the sweep.")] float _wavingAngle = 30;
    [Setting("It sweeps to the side on which the angle grows.")] bool _increment;
    [Setting("Bullets of a sweep.")] int _totalBullet = 6;
    [Setting("Seconds of a sweep.")] float _timePerInterval = 2;
    [Setting("Seconds in which it turns to the start.")] float _recoverTime = 0.1f;
    [Setting("The gap: its first and its last bullet, counted from 1.")] int _indexFirstRemoveBullet = 3, _indexLastRemoveBullet = 4;
    [Setting("With each bullet.")] Calls _onFireEvent = new();

    Transform _barrel;
    bool _isShooting;

    public override bool IsShooting => _isShooting;

    public override void Init(Transform barrel, Transform? target) => _barrel = barrel;

    public override void ChangeTarget(Transform? newTarget)
    {
    }

    public override void Shoot()
    {
        // Else two sweeps would turn the same gun at once.
        StopRoutines();
        StartRoutine(Sweep());
    }

    public override void StopShoot()
    {
        StopRoutines();
        // A routine that is stopped doesn't get to its last line, so the flag is cleared here.
        _isShooting = false;
    }

    IEnumerator<Wait> Sweep()
    {
        _isShooting = true;
        // With a time of 0 the loop is skipped, and with it the division by 0.
        for (float time = 0; time < _recoverTime; time += GameTime.StepLength)
        {
            Turn(_startAngleOffset * time / _recoverTime);
            yield return Wait.Step;
        }
        float side = _increment ? _wavingAngle : -_wavingAngle;
        long steps = GameTime.StepsIn(_timePerInterval / _totalBullet);
        for (int bullet = 1; bullet <= _totalBullet; bullet++)
        {
            for (long step = 1; step <= steps; step++)
            {
                // With 30 degrees, 6 bullets and a growing angle, the first bullet leaves 5
                // degrees past the start and the last one at 30.
                Turn(_startAngleOffset + side * (bullet - 1 + (float)step / steps) / _totalBullet);
                yield return Wait.Step;
            }
            // With a gap from 3 to 4, bullets 1, 2, 5 and 6 leave, at 5, 10, 25 and 30 degrees.
            // The gun turns on through the gap at the same pace. A first index above the last
            // leaves no gap.
            if (bullet < _indexFirstRemoveBullet || bullet > _indexLastRemoveBullet) Fire();
        }
        _isShooting = false;
    }

    void Turn(float degrees) => _gunRotationBone.LocalEuler = _initialLocalEulerAngle + Vector3.UnitY * degrees;

    void Fire()
    {
        _onFireEvent.Run();
        if (PoolServices.SpawnBullet(_bullet, _barrel.Position) is { } bullet)
            VlyUtil.ShotBullet(bullet, 1, Angles.FromUp(_gunRotationBone.Forward.Flat()));
    }
}
