namespace Drellix.Game.Battle.Projectiles;

/// <summary>A line that follows its target, then stands still and blinks, and then calls: by that time one can have left it.</summary>
public sealed class TrackingLaser : Component, IChecked, IDanger
{
    const string Sound = "boss_beam_warn";

    const float Calm = 0.5f;

    /// <summary>World units to each side of the line that what follows it may burn.</summary>
    const float Reach = 0.4f;

    [Setting("The line, drawn in the world.")] Stroke _lineRenderer;
    [Setting("While it follows, and in turn with the other one while it blinks.")] Colour _red = Colour.White;
    [Setting] Colour _white = Colour.White;
    [Setting("Blinks in a physics step.")] float _pingPongSpeed = 0.05f;
    [Setting("Seconds for which it follows its target.")] float _trackingTime = 1.5f;
    [Setting("Seconds for which it then stands still.")] float _lockOnTime = 0.75f;
    [Setting("Seconds without a line at the start.")] float _activeLineAfter;
    [Setting("Degrees in a physics step by which what holds the gun turns after the target.")] float _rotationSpeed = 4;
    [Setting("Goes on behind the target.")] bool _infintyVisual;
    [Setting("World units of a line that goes on.")] float _fakeLenght = 80;
    [Setting("Layers at which a line that goes on ends, as a mask.")] int _wallLayer;
    [Setting("Followed instead of the target that it is given.")] Transform? _serializedTarget;

    Transform? _barrel, _target, _rig;
    Action? _lockDown;
    float _timer;

    /// <summary>From its start to its call.</summary>
    public bool IsTracking { get; private set; }

    /// <summary>Where the target was when the line stopped following it.</summary>
    public Vector3 Goal { get; private set; }

    /// <summary>While it stands still.</summary>
    public DangerArea? Danger =>
        IsTracking && _timer > _trackingTime ? new DangerArea(_lineRenderer.PointInWorld(0).Flat(), _lineRenderer.PointInWorld(1).Flat(), Reach) : null;

    public IEnumerable<string> Check()
    {
        if (_lockOnTime < 0.4f) yield return $"lockOnTime is {_lockOnTime}; nobody can leave the line in less than 0.4 seconds.";
    }

    /// <param name="lockDown">Called at the end, but not when somebody stops it before.</param>
    /// <param name="rig">Turns after the target as long as the line does.</param>
    public void StartTracking(Transform barrel, Transform? target, Action? lockDown, Transform? rig = null)
    {
        _barrel = barrel;
        _target = _serializedTarget ?? target;
        _lockDown = lockDown;
        _rig = rig;
        _timer = 0;
        IsTracking = true;
        Object.Show();
    }

    /// <summary>A line that is nowhere but there.</summary>
    public void StartTracking(Transform barrel, Vector3 goal, Action? lockDown)
    {
        StartTracking(barrel, target: null, lockDown);
        Goal = goal;
    }

    /// <summary>A line that follows somebody goes on to another one.</summary>
    public void ChangeTarget(Transform? target) => _target = _serializedTarget ?? target;

    public void StopTracking()
    {
        IsTracking = false;
        _lineRenderer.Enabled = false;
    }

    protected override void OnCreated() => StopTracking();

    protected override void OnDisabled() => StopTracking();

    protected override void OnStep()
    {
        if (!IsTracking) return;
        if (!_barrel.IsAlive())
        {
            StopTracking();
            return;
        }
        bool wasFollowing = _timer <= _trackingTime;
        _timer += GameTime.StepLength;
        if (wasFollowing && _timer > _trackingTime) AudioManager.Play3DSfxAtPosition(Sound, _barrel.Position);
        if (_timer <= _trackingTime) Follow(_barrel);
        else if (_timer <= _trackingTime + _lockOnTime) Blink(_barrel);
        else LockDown();
        if (IsTracking) _lineRenderer.Enabled = _timer >= _activeLineAfter;
    }

    void Follow(Transform barrel)
    {
        if (_target.IsAlive()) Goal = _target.Position;
        if (_rig is not null) Heading.TurnTo(_rig, Goal, _rotationSpeed / GameTime.StepLength);
        Draw(barrel, _red.WithAlpha(Calm + (1 - Calm) * _timer / _trackingTime));
    }

    /// <summary>The gun may move on; the line still tells where it will shoot.</summary>
    void Blink(Transform barrel) =>
        Draw(barrel, (_timer - _trackingTime) / GameTime.StepLength * _pingPongSpeed % 2 < 1 ? _white : _red);

    void Draw(Transform barrel, Colour colour)
    {
        var way = Goal - barrel.Position;
        if (_infintyVisual) way = way.Normal() * Beams.Reach(barrel.Position, way, _fakeLenght, _wallLayer);
        _lineRenderer.Set(barrel.Position, barrel.Position + way);
        _lineRenderer.Colour = colour;
    }

    void LockDown()
    {
        StopTracking();
        _lockDown?.Invoke();
    }
}
