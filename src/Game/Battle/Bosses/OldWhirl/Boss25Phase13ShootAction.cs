/*
 * Drives a side gun along a fixed timeline. Work only waits for the whole length, while Step
 * advances the clock, turns the rig, narrows the outer angle and decides when Fire shoots a pair.
 * Execute resets the clock and the angle, so that each run starts alike. The phases are derived
 * from one another: by default the swing lasts from second 1 to 4, the outer shots close in from
 * 5.5 to 7.5, and the gun returns from 8 to 11.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Which side of the boss.</summary>
public enum GunSlot { Left = 0, Right = 1 }

/// <summary>
/// A side gun fires pairs in a V while it swings out. Then the outer shots close in, so that the way between them moves; at last the gun swings
/// back.
/// </summary>
public sealed class Boss25Phase13ShootAction : ARoutineAction
{
    /// <summary>Seconds before the first pair.</summary>
    const float Silence = 1;

    [Setting("Row of the table of bosses that has the rate.")] int _partId = 10405;
    [Setting("Template of the bullets.", Required = true)] SceneObject _bullet;
    [Setting("Swings.", Required = true)] Transform _gunRig;
    [Setting("The muzzle.", Required = true)] Transform _barrel;
    [Setting] GunSlot _gunSlot;
    [Setting("With each pair.")] Calls _onFire = new();
    [Setting("Degrees of the V.")] float _startAngle = 50;
    [Setting("Seconds until it swings.")] float _startRotateAfterSecond = 1;
    [Setting("How it stands when it has swung out, in degrees.")] Vector3 _targetLocalEuler = new(0, 30, 0);
    [Setting("Seconds of the swing.")] float _rotateTime = 3;
    [Setting("Seconds until the outer shots close in.")] float _stopTime = 1.5f;
    [Setting("Degrees by which they do.")] float _outSideBulletRotateAngle = 20;
    [Setting("Seconds in which they do.")] float _outSideBulletRotateTime = 2;
    [Setting("Seconds until it swings back.")] float _rotateRigAfterSecond = 0.5f;
    [Inject] readonly EnemyBlueprint _enemies;

    /// <summary>Seconds since its start, and since the last pair.</summary>
    float _time, _sinceShot;

    float _outerAngle;

    float SwingEnd => _startRotateAfterSecond + _rotateTime;

    float FlexStart => SwingEnd + _stopTime;

    float FlexEnd => FlexStart + _outSideBulletRotateTime;

    public override void Execute()
    {
        _time = 0;
        // So large that the first pair leaves as soon as the silence is over, whatever the rate.
        _sinceShot = float.MaxValue;
        _outerAngle = _startAngle / 2;
        base.Execute();
    }

    protected override IEnumerator<Wait> Work()
    {
        yield return Wait.StepSeconds(FlexEnd + _rotateRigAfterSecond + _rotateTime);
    }

    protected override void Step()
    {
        base.Step();
        // The clock stands still outside a run, and the rig is not turned after OnStopped has set
        // it back.
        if (!IsRunning || IsEnd) return;
        _time += GameTime.StepLength;
        _sinceShot += GameTime.StepLength;
        _gunRig.LocalEuler = _targetLocalEuler * Swing();
        // By default 20 degrees in 2 seconds, so 10 a second: the outer angle goes from 25 to
        // about 5 and then stays there.
        if (_time >= FlexStart && _time < FlexEnd) _outerAngle -= _outSideBulletRotateAngle / _outSideBulletRotateTime * GameTime.StepLength;
        // The rate is in pairs a second: at 4, a pair follows after 0.25 seconds, rounded up to
        // whole steps.
        if (_time < Silence || _sinceShot < 1 / _enemies[_partId].FireRate) return;
        _sinceShot = 0;
        Fire();
    }

    protected override void OnStopped() => _gunRig.LocalEuler = default;

    /// <returns>0 at home, 1 when it has swung out.</returns>
    float Swing()
    {
        float homeward = FlexEnd + _rotateRigAfterSecond;
        // By default the share is 0.5 at second 2.5, (2.5 - 1) / 3, and again at 9.5 on the way
        // back, 1 - (9.5 - 8) / 3. The clamps hold the gun still before and between the swings.
        return _time < homeward ? Math.Clamp((_time - _startRotateAfterSecond) / _rotateTime, 0, 1) : Math.Clamp(1 - (_time - homeward) / _rotateTime, 0, 1);
    }

    void Fire()
    {
        float ahead = Angles.FromUp(_gunRig.Forward.Flat());
        float side = _gunSlot == GunSlot.Right ? 1 : -1;
        _onFire.Run();
        // Only this outer shot uses the angle that shrinks; the inner one keeps half of the V. A
        // right gun thus goes from +25 and -25 degrees to about +5 and -25, measured from where
        // the rig points.
        Shoot(ahead + side * _outerAngle);
        Shoot(ahead - side * _startAngle / 2);
    }

    void Shoot(float angle)
    {
        if (PoolServices.SpawnBullet(_bullet, _barrel.Position) is { } bullet) VlyUtil.ShotBullet(bullet, 1, angle);
    }
}
