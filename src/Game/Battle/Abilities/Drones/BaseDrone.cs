namespace Drellix.Game.Battle.Abilities;

/// <summary>
/// A drone that flies beside its vehicle and fights on its own, by a script. It looks for targets around the squad, not around
/// itself. While the squad has the power for it there is a clone as well, and both see all that is on screen.
/// </summary>
public class BaseDrone : ADrone
{
    /// <summary>Physics steps in which a clone parts from its drone.</summary>
    const int SplitSteps = 50;

    /// <summary>World units by which it does.</summary>
    const float SplitWay = 1;

    const float WaitingZ = -3;

    [Setting] protected ActsControl _actsControl;
    [Setting("Stuns who comes near while there is a clone.")] protected SceneObject? _stunZone;
    [Setting("A clone comes or goes.", PlaysOnce = true)] SceneObject? _droneCloneEffect;
    [Setting("The drone itself, unless another template is given.")] SceneObject? _cloneDrone;
    [Setting("World units below the squad where it waits for a boss.")] float _radius = 4;
    [Setting("Layers that hide a target, as a mask.")] int _aimBlockLayer = 1 << Layers.Obstacle;
    [Inject] protected readonly PlayerTransform _playerTransform;
    [Inject] protected readonly StaticConfigsBlueprint _staticConfigs;

    protected Transform? _target;
    protected bool _hasTarget;
    BaseDrone? _mainDrone;

    /// <summary>The squad has the power that doubles drones.</summary>
    protected bool _upgraded;

    public override Transform? Target => _target.Alive();

    public override float TargetSize { get; set; }

    public override bool HasTarget => _hasTarget;

    bool IsClone => _mainDrone is not null;

    public override bool IsCloseTarget() =>
        Target is { } target && Vector3.Distance(Transform.Position, target.Position) < _staticConfigs.DroneShootingRange + TargetSize;

    public override void ForceStopAction() => _actsControl.ForceStop();

    public void Die() => _actsControl.ForceTakeEndAction();

    /// <summary>With its vehicle it comes onto the field, and leaves it.</summary>
    public virtual void SetActive(bool isOn)
    {
        StopRoutines();
        if (isOn)
        {
            Object.Show();
            // It may be brought back twice in a row.
            _actsControl.Stop();
            _actsControl.Begin();
        }
        else if (IsClone) Vanish();
        else Object.Hide();
    }

    /// <summary>Its vehicle may be off the field when the power ends.</summary>
    protected override void OnCreated()
    {
        _actsControl.Init();
        Listen<PlayerCloneDroneSignal>(signal => _upgraded = signal.clone);
    }

    protected override void OnEnabled()
    {
        ListenWhileOn<PlayerCloneDroneSignal>(OnActiveDrone);
        ListenWhileOn<LevelStateChangedSignal>(OnLevelStateChanged);
        _actsControl.Reload();
    }

    protected override void OnDisabled() => _stunZone?.Hide();

    protected override void OnStep() => FindTarget();

    protected virtual void FindTarget()
    {
        _hasTarget = false;
        var level = LevelManager.Instance;
        if (level.OnScreenEnemies.Count == 0 && level.OnScreenConstructs.Count == 0) return;
        var spared = level.OnScreenEnemies.Count > 1 ? _mainDrone?._target : null;
        var choice = LookAround() with { SeesAll = _upgraded, Spared = spared };
        choice.LookAtAll(level);
        Take(choice);
    }

    protected DroneTargetChoice LookAround() => new(_playerTransform.Squad.Position.Flat(), _staticConfigs.PlayerShootingRange, _aimBlockLayer);

    /// <summary>Without a better one the drone remembers its last target, but has none.</summary>
    protected void Take(in DroneTargetChoice choice)
    {
        if (choice.Target is null) return;
        _hasTarget = true;
        _target = choice.Target;
        TargetSize = choice.Size;
    }

    protected virtual void OnActiveDrone(PlayerCloneDroneSignal signal)
    {
        if (!signal.clone)
        {
            _stunZone?.Hide();
            if (IsClone) Vanish();
        }
        else if (!IsClone) StartRoutine(Split());
    }

    protected virtual void BecomeCloneOf(BaseDrone drone)
    {
        _mainDrone = drone;
        _upgraded = true;
    }

    void OnLevelStateChanged(LevelStateChangedSignal signal)
    {
        if (signal.State == LevelState.FacingBoss)
        {
            _actsControl.Pause();
            Transform.Position = (_playerTransform.Squad.Position - Vector3.UnitY * _radius).WithZ(WaitingZ);
        }
        else if (signal.State == LevelState.StartedBossFight) _actsControl.Resume();
    }

    IEnumerator<Wait> Split()
    {
        var clone = PoolServices.SpawnObject(_cloneDrone ?? Object, Transform.Position, Transform.Rotation).Object.Get<BaseDrone>()!;
        clone.BecomeCloneOf(this);
        ShowCloneEffect();
        for (int i = 0; i < SplitSteps; i++)
        {
            clone.Transform.Position += Transform.Right * (SplitWay / SplitSteps);
            yield return Wait.Step;
            if (i > 0) continue;
            clone._stunZone?.Show();
            _stunZone?.Show();
        }
        clone._actsControl.Begin();
    }

    void Vanish()
    {
        ShowCloneEffect();
        _actsControl.Stop();
        PoolServices.DeSpawnObject(Object);
    }

    void ShowCloneEffect()
    {
        if (_droneCloneEffect is not null) PoolServices.SpawnEffect(_droneCloneEffect, Transform.Position, GameServices.RotIdentity);
    }
}
