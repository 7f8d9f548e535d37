using Drellix.Engine.Tweens;

namespace Drellix.Game.Battle.Squad;

public enum PlayerMove { Normal, Slippery }

/// <summary>Drives the squad where the joystick points, in physics steps.</summary>
[Partner]
public sealed class PlayerMovement : BaseRigidbodyMovement
{
    /// <summary>World units and seconds of the way off the field.</summary>
    const float DriveOffWay = 8, DriveOffTime = 1.75f;

    static readonly int _speedHash = Animator.IdOf("Speed"), _moveHash = Animator.IdOf("Move");

    [Setting("The ground at the start.")] PlayerMove _moveType;
    [Setting] Body _rigidbody2D;
    [Inject] readonly Joystick _joystick;
    [Inject] readonly SignalBus _signal;
    [Inject] readonly GameClientTracker _tracker;

    readonly SpeedModifiers _speedModifier = new();
    Vector2 _input;
    Vector3 _push;
    bool _enable, _isKnocking, _bossMode;
    int _grounds, _roots;

    /// <summary>Of the vehicle on the field.</summary>
    public Animator? JeepAnimator { get; set; }

    /// <summary>The stick counts as released.</summary>
    public bool IsStun { get => field || _roots > 0; set; }

    /// <summary>Guns fire only while the squad stands.</summary>
    public bool IsMoving => _enable && !IsStun && _input.HasDirection();

    /// <summary>The ground is slippery.</summary>
    public bool IsSliding => _moveType == PlayerMove.Slippery;

    /// <summary>Grounds of this kind may touch: only the last one that the squad leaves gives way to what lies beside it.</summary>
    public void EnterGround(PlayerMove type)
    {
        _grounds++;
        ChangeMove(type);
    }

    public void LeaveGround(PlayerMove beside)
    {
        _grounds--;
        if (_grounds == 0) ChangeMove(beside);
    }

    /// <summary>The squad stands until all who hold it have let go.</summary>
    public void Root() => _roots++;

    public void Unroot() => _roots--;

    public void ChangeMove(PlayerMove type)
    {
        if (type == _moveType) return;
        _moveType = type;
        ChooseStrategy();
    }

    /// <param name="knockBackSpeed">World units a second, until <see cref="EndMoveKnockBack"/>.</param>
    public void StartMoveKnockBack(float knockBackSpeed, Vector3 direction)
    {
        if (DisableMove) return;
        _isKnocking = true;
        _push = direction * knockBackSpeed;
    }

    public void EndMoveKnockBack()
    {
        EndPush();
        StopVelocity();
    }

    /// <summary>For those who push the squad themselves: the stick does nothing meanwhile.</summary>
    public void EnableKnocking(bool isOn) => _isKnocking = isOn;

    public void StopVelocity() => _rigidbody2D.Stop();

    protected override void OnStarted()
    {
        base.OnStarted();
        ChooseStrategy();
        _signal.Subscribe<LevelStateChangedSignal>(OnLevelState);
        _signal.Subscribe<PlayerSpeedChangedSignal>(_speedModifier.Change);
        _signal.Subscribe<PlayerDieSignal>(_speedModifier.Clear);
        _signal.Subscribe<PlayerNoMoreSignal>(OnNoMore);
        _signal.Subscribe<PlayerReviveSignal>(OnRevive);
    }

    protected override void OnStep()
    {
        if (_isKnocking) Transform.Position += _push * GameTime.StepLength;
        if (!_enable || _isKnocking) return;
        _input = IsStun ? default : _joystick.Direction * _speedModifier.Scale;
        SetMoveVector(_input);
        JeepAnimator?.SetNumber(_speedHash, _input.LengthSquared());
        JeepAnimator?.SetNumber(_moveHash, _input.HasDirection() ? 1 : 0);
        Move();
    }

    void ChooseStrategy() =>
        SetMovementStrategy(_moveType == PlayerMove.Slippery ? new PlayerSlidingMoveStrategy(Transform, _movementVector) : new PlayerMoveStrategy(Transform));

    void EndPush()
    {
        _isKnocking = false;
        _push = default;
    }

    void OnLevelState(LevelStateChangedSignal signal)
    {
        switch (signal.State)
        {
            case LevelState.Started or LevelState.StartedBossFight:
                _enable = true;
                break;
            case LevelState.FacingBoss:
                _bossMode = true;
                _input = default;
                break;
            case LevelState.Victory or LevelState.Defeat:
                _enable = false;
                EndPush();
                if (signal.State == LevelState.Victory && !_bossMode && !_tracker.IsInMission) DriveOff();
                break;
        }
    }

    /// <summary>Through the gate, or else up the map.</summary>
    void DriveOff()
    {
        var gate = World.Scenes.FindFirst<LevelGate>()?.Transform;
        var way = (gate?.Up ?? Vector3.UnitY).WithZ(0).Normal();
        Transform.MoveTo((gate?.Position ?? Transform.Position) + way * DriveOffWay, DriveOffTime);
        rotateBody.Rotation = Heading.OfVehicle(way.Flat());
    }

    void OnNoMore()
    {
        _enable = false;
        _input = default;
    }

    void OnRevive() => _enable = true;
}
