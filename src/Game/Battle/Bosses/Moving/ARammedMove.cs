namespace Drellix.Game.Battle.Bosses;

/// <summary>
/// Rams across the arena. A lane on the ground follows the squad for a while, then it stands still, and the boss runs along it to the
/// far side. Whoever has left the lane is safe.
/// </summary>
public abstract class ARammedMove : AEnemyMoveStrategy
{
    enum Phase
    {
        /// <summary>The lane follows the squad.</summary>
        Aiming,

        /// <summary>The lane stands still.</summary>
        Locked,
        Ramming,
        Arrived,
    }

    /// <summary>Gaits: locked on, and arrived.</summary>
    protected const int BOSS_RAMMED = 3, BOSS_RAMMED_END = 4;

    /// <summary>World units: how far it stops from the side, and what counts as arrived.</summary>
    const float StopsShort = 2, Near = 0.1f;

    /// <summary>World units to the side behind the squad below which it turns its back on it.</summary>
    const float Shortest = 5;

    [Setting("The frame of the arena.")] RectanglePath _path;
    [Setting("The lane on the ground.")] GroundLane _dirLine;
    [Setting] protected AEnemyAnimator _animator;
    [Setting("World units a second.")] float _rammedSpeed = 10;
    [Setting("Seconds for which the lane follows the squad.")] float _aimingTime = 1;
    [Setting("Seconds for which it then stands still.")] float _lockOnTime = 0.75f;
    [Setting("Behind the boss as it runs.")] Particles? _ramEffect;
    [Setting("In each physics step of the run.")] Calls _onRamming = new();
    [Inject] readonly PlayerTransform _playerTrans;

    Vector2 _destination;
    Quaternion _lookAt;
    Phase _phase;

    /// <summary>Seconds until it runs.</summary>
    float _timer;

    public override bool IsMoving => _phase != Phase.Arrived;

    /// <summary>What moves.</summary>
    protected virtual Transform Body => Transform;

    /// <summary>The last part of the warning, in which the lane stands still.</summary>
    protected virtual float LockOnTime => _lockOnTime;

    Vector2 Place => Body.Position.Flat();

    public override void OnExecute()
    {
        _phase = Phase.Aiming;
        _timer = _aimingTime + LockOnTime;
        _lookAt = Body.Rotation;
        Aim();
    }

    public override Vector2 ComputeNextMovement(float deltaTime)
    {
        if (_timer > 0)
        {
            _timer -= deltaTime;
            if (_phase == Phase.Aiming && _timer <= LockOnTime) Lock();
            return Place;
        }
        if (_phase == Phase.Locked) Run();
        if (_phase == Phase.Ramming)
        {
            _onRamming.Run();
            if (Vector2.Distance(Place, _destination) < Near || IsBlocked()) Arrive();
        }
        return _phase == Phase.Ramming ? Vectors.Toward(Place, _destination, _rammedSpeed * deltaTime) : Place;
    }

    public override Quaternion ComputeNextRotation(float deltaTime)
    {
        if (_phase == Phase.Aiming) Aim();
        return _lookAt;
    }

    public override void Clear()
    {
        _dirLine.Hide();
        _ramEffect?.Stop();
        _phase = Phase.Arrived;
    }

    /// <summary>Asked in each physics step of the run: something ends it before its goal.</summary>
    protected virtual bool IsBlocked() => false;

    protected virtual void OnLocked() => _animator.SetMovement(BOSS_RAMMED);

    protected virtual void OnRun()
    {
    }

    protected virtual void OnArrived()
    {
    }

    void Aim()
    {
        Vector2 place = Place, squad = _playerTrans.GetPosition.Flat(), way = WayThrough(squad);
        // It would only press the squad into the edge.
        if (way.Length() < Shortest) way = WayThrough(place * 2 - squad);
        if (way.HasDirection()) _lookAt = Heading.OfUnit(way.At(0));
        _destination = place + way.Normal() * MathF.Max(0, way.Length() - StopsShort);
        _dirLine.Lay(place, place + way);
    }

    /// <returns>To the side of the arena.</returns>
    Vector2 WayThrough(Vector2 goal) => _path.GetIntersectionPoint(Place, goal).Flat() - Place;

    void Lock()
    {
        _phase = Phase.Locked;
        OnLocked();
    }

    void Run()
    {
        _phase = Phase.Ramming;
        _dirLine.Hide();
        _animator.SetMovement(AEnemyAnimator.MOVE_VALUE_RUN);
        _ramEffect?.Play();
        OnRun();
    }

    void Arrive()
    {
        _phase = Phase.Arrived;
        _animator.SetMovement(BOSS_RAMMED_END);
        _ramEffect?.Stop();
        OnArrived();
    }
}

/// <summary>Rams across the arena, with the sounds of an engine.</summary>
public sealed class RammedBossMove : ARammedMove
{
    const string Warning = "boss_20_move_rail", Engine = "boss_20_move_engine";

    public override void Clear()
    {
        base.Clear();
        AudioManager.StopSpecificSfx(Engine);
    }

    protected override void OnLocked()
    {
        base.OnLocked();
        AudioManager.Play2DSfx(Warning);
    }

    protected override void OnRun()
    {
        AudioManager.StopSpecificSfx(Warning);
        AudioManager.Play2DSfx(Engine);
    }

    protected override void OnArrived() => AudioManager.StopSpecificSfx(Engine);
}

/// <summary>Rams across the arena, and its template says what happens on the way. It can run at once, without a lane that stands still.</summary>
public class RammedBossMovePlus : ARammedMove
{
    [Setting("What moves.")] Transform _moveBody;
    [Setting("The lane follows the squad until the boss runs.")] bool _byPassLockOnTime;
    [Setting("The lane stands still.")] Calls _onStartCharging = new();
    [Setting("It runs.")] Calls _onStartRamming = new();
    [Setting("It has arrived.")] Calls _onEndRamming = new();

    protected override Transform Body => _moveBody;

    protected override float LockOnTime => _byPassLockOnTime ? 0 : base.LockOnTime;

    protected override void OnLocked()
    {
        if (_byPassLockOnTime) return;
        base.OnLocked();
        _onStartCharging.Run();
    }

    protected override void OnRun() => _onStartRamming.Run();

    protected override void OnArrived() => _onEndRamming.Run();
}
