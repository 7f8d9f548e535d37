/*
 * Runs the factory's gun from OnStep: it picks the nearest enemy, turns to it and, once the
 * configured delay has passed, starts ChargeThenShoot. While _isCharging is set, the target stays
 * the same and no second charge begins. Shoot deals its damage at once; the shot that is seen is
 * mere show.
 */
namespace Drellix.Game.Battle.Missions.Defence;

/// <summary>The gun of the factory. It finds enemies anywhere, charges for a moment, and destroys what it hits.</summary>
public sealed class DefenseGun : Component
{
    const float Damage = 100_000;

    [Setting("Turns to the target.")] Transform _gunRotateRig;
    [Setting("The muzzle.")] Transform _mainBarrel;
    [Setting] Animator _gunAnimator;
    [Setting("Fills while it charges.")] EnergyBar _energyBar;
    [Setting("Seconds of a charge.")] float _waitChargeTime = 0.5f;
    [Setting("Degrees a second.")] float _turnSpeed = 60;
    [Setting("Before the muzzle, while it charges.", PlaysOnce = true)] SceneObject? _warningEffect;
    [Setting("From the muzzle to the target; one unit long.")] SceneObject _shot;
    [Setting("Seconds for which the shot is seen.")] float _shotTime = 0.12f;
    [Setting("Where it hits.", PlaysOnce = true)] SceneObject? _hitEffect;
    [Inject] readonly MissionConfigsBlueprint _configsBlueprint;

    BaseEnemy? _target;
    float _timeElapsed;
    bool _isCharging;

    /// <summary>
    /// Stopping the routine skips the end of ChargeThenShoot, so the flag and the bar are reset
    /// here. With the flag left set, the gun would never look for a target again.
    /// </summary>
    public void CancelShooting()
    {
        StopRoutines();
        _isCharging = false;
        _energyBar.ResetState();
        _gunAnimator.Trigger("CancelShoot");
    }

    protected override void OnStep()
    {
        // Time runs on without a target too, so after a long lull the next enemy is charged at
        // without more waiting.
        _timeElapsed += GameTime.StepLength;
        // Null when nobody qualifies; IsTarget then ends the step.
        if (!_isCharging) _target = FindTarget();
        if (!IsTarget(_target)) return;
        Heading.TurnTo(_gunRotateRig, _target!.Transform.Position, _turnSpeed);
        if (_isCharging || _timeElapsed <= _configsBlueprint.DelayTurretShoot) return;
        // Reset as the charge begins, so the charge is part of the delay: with a delay of 3
        // seconds and a charge of 0.5, shots come about 3 seconds apart.
        _timeElapsed = 0;
        StartRoutine(ChargeThenShoot());
    }

    static bool IsTarget(BaseEnemy? enemy) => enemy.IsAlive() && enemy.Object.IsActive && !enemy.IsDestroyed();

    /// <summary>Airships are too much for it.</summary>
    BaseEnemy? FindTarget() => LevelManager.Instance.AliveEnemies.Where(static enemy => enemy is not BomberAirship && IsTarget(enemy))
        .MinBy(enemy => Vector3.DistanceSquared(enemy.Transform.Position, Transform.Position));

    IEnumerator<Wait> ChargeThenShoot()
    {
        _isCharging = true;
        _gunAnimator.Trigger("Shoot");
        if (_warningEffect is not null) PoolServices.SpawnEffect(_warningEffect, _mainBarrel.Position, _mainBarrel.Rotation, _mainBarrel);
        yield return Wait.For(StartRoutine(_energyBar.StartCharge(_waitChargeTime)));
        _energyBar.ResetState();
        _isCharging = false;
        // The target may have died during the charge. Then nothing is fired, and the delay still
        // has to run out.
        if (IsTarget(_target)) Shoot(_target!);
    }

    void Shoot(BaseEnemy target)
    {
        AudioManager.Play2DSfx("works_gun");
        var from = _mainBarrel.Position;
        // Taken at the muzzle's height, so that the shot lies level.
        var to = target.GetColliderTarget().Position.WithZ(from.Z);
        var shot = PoolServices.SpawnObject(_shot, from);
        shot.Rotation = Rotations.Look((to - from).Normal(), -Vector3.UnitZ);
        // The template is one unit long, so the distance is its scale: 7 for a target 7 units
        // away.
        shot.LocalScale = new Vector3(1, 1, Vector3.Distance(from, to));
        PoolServices.DeSpawnObjectAfter(shot.Object, _shotTime);
        if (_hitEffect is not null) PoolServices.SpawnEffect(_hitEffect, to, GameServices.RotIdentity);
        target.TakeDamage(new DamageInfo(Damage, 0, WMGunType.Neutral));
    }
}
