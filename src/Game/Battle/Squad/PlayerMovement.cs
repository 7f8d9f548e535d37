namespace Drellix.Game.Battle.Squad;

/// <summary>Drives the squad where the joystick points, in physics steps.</summary>
[Coming, Partner]
public sealed class PlayerMovement : BaseRigidbodyMovement
{
    [Setting] Body _rigidbody2D;
    [Inject] readonly Joystick _joystick;
    [Inject] readonly SignalBus _signal;

    Vector2 _input;
    Vector3 _push;
    bool _enable, _isKnocking;

    /// <summary>Of the vehicle on the field.</summary>
    public Animator? JeepAnimator { get; set; }

    /// <summary>The stick counts as released.</summary>
    public bool IsStun { get; set; }

    /// <summary>Guns fire only while the squad stands.</summary>
    public bool IsMoving => _enable && !IsStun && _input.HasDirection();

    /// <param name="knockBackSpeed">World units a second, until <see cref="EndMoveKnockBack"/>.</param>
    public void StartMoveKnockBack(float knockBackSpeed, Vector3 direction)
    {
        if (DisableMove) return;
        _isKnocking = true;
        _push = direction * knockBackSpeed;
    }

    public void EndMoveKnockBack()
    {
        _isKnocking = false;
        _push = default;
        StopVelocity();
    }

    /// <summary>For those who push the squad themselves: the stick does nothing meanwhile.</summary>
    public void EnableKnocking(bool isOn) => _isKnocking = isOn;

    public void StopVelocity() => _rigidbody2D.Stop();

    protected override void OnStarted()
    {
        SetMovementStrategy(new PlayerMoveStrategy(Transform));
        _signal.Subscribe<LevelStateChangedSignal>(OnLevelState);
        _signal.Subscribe<PlayerNoMoreSignal>(OnNoMore);
        _signal.Subscribe<PlayerReviveSignal>(OnRevive);
    }

    protected override void OnStep()
    {
        if (_isKnocking) Transform.Position += _push * GameTime.StepLength;
        if (!_enable || _isKnocking) return;
        _input = IsStun ? default : _joystick.Direction;
        SetMoveVector(_input);
        Move();
    }

    void OnLevelState(LevelStateChangedSignal signal)
    {
        _enable = signal.State is LevelState.Started or LevelState.StartedBossFight;
        if (!_enable) _input = default;
    }

    void OnNoMore()
    {
        _enable = false;
        _input = default;
    }

    void OnRevive() => _enable = true;
}

public sealed class PlayerSpeedChangedSignal
{
    public Type classType = null!;
    public float valuePercent;
    public bool plus;
}
