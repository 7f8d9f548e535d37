namespace Drellix.Game.Battle.Missions.Interception;

/// <summary>
/// Leads the train along its line, each wagon where the one before it was. At the end of the line the rest has got away; when no wagon is left,
/// they tear loose one after the other and the train coasts to a stop.
/// </summary>
public sealed class TrainConfigurator : Component, IChecked
{
    /// <summary>World units ahead that tell the heading.</summary>
    const float LookAhead = 0.6f;

    /// <summary>Share of its speed that the train keeps from one physics step to the next as it coasts.</summary>
    const float Coasting = 0.98f;

    [Setting] PathCurve mainLine;
    [Setting("World units from the engine to the first wagon, and from one wagon to the next.")] float _headDistance = 4.4f, _wagonDistance = 4;
    [Setting("World units a second.")] float _speed = 5;
    [Setting("Seconds from one wagon that tears loose to the next.")] float _delayBreakEach = 0.3f;
    [Setting("Where two wagons tear apart.", PlaysOnce = true)] SceneObject _breakEffect;
    [Inject] readonly SignalBus _signalBus;

    readonly InterceptProgressSignal _progressSignal = new();
    LocomotiveWagon _headWagon;
    List<ObjectiveWagonTarget> _tailWagons;
    float _way, _pace;
    bool _isRunning, _isBroken;

    public IEnumerable<string> Check()
    {
        if (_speed <= 0) yield return $"speed is {_speed}; the train would never come.";
    }

    /// <summary>The wagons stand below it, from the first to the last.</summary>
    protected override void OnCreated()
    {
        _headWagon = Object.GetBelow<LocomotiveWagon>()!;
        _tailWagons = Object.GetAllBelow<ObjectiveWagonTarget>();
        _signalBus.Subscribe<LevelStateChangedSignal>(OnLevelState);
    }

    protected override void OnStarted()
    {
        _pace = _speed * GameTime.StepLength;
        Place();
        foreach (var wagon in _tailWagons) wagon.Enlist();
    }

    protected override void OnStep()
    {
        if (!_isRunning) return;
        _way += _pace;
        if (_isBroken) _pace *= Coasting;
        Place();
        _progressSignal.progress = Math.Clamp(_way / mainLine.Length, 0, 1);
        _signalBus.Fire(_progressSignal);
        if (!_isBroken && !_tailWagons.Exists(static wagon => wagon.IsLeft)) BreakAll();
        if (_way >= mainLine.Length) Escape();
    }

    void OnLevelState(LevelStateChangedSignal signal)
    {
        if (signal.State != LevelState.Started) return;
        _isRunning = true;
        // Guns would waste their shots on it.
        SetTargetable(_headWagon, false);
        foreach (var wagon in _tailWagons) wagon.StartActions();
    }

    void Place()
    {
        PutAt(_headWagon, _way);
        for (int i = 0; i < _tailWagons.Count; i++) PutAt(_tailWagons[i], _way - _headDistance - i * _wagonDistance);
    }

    /// <summary>Before the line begins, the rails lead straight to it.</summary>
    void PutAt(BaseEnemy wagon, float way)
    {
        var place = PlaceOn(way);
        wagon.Transform.Position = place;
        var heading = PlaceOn(way + LookAhead) - PlaceOn(way - LookAhead);
        if (heading.HasDirection()) wagon.RotateBody.Rotation = Heading.OfUnit(heading);
    }

    Vector3 PlaceOn(float way)
    {
        if (way >= 0) return mainLine.At(mainLine.ShareAt(MathF.Min(way, mainLine.Length)));
        var start = mainLine.At(0);
        return start + (mainLine.At(mainLine.ShareAt(1)) - start).Normal() * way;
    }

    void BreakAll()
    {
        _isBroken = true;
        StartRoutine(TearLoose());
    }

    IEnumerator<Wait> TearLoose()
    {
        foreach (var wagon in _tailWagons)
        {
            PoolServices.SpawnEffect(_breakEffect, wagon.Transform.Position, GameServices.RotIdentity);
            yield return Wait.Seconds(_delayBreakEach);
        }
    }

    void Escape()
    {
        _isRunning = false;
        _headWagon.Object.Hide();
        foreach (var wagon in _tailWagons)
        {
            SetTargetable(wagon, false);
            wagon.Escape();
        }
    }

    void SetTargetable(BaseEnemy wagon, bool isOn) => _signalBus.Fire(new EnemyUntargetableSignal { baseEnemy = wagon, targetable = isOn });
}
