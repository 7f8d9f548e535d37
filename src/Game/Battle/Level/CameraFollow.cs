namespace Drellix.Game.Battle.Level;

/// <summary>Leads the battle's camera after the squad, so that the picture stays inside the level.</summary>
public sealed class CameraFollow : Component
{
    /// <summary>World units from the squad to the camera where no stick needs room below the squad: the player then sees farther ahead.</summary>
    const float LowSquadY = -14;

    [Setting("The share of the way left that it covers in a physics step.")] float smooth = 0.2f;
    [Setting("World units above the ground at which the edges of the picture are measured.")] float planeDistanceOffset = 2;
    [Setting("The picture stays inside it.")] BoxCollider? cameraRestrict;
    [Setting("From what it follows.")] Vector3 _offset = new(0, -18.5f, -36.7f);
    [Inject] readonly SignalBus _signalBus;
    [Inject] readonly PlayerTransform _playerTrans;

    Vector2 _min, _max;
    Transform _target;
    bool _updatable = true;

    /// <summary>From the camera to the left edge of the picture, and to the right one. Both are above 0.</summary>
    public Vector2 DeltaX { get; private set; }

    /// <summary>From the camera to the lower edge, and to the upper one.</summary>
    public Vector2 DeltaY { get; private set; }

    /// <summary>From what it follows.</summary>
    public Vector3 Offset { get => _offset; set => _offset = value; }

    public void SetTarget(Transform newTarget) => _target = newTarget;

    /// <summary>Cuts into another area, as close to its entrance as the area allows.</summary>
    public void ResetToNew(BoxCollider newBound, Vector3 entrancePoint)
    {
        cameraRestrict = newBound;
        Transform.Position = entrancePoint + _offset;
        Measure();
        Transform.Position = Goal(entrancePoint);
    }

    /// <summary>Goes on from where it is, inside another area.</summary>
    public void ResetToNew(BoxCollider newBound)
    {
        cameraRestrict = newBound;
        Measure();
    }

    /// <summary>Follows the squad out of its area. The new one counts at the end.</summary>
    /// <param name="timeTransition">Seconds.</param>
    public void TransitionToNew(BoxCollider newBound, float timeTransition) => StartRoutine(Cross(newBound, timeTransition));

    /// <summary>The area has changed its size.</summary>
    public void RecalculateInCurrentBound()
    {
        if (cameraRestrict is not null) ResetToNew(cameraRestrict, _playerTrans.Squad.Position);
    }

    protected override void OnStarted()
    {
        _target = _playerTrans.Squad;
        if (!DrellixConfig.RemoteConfig.JoystickLow) _offset.Y = LowSquadY;
        _signalBus.Subscribe<LevelStateChangedSignal>(OnLevelState);
        _signalBus.Subscribe<ChangeCameraTargetSignal>(OnChangeTarget);
        Transform.Position = _target.Position + _offset;
        Measure();
        Transform.Position = Goal(_target.Position);
    }

    /// <summary>What it follows may fly; the camera keeps to the height of the squad.</summary>
    protected override void OnStep()
    {
        if (_updatable) Approach(Goal(_target.Position.WithZ(_playerTrans.Squad.Position.Z)));
    }

    IEnumerator<Wait> Cross(BoxCollider newBound, float seconds)
    {
        _updatable = false;
        for (float left = seconds; left > 0; left -= GameTime.StepLength)
        {
            Approach(_playerTrans.Squad.Position + _offset);
            yield return Wait.Step;
        }
        ResetToNew(newBound);
        _updatable = true;
    }

    void Approach(Vector3 goal) => Transform.Position = Vector3.Lerp(Transform.Position, goal, smooth);

    /// <summary>Where the level is narrower than the picture, it stays where it is.</summary>
    Vector3 Goal(Vector3 followed)
    {
        var here = Transform.Position;
        var goal = followed + _offset;
        goal.X = _max.X > _min.X ? Math.Clamp(goal.X, _min.X, _max.X) : here.X;
        goal.Y = _max.Y > _min.Y ? Math.Clamp(goal.Y, _min.Y, _max.Y) : MathF.Max(here.Y, _min.Y);
        return goal;
    }

    /// <summary>Works out what the picture shows, and from that how far the camera may go.</summary>
    void Measure()
    {
        var bottomLeft = Corner(0, 0);
        var bottomRight = Corner(Camera.Screen.X, 0);
        var topLeft = Corner(0, Camera.Screen.Y);
        var topRight = Corner(Camera.Screen.X, Camera.Screen.Y);
        DeltaX = new Vector2(-topLeft.X, topRight.X);
        DeltaY = new Vector2(bottomLeft.Y, topRight.Y);
        _min = new Vector2(float.NegativeInfinity);
        _max = new Vector2(float.PositiveInfinity);
        if (cameraRestrict is null) return;
        _min = cameraRestrict.Bounds.Min.Flat() - bottomLeft;
        _max = cameraRestrict.Bounds.Max.Flat() - new Vector2(bottomRight.X, topRight.Y);
    }

    /// <summary>From the camera to the ground in a corner of the picture.</summary>
    Vector2 Corner(float x, float y)
    {
        float height = _playerTrans.Squad.Position.Z - planeDistanceOffset;
        var camera = World.Scenery.Cameras.Main!;
        var place = camera.ScreenToPlane(new Vector2(x, y) + camera.Shift, height) ?? default;
        return place.Flat() - Transform.Position.Flat();
    }

    /// <summary>It stands still while the squad rolls into a boss's arena.</summary>
    void OnLevelState(LevelStateChangedSignal signal) => _updatable = signal.State != LevelState.FacingBoss;

    void OnChangeTarget(ChangeCameraTargetSignal signal) => _target = signal.newTarget;
}

public sealed class ChangeCameraTargetSignal
{
    public Transform newTarget = null!;
}
