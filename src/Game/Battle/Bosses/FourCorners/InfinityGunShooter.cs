/*
 * Runs separate routines for firing, for turning the shotgun part and for turning the beam part.
 * Each kind has its own field, and a new order stops the routine in that field before it starts
 * the next, so two never pull at the same part. The rotations to return to are taken once in
 * OnCreated and must be there before an order to turn back. Firing and aiming are separate orders:
 * a gun that shall follow and fire needs both.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>A gun that stands by itself: it follows the squad and fires until it is told to stop. A second part of it turns a beam.</summary>
public sealed class InfinityGunShooter : Component, IChecked
{
    /// <summary>Physics steps in which it aims before its first shot.</summary>
    const int StepsToAim = 35;

    /// <summary>Degrees at which a part has arrived.</summary>
    const float Close = 0.1f;

    [Setting("Row in the tables of enemies and bosses with its rate.", RowOf = EnemyBlueprint.Tables)] int _dataId;
    [Setting("The first one fires.", Required = true)] AEnemyShootStrategy[] _shootStrategies = [];
    [Setting("The muzzle.")] Transform _barrel;
    [Setting("The squad without one.")] Transform? _target;
    [Setting("Turns to the squad.", Required = true)] Transform _rotateShotgunTransform;
    [Setting("Turns with the beam.", Required = true)] Transform _rotateLaserTransform;
    [Setting("Where the beam may lead, instead of where it leads at first.", Required = true)] Transform _opppsiteTransform;
    [Setting("Degrees a second.")] float _rotateSpeed = 120;
    [Setting("Shown while it fires.")] SceneObject? _whileFiring;
    [Inject] readonly EnemyBlueprint _enemies;
    [Inject] readonly PlayerTransform _playerTransform;

    /// <summary>
    /// The two goals of the beam are world rotations, that of the shotgun is local to its parent.
    /// Compare each with the same kind, or a gun on a turned parent goes back to a wrong angle.
    /// </summary>
    Quaternion _originLaserQuat, _originShotgunQuat, _oppositeQuat;
    Routine? _shooting, _aimingShotgun, _aimingLaser;

    public IEnumerable<string> Check()
    {
        if (_shootStrategies[0].FindMiss(_rotateShotgunTransform, _barrel) is { } miss) yield return miss;
    }

    public void StartShoot()
    {
        _shooting?.Stop();
        _shooting = StartRoutine(Shoot());
        _whileFiring?.Show();
    }

    public void StopShoot()
    {
        _shooting?.Stop();
        // Stopping the routine only prevents further calls of Shoot, so the strategy is told as
        // well.
        _shootStrategies[0].StopShoot();
        _whileFiring?.Hide();
    }

    public void AimShotgunToPlayer() => AimShotgun(FollowPlayer());

    public void AimShotgunToOrigin() => AimShotgun(TurnBack());

    /// <param name="onReached">When it is there.</param>
    public void AimLaserToOrigin(Action? onReached = null) => AimLaser(_originLaserQuat, onReached);

    public void AimLaserToOpposite(Action? onReached = null) => AimLaser(_oppositeQuat, onReached);

    /// <summary>The beam's part stays as it stands.</summary>
    public void StopLaser() => _aimingLaser?.Stop();

    protected override void OnCreated()
    {
        foreach (var strategy in _shootStrategies) strategy.Init(_barrel, _target);
        _originLaserQuat = _rotateLaserTransform.Rotation;
        _originShotgunQuat = _rotateShotgunTransform.LocalRotation;
        // Measured once from the gun to the marker; moving either later does not change this goal.
        _oppositeQuat = Heading.OfUnit(_opppsiteTransform.Position - Transform.Position);
    }

    IEnumerator<Wait> Shoot()
    {
        // Runs again with each StartShoot, so an order to fire that is repeated early also puts
        // off the next shot.
        yield return Wait.StepSeconds(StepsToAim * GameTime.StepLength);
        while (true)
        {
            _shootStrategies[0].Shoot();
            // The rate counts shots a second: 4 gives a wait of 0.25 seconds. It is read anew
            // after each shot.
            yield return Wait.StepSeconds(1 / _enemies[_dataId].FireRate);
        }
    }

    void AimShotgun(IEnumerator<Wait> steps)
    {
        _aimingShotgun?.Stop();
        _aimingShotgun = StartRoutine(steps);
    }

    IEnumerator<Wait> FollowPlayer()
    {
        while (true)
        {
            Heading.TurnTo(_rotateShotgunTransform, _playerTransform.GetPosition, _rotateSpeed);
            yield return Wait.Step;
        }
    }

    IEnumerator<Wait> TurnBack()
    {
        var gun = _rotateShotgunTransform;
        while (Rotations.Angle(gun.LocalRotation, _originShotgunQuat) >= Close)
        {
            gun.LocalRotation = Rotations.Toward(gun.LocalRotation, _originShotgunQuat, _rotateSpeed * GameTime.StepLength);
            yield return Wait.Step;
        }
    }

    void AimLaser(Quaternion goal, Action? onReached)
    {
        _aimingLaser?.Stop();
        _aimingLaser = StartRoutine(TurnLaser(goal, onReached));
    }

    IEnumerator<Wait> TurnLaser(Quaternion goal, Action? onReached)
    {
        // Waits a step before it turns, so onReached never runs inside the order itself, even if
        // the part already stands there. A turn that is stopped or replaced does not call it.
        do
        {
            yield return Wait.Step;
            _rotateLaserTransform.Rotation = Rotations.Toward(_rotateLaserTransform.Rotation, goal, _rotateSpeed * GameTime.StepLength);
        }
        while (Rotations.Angle(_rotateLaserTransform.Rotation, goal) >= Close);
        onReached?.Invoke();
    }
}
