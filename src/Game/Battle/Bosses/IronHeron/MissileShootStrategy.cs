/*
 * Fires missiles from a launcher's tubes. Shoot starts the Salvo routine, which lets Launcher.Aim
 * finish before each wave and then calls Launch for each missile. Launch takes a tube from the
 * ready list and a landing place from the aiming component. ChangeTarget feeds both the launcher
 * and that component, so a target has to be set before Shoot for the rig to turn. IsShooting stays
 * true through the rest after the last wave, unless StopShoot comes first.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>
/// Empties a launcher in waves and rounds. It aims anew before each wave. Every tube fires once before one fires again.
/// </summary>
public sealed class MissileShootStrategy : AEnemyShootStrategy, IChecked
{
    const string Sound = "helicopter_missile";

    [Setting("Template of the missiles, which fly a curve.", Required = true)] SceneObject _bulletPrefab;
    [Setting("The tubes.", Required = true)] Transform[] _missileSlots = [];
    [Setting("At a tube that fires.", PlaysOnce = true)] SceneObject? _fireEffect;
    [Setting("Where they come down.")] AMissileAiming _missileAiming;
    [Setting("Gives the missiles their way; left out, they bend halfway to the target.")] AMissileBulletShoot? _aMissileBulletShooter;
    [Setting("Turns to the target.", Required = true)] Transform _rotateRig;
    [Setting("Lifts the tubes.", Required = true)] Transform _verticleRotateRig;
    [Setting("Degrees a second.")] float _rotateSpeed = 180;
    [Setting("World units of the control point of their way above the ground.")] float _height = 12;
    [Setting("Seconds between two missiles.")] float _delayBetween = 0.2f;
    [Setting] int _missilePerWave = 10;
    [Setting] int _wavePerRound = 3;
    [Setting("Seconds after a wave.")] float _waveRestTime = 1;
    [Setting("Seconds by which the rest after a round is longer.")] float _shotCooldownTime = 2;
    [Setting] int _maxRound = 1;
    [Setting("In place of the squad.")] Transform? _presetTarget;
    [Setting("With each missile.")] Calls _onFireMissileEvent = new();

    /// <summary>
    /// Tubes still to fire before the list is refilled. It outlives a salvo, so the next one goes
    /// on with what is left.
    /// </summary>
    readonly List<Transform> _readySlots = [];
    Transform? _target;
    bool _isShooting;

    public override bool IsShooting => _isShooting;

    public IEnumerable<string> Check()
    {
        if (_bulletPrefab.Get<IBezierBullet>() is null) yield return $"\"{_bulletPrefab.Name}\" is no missile that flies a curve.";
        if (_missileSlots.Length == 0) yield return "missileSlots is empty; a launcher has one tube at least.";
    }

    /// <summary>
    /// The barrel is not used, since the missiles leave from the tubes.
    /// </summary>
    public override void Init(Transform barrel, Transform? target) => ChangeTarget(target);

    public override void ChangeTarget(Transform? newTarget)
    {
        // A preset target wins over whatever a caller passes, on later changes too.
        _target = _presetTarget ?? newTarget;
        _missileAiming.Init(_target);
    }

    public override void Shoot()
    {
        StopRoutines();
        _isShooting = true;
        StartRoutine(Salvo());
    }

    public override void StopShoot()
    {
        _isShooting = false;
        StopRoutines();
    }

    IEnumerator<Wait> Salvo()
    {
        for (int wave = 1; wave <= _wavePerRound * _maxRound; wave++)
        {
            while (_target.IsAlive() && !Launcher.Aim(_rotateRig, _verticleRotateRig, _target.Position, _height, _rotateSpeed)) yield return Wait.Step;
            // The rig holds still during a wave, while each missile still gets a landing place of
            // its own. Without a living target the aiming is skipped and the wave is fired all the
            // same.
            for (int i = 0; i < _missilePerWave; i++)
            {
                Launch();
                yield return Wait.StepSeconds(_delayBetween);
            }
            // With 3 waves a round and the default times, waves 1 and 2 are followed by 1 second,
            // wave 3 by 1 + 2 = 3.
            yield return Wait.StepSeconds(wave % _wavePerRound == 0 ? _waveRestTime + _shotCooldownTime : _waveRestTime);
        }
        _isShooting = false;
    }

    void Launch()
    {
        // Refilled only when empty. The tube that fired last can therefore be drawn again as the
        // first of the new turn.
        if (_readySlots.Count == 0) _readySlots.AddRange(_missileSlots);
        var slot = World.Random.Pick(_readySlots);
        _readySlots.Remove(slot);
        Vector3 from = slot.Position, to = _missileAiming.GetMissileDestination();
        // When no missile is spawned, the tube is spent nonetheless, and effect, event and sound
        // still follow.
        if (PoolServices.SpawnBezierBullet(_bulletPrefab, from) is { } missile)
        {
            // WithZ sets the height outright, whatever that of the tube: from (0, 0, -2) to (10,
            // 0, 0) with a height of 12 the control point is (5, 0, -12).
            if (_aMissileBulletShooter is { } shooter) shooter.Shoot(missile, from, to);
            else missile.Shoot(0, [from, ((from + to) / 2).WithZ(-_height), to]);
        }
        if (_fireEffect is not null) PoolServices.SpawnEffect(_fireEffect, from, slot.Rotation);
        _onFireMissileEvent.Run();
        AudioManager.Play2DSfx(Sound);
    }
}
