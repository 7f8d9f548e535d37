/*
 * Moves a unit that waits in ambush and then comes along a path, one place at a time as Ambusher
 * passes them in. Setup opens the ambush by clearing FinishAmbush, and Run does nothing while that
 * is set; between the two, SetDestination places the unit without turning or animating it.
 * Arrival, a call to End and death all close the ambush through Finish, which also clears the
 * IsAmbush flag that AggroMovementEmulator reads.
 */
namespace Drellix.Game.Battle.Units;

/// <summary>Carries a unit where its <see cref="Ambusher"/> says, while its script rests.</summary>
public sealed class AmbushMovement : Component
{
    [Setting("Degrees a second.")] float _rotationSpeed = 200;
    [Setting("At the end its body turns back to how it stood at first.")] bool _rotateBackWhenEndMove;
    [Setting] BaseEnemy _baseEnemy;
    [Inject] readonly SignalBus _bus;
    [Inject] readonly EnemyState _enemyState;

    Quaternion _originRotation;
    Vector3 _currentDestination;
    float _offsetZ;
    bool _ignoreRotation, _move3D, _isRunning;

    /// <summary>The unit has arrived, was called off or is dead.</summary>
    public bool FinishAmbush { get; private set; }

    /// <param name="way">Where it looks while it waits.</param>
    /// <param name="move3D">It follows the depth of the path too.</param>
    public void Setup(bool isIgnoreRotation, Vector3 way, bool move3D)
    {
        _ignoreRotation = isIgnoreRotation;
        _move3D = move3D;
        if (!_ignoreRotation && way.HasDirection()) _baseEnemy.RotateBody.Rotation = Heading.OfUnit(way);
        FinishAmbush = false;
        _enemyState.IsAmbush = true;
    }

    public void Run()
    {
        // Killed or woken in hiding.
        if (FinishAmbush) return;
        _isRunning = true;
        _baseEnemy.SetupVisualAlert();
    }

    public void SetDestination(Vector3 place)
    {
        // The depth at creation is kept, or added to that of the path: a unit created at depth -1,
        // sent to a path point at depth 2, goes to 1 with _move3D and stays at -1 without.
        place.Z = _move3D ? place.Z + _offsetZ : _offsetZ;
        if (_isRunning && !_ignoreRotation && !Vectors.AreEqual(place, _currentDestination))
        {
            // The heading runs from the last place to this one, not from the body's own facing;
            // equal places are left out above because they give no direction.
            var facing = Heading.OfUnit(place - _currentDestination);
            _baseEnemy.RotateBody.Rotation = Rotations.Toward(_baseEnemy.RotateBody.Rotation, facing, _rotationSpeed * GameTime.StepLength);
        }
        _currentDestination = place;
        Transform.Position = place;
        if (_isRunning) _baseEnemy.Animator?.SetMovement(AEnemyAnimator.MOVE_VALUE_RUN);
    }

    public void End()
    {
        _baseEnemy.Animator?.SetMovement(AEnemyAnimator.MOVE_VALUE_IDLE);
        Finish();
    }

    protected override void OnCreated()
    {
        _offsetZ = Transform.Position.Z;
        _currentDestination = Transform.Position;
        _originRotation = _baseEnemy.RotateBody.LocalRotation;
        _bus.Subscribe<EnemyHealthChangeSignal>(OnHealthChange);
    }

    void OnHealthChange(EnemyHealthChangeSignal signal)
    {
        if (signal.currentHealth <= 0) Finish();
    }

    void Finish()
    {
        // The first ending counts: a death after arrival, or a second End, starts no second
        // RotateBack.
        if (FinishAmbush) return;
        FinishAmbush = true;
        _isRunning = false;
        _enemyState.IsAmbush = false;
        if (_rotateBackWhenEndMove && !_baseEnemy.IsDestroyed()) StartRoutine(RotateBack());
    }

    IEnumerator<Wait> RotateBack()
    {
        const float Done = 0.01f;
        var body = _baseEnemy.RotateBody;
        while (Rotations.Angle(body.LocalRotation, _originRotation) >= Done)
        {
            body.LocalRotation = Rotations.Toward(body.LocalRotation, _originRotation, _rotationSpeed * GameTime.StepLength);
            yield return Wait.Step;
        }
    }
}
