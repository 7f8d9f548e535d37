/*
 * Moves a drone in physics steps between two states: circling its ship, and flying at the squad
 * until it is close enough to drop. Active must assign a ship first, since OnStep does nothing
 * without one. The timer and the target flag choose the state, while the busy flag hands control
 * to the Drop or Fall routine. When the ship's signal arrives, Fall takes over and ends by
 * returning the drone to its pool.
 */
namespace Drellix.Game.Battle.Units;

/// <summary>
/// Circles its ship, flies after the squad once that has come near, drops something on it and returns. It falls as its ship sinks.
/// </summary>
public sealed class ShipDrone : Component
{
    /// <summary>World units from the squad at which it drops.</summary>
    const float OverTarget = 0.55f;

    /// <summary>Seconds for which it holds still before.</summary>
    const float Aiming = 0.5f;

    /// <summary>Degrees a second.</summary>
    const float TurnSpeed = 230;

    /// <summary>World units a second, squared.</summary>
    const float HalfGravity = 4.905f, Weight = 0.7f;

    [Setting("Row in the table of enemies with its range, speed and rate.", RowOf = EnemyBlueprint.Tables)] int _enemyId;
    [Setting] Transform _rotateBody;
    [Setting("Of its model.")] Animator _animator;
    [Setting("What it drops.")] AEnemyShootStrategy _shotStrategy;
    [Setting("Its depth; above the ground with a minus.")] float _height = -3;
    [Setting("World units of its circle.")] float _radius = 4;
    [Setting("Degrees a second on its circle.")] float _rotateSpeed = 30;
    [Setting("Seconds from a drop to the next approach.")] float _dropBombTime = 3;
    [Setting("As it hits the ground.", PlaysOnce = true)] SceneObject? _explodeEffect;
    [Setting("Size of the effect.")] float _scaleEffect = 1;
    [Inject] readonly PlayerTransform _playerTransform;
    [Inject] readonly EnemyBlueprint _enemyBlueprint;

    Transform? _shipTransform;
    float _timer, _currentAngle;
    int _shipParentId;
    bool _isBusy, _hasTarget;

    Vector3 Squad => _playerTransform.GetPosition;

    /// <summary>Belongs to a ship from now on.</summary>
    public void Active(Transform ship, int shipId)
    {
        _shipTransform = ship;
        _shipParentId = shipId;
        // No wait before the first approach; only later ones follow a drop.
        _timer = 0;
    }

    protected override void OnCreated() => ListenWhileOn<ShipParentDestroyed>(OnShipDestroyed);

    protected override void OnEnabled()
    {
        _isBusy = _hasTarget = false;
        // Forgets the ship of an earlier life, so Active has to come after enabling.
        _shipTransform = null;
        _animator.Enabled = true;
        Transform.Position = Transform.Position.WithZ(_height);
        _shotStrategy.Init(Transform, _playerTransform.Value);
    }

    protected override void OnDisabled() => _shotStrategy.StopShoot();

    protected override void OnStep()
    {
        if (_isBusy || _shipTransform is null) return;
        _timer -= GameTime.StepLength;
        // Stays set once the squad has been in range of the ship, not of the drone, so the chase
        // goes on if the squad leaves; only a drop or a new life clears it.
        _hasTarget |= Vector2.Distance(Squad.Flat(), _shipTransform.Position.Flat()) < _enemyBlueprint[_enemyId].DetectRange;
        if (_timer > 0 || !_hasTarget) Circle(_shipTransform.Position);
        else if (Vector2.Distance(Squad.Flat(), Transform.Position.Flat()) > OverTarget) FlyTo(Squad);
        else StartRoutine(Drop());
    }

    void Circle(Vector3 ship)
    {
        _currentAngle += _rotateSpeed * GameTime.StepLength;
        // The drone chases a point on the circle rather than being placed there. With radius 4 and
        // 30 degrees a second that point moves about 2.1 units a second, so a slower drone lags
        // behind and cuts inside.
        FlyTo(ship + (Angles.DirectionFromRight(_currentAngle) * _radius).At(0));
    }

    void FlyTo(Vector3 place)
    {
        float most = _enemyBlueprint[_enemyId].MovementSpeed * GameTime.StepLength;
        Heading.TurnTo(_rotateBody, place, TurnSpeed);
        Transform.Position = Vectors.Toward(Transform.Position, place.WithZ(_height), most);
    }

    IEnumerator<Wait> Drop()
    {
        // Keeps OnStep from moving the drone or starting a second drop during the wait.
        _isBusy = true;
        yield return Wait.StepSeconds(Aiming);
        // Aims at the ground right below the drone, not at the squad, which can move away while it
        // holds still.
        _shotStrategy.SetTarget(Transform.Position.WithZ(0));
        _shotStrategy.Shoot();
        _timer = _dropBombTime;
        _isBusy = _hasTarget = false;
    }

    void OnShipDestroyed(ShipParentDestroyed signal)
    {
        // Every drone hears of every ship, so the id picks out its own.
        if (signal.id != _shipParentId || _shipTransform is null) return;
        // A drop still waiting would otherwise clear the busy flag and let OnStep steer the
        // falling drone.
        StopRoutines();
        _isBusy = true;
        _animator.Enabled = false;
        StartRoutine(Fall());
    }

    IEnumerator<Wait> Fall()
    {
        var start = Transform.Position;
        var upright = _rotateBody.LocalRotation;
        // Depth is negative above the ground, so falling means Z rising to 0. From -3, at 0.7 *
        // 4.905 = 3.4335 units per second squared, that takes about 0.93 seconds.
        for (float time = 0; Transform.Position.Z < 0; time += GameTime.StepLength)
        {
            Transform.Position = start + Vector3.UnitZ * (Weight * HalfGravity * time * time);
            _rotateBody.LocalEuler += new Vector3(0, 4 + 4 * time, 2 + 2 * time);
            yield return Wait.Step;
        }
        if (_explodeEffect is not null) PoolServices.SpawnEffect(_explodeEffect, Transform.Position.WithZ(0), GameServices.RotIdentity, _scaleEffect);
        // Undoes the tumbling before the drone goes back to the pool, since OnEnabled does not
        // reset the rotation.
        _rotateBody.LocalRotation = upright;
        PoolServices.DeSpawnEnemy(Object);
    }
}
