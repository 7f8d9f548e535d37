/*
 * Moves the boss in a straight line for a set time, and switches for the rest of the run to a roll
 * if the squad comes too near. Execute picks a way by chance, then Step counts the time and calls
 * Walk, StartRoll or Roll. All of them share _way and _elapsed, which StartRoll sets anew. The
 * immunity from StartRoll lasts until OnStopped takes it off.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>
/// Walks about with its eyes on the squad. When the squad comes near, it rolls away: nothing hurts it until it has turned round again.
/// </summary>
public sealed class BossDodgeMoveAction : ANormalAction, IMoveTimeChoice
{
    /// <summary>The animation "Move": nothing, and the ways seen from the squad.</summary>
    const int Still = -1, Left = 2, Backward = 3, Right = 4;

    static readonly int _move = Animator.IdOf("Move"), _roll = Animator.IdOf("Roll");

    /// <summary>Degrees from the best way, in the order in which it tries them.</summary>
    static readonly float[] _detours = [0, 30, -30, 60, -60, 90, -90, 120, -120, 150, -150];

    [Setting] BaseBoss _boss;
    [Setting] Body _body;
    [Setting("Turns.", Required = true)] Transform _rotateTransform;
    [Setting] Animator _animator;
    [Setting("It goes there when all ways are blocked.", Required = true)] Transform _defaultCenterMoveArea;
    [Setting("World units that it goes away from there.")] float _roamRange = 6;
    [Setting("Leaves something behind with each roll, once it was told to.")] ObjectSpawner? _objectSpawner;
    [Setting("With each roll.")] Calls _onStartDodgeEvent = new();
    [Setting("Seconds of a walk, to choose from.")] float[] _moveTimes = [];
    [Setting("Seconds of a walk.")] float _moveTime = 1;
    [Setting("World units a second.")] float _moveSpeed = 3;
    [Setting("Layers that block its way, as a mask.")] int _avoidMoveLayer = 1 << Layers.Obstacle | 1 << Layers.HighBlock;
    [Setting("World units to the squad below which it rolls.")] float _activeDistance = 5;
    [Setting("World units a second.")] float _rollbackSpeed = 8;
    [Setting("Seconds of a roll.")] float _rollbackTime = 0.6f;
    [Setting("Seconds for which it is still safe afterwards.")] float _delayForEndAnimation = 1;
    [Setting("Degrees in a physics step.")] float _rotationSpeed = 3;
    [Setting("World units that must be free behind the end of a walk, and of a roll.")] float _moveRaycastOffset = 1, _dodgeRaycastOffset = 2;
    [Inject] readonly PlayerTransform _playerTransform;

    readonly BossImmuPower _immunity = new();
    float _chosenTime = -1, _elapsed;
    Vector2 _way;
    bool _isDodging;

    /// <summary>Each roll leaves something behind.</summary>
    public bool ActiveDodgeSpawner { get; set; }

    /// <summary>
    /// The chosen time is -1 until SetTime is called; until then, or if the chosen one is not above
    /// 0, the usual time holds.
    /// </summary>
    float MoveTime => _chosenTime > 0 ? _chosenTime : _moveTime;

    Vector2 Here => _boss.Transform.Position.Flat();

    Vector2 ToSquad => _playerTransform.GetPosition.Flat() - Here;

    /// <summary>
    /// The index must lie within _moveTimes, and the choice stays for later runs.
    /// </summary>
    public void SetTime(int index) => _chosenTime = _moveTimes[index];

    public override void Execute()
    {
        base.Execute();
        _isDodging = false;
        _elapsed = 0;
        // At 3 units a second for 1 second, plus 1 unit to spare, 4 units must be free.
        _way = FindWay(World.Random.OnCircle(), _moveSpeed * MoveTime + _moveRaycastOffset);
    }

    protected override void Step()
    {
        _elapsed += GameTime.StepLength;
        if (_isDodging) Roll();
        else if (ToSquad.Length() < _activeDistance) StartRoll();
        else Walk();
    }

    protected override void OnStopped()
    {
        _animator.SetNumber(_move, Still);
        // Taken off here and not in Roll, so that a roll that is cut short leaves no immunity
        // behind.
        _boss.RemoveDefendPower(_immunity);
    }

    void Walk()
    {
        float angle = Vectors.SignedAngle(ToSquad, _way);
        // The angle runs from the squad's direction to the way: 120 is Backward, 40 is Left and
        // -40 is Right.
        _animator.SetNumber(_move, MathF.Abs(angle) > 90 ? Backward : angle > 0 ? Left : Right);
        Face(ToSquad);
        Go(_moveSpeed);
        if (_elapsed >= MoveTime) End();
    }

    void StartRoll()
    {
        _isDodging = true;
        // The time of the roll counts from 0, however long the walk has lasted.
        _elapsed = 0;
        // Straight away from the squad at best. At 8 units a second for 0.6 seconds, plus 2 to
        // spare, 6.8 units must be free.
        _way = FindWay((-ToSquad).Normal(), _rollbackSpeed * _rollbackTime + _dodgeRaycastOffset);
        _animator.SetNumber(_move, Still);
        _animator.SetTrigger(_roll);
        _boss.AddDefendPower(_immunity);
        _onStartDodgeEvent.Run();
        if (ActiveDodgeSpawner) _objectSpawner?.Spawn();
    }

    void Roll()
    {
        // With 0.6 and 1 second it rolls facing its way until 0.6, then stands and turns back to
        // the squad until the action ends at 1.6.
        if (_elapsed < _rollbackTime)
        {
            Face(_way);
            Go(_rollbackSpeed);
        }
        else
        {
            Face(ToSquad);
            if (_elapsed >= _rollbackTime + _delayForEndAnimation) End();
        }
    }

    void Go(float speed) => _body.MoveTo(Here + _way * (speed * GameTime.StepLength));

    void Face(Vector2 way) => _rotateTransform.Rotation = Rotations.Toward(_rotateTransform.Rotation, Heading.OfUnit(way.At(0)), _rotationSpeed);

    /// <param name="length">World units that must be free.</param>
    Vector2 FindWay(Vector2 best, float length)
    {
        // The first way wins whose end lies within the roaming range and whose ray meets no
        // blocking layer. Small detours come first, so it strays as little as it can from the best
        // way.
        foreach (float detour in _detours)
        {
            var way = best.Turned(detour);
            if (IsAtHome(Here + way * length) && !World.Physics.Ray(Here, way, length, _avoidMoveLayer, out _)) return way;
        }
        // Towards the centre, without a test of what lies between.
        return (_defaultCenterMoveArea.Position.Flat() - Here).Normal();
    }

    bool IsAtHome(Vector2 place) => Vector2.Distance(place, _defaultCenterMoveArea.Position.Flat()) < _roamRange;
}
