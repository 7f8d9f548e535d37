/*
 * Moves an escort towards FollowPoint plus a sideways offset, at the speed of the squad's current
 * stats, and has its gun turn after each move. Whoever leads the column sets FollowPoint from
 * outside. When the level reaches FacingBoss, RideAlong takes over: it parents the escort to the
 * player and switches _allowMove off, which stops both driving and gun turning until the routine
 * ends.
 */
namespace Drellix.Game.Battle.Abilities;

/// <summary>Drives an escort after its point on the squad's way, a little to this side and to that.</summary>
public sealed class MinionVehicle : Component
{
    /// <summary>World units: less counts as standing.</summary>
    const float LeastWay = 0.1f;

    /// <summary>Seconds: an escort clings to the squad as that is brought to a boss.</summary>
    const float BossDelay = 0.8f, BossRide = 1.2f;

    static readonly int _moveHash = Animator.IdOf("Move");

    [Setting("Of the model.")] Animator _animator;
    [Setting("Degrees a second.")] float _rotationSpeed = 360;
    [Setting("World units by which it strays.")] float _randomRatio = 0.6f;
    [Setting("Seconds until it strays to another side.")] float _randomInterval = 1;
    [Setting] MinionGun _minionGun;
    [Inject] readonly SquadStats _squadStats;
    [Inject] readonly DrellixPlayer _player;

    Vector3 _lastPastPosition, _stray;
    float _timeElapsed;
    bool _allowMove;

    public Vector3 FollowPoint { private get; set; }

    protected override void OnEnabled()
    {
        _allowMove = true;
        _lastPastPosition = Transform.Position;
        ListenWhileOn<LevelStateChangedSignal>(OnStateChange);
    }

    protected override void OnStep()
    {
        if (!_allowMove) return;
        Drive();
        _minionGun.RotateGun();
    }

    void Drive()
    {
        // Direction in which the point has moved since the last driven step; it has none if the
        // point stood still.
        var way = (FollowPoint - _lastPastPosition).Normal();
        var goal = FollowPoint + _stray;
        float step = _squadStats.CurrentTotalStats.Speed * GameTime.StepLength;
        bool isDriving = Vector3.DistanceSquared(goal, Transform.Position) > LeastWay * LeastWay;
        _animator.SetNumber(_moveHash, isDriving ? 1 : 0);
        if (!isDriving) return;
        Stray(way);
        var place = Vectors.Toward(Transform.Position, goal, step);
        // Must come before the position is set, as the heading is taken from the difference
        // between the two places.
        Transform.Rotation = Rotations.Toward(Transform.Rotation, Heading.OfUnit(place - Transform.Position), _rotationSpeed * GameTime.StepLength);
        Transform.Position = place;
        _lastPastPosition = FollowPoint;
    }

    void Stray(Vector3 way)
    {
        _timeElapsed += GameTime.StepLength;
        // Without a direction the timer is not reset, so the next step that has one changes the
        // offset at once.
        if (_timeElapsed < _randomInterval || !way.HasDirection()) return;
        _timeElapsed = 0;
        // The cross product lies sideways to the way: for (0, 1, 0) it is (-1, 0, 0), scaled to
        // between -0.6 and 0.6 by default.
        _stray = Vector3.Cross(way, -Vector3.UnitZ) * World.Random.Range(-_randomRatio, _randomRatio);
    }

    void OnStateChange(LevelStateChangedSignal signal)
    {
        if (signal.State == LevelState.FacingBoss) StartRoutine(RideAlong());
    }

    IEnumerator<Wait> RideAlong()
    {
        yield return Wait.Seconds(BossDelay);
        var parent = Transform.Parent;
        Transform.SetParent(_player.Transform);
        _allowMove = false;
        yield return Wait.Seconds(BossRide);
        Transform.SetParent(parent);
        // Its old point lies where the squad was before the ride; without this the escort could
        // head back there.
        FollowPoint = Transform.Position;
        yield return Wait.Seconds(BossRide);
        _allowMove = true;
    }
}
