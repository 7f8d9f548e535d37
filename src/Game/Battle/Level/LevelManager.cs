namespace Drellix.Game.Battle.Level;

/// <summary>
/// Owns the state of a battle and knows who is in it. All that the level holds stands below it. Its lists are read as they are;
/// only it changes them.
/// </summary>
public sealed partial class LevelManager : Singleton<LevelManager>
{
    [Inject] readonly SignalBus _signal;
    [Inject] readonly SquadStats _squadStats;
    [Inject] readonly GameClientTracker _tracker;

    readonly LevelStateChangedSignal _levelStateChangedSignal = new();
    LevelState _state;
    CameraFollow? _camera;

    /// <summary>Any state may follow any other, except the first. Whoever ends a battle looks first whether it is over.</summary>
    public LevelState State
    {
        get => _state;
        set
        {
            if (value == LevelState.NotStarted || value == _state) return;
            _state = value;
            _levelStateChangedSignal.State = value;
            _signal.Fire(_levelStateChangedSignal);
            OnStateChanged(value);
        }
    }

    public bool IsOver => _state is LevelState.Victory or LevelState.Defeat;

    protected override void OnCreated()
    {
        base.OnCreated();
        _camera = World.Scenes.FindFirst<CameraFollow>();
        _signal.Subscribe<EnemySpawnSignal>(OnEnemySpawn);
    }

    protected override void OnStarted() => StartRoutine(Begin());

    /// <summary>Units are counted a frame later than constructs: until then a boss may still hide.</summary>
    IEnumerator<Wait> Begin()
    {
        AliveConstructs.AddRange(GetAllSpecificConstructs<ADestroyableConstruct>());
        yield return Wait.NextPlayedFrame;
        foreach (var enemy in Object.GetAllBelow<BaseEnemy>()) AddEnemy(enemy);
        NumberPrisons();
        SubscribeEvents();
        StartRoutine(WatchView());
        yield return Wait.NextPlayedFrame;
        SetWind();
    }

    /// <summary>Each battle has its own, never from straight ahead or from the side. It leaves the chances of the fight alone.</summary>
    void SetWind()
    {
        var scatter = new Scatter((uint)Object.Id);
        var point = new Vector2(scatter.In(new Between(-1, 1)), scatter.In(new Between(-1, 1)));
        if (point.LengthSquared() > 1) point = Vector2.Normalize(point);
        var air = World.Scenery.Atmosphere;
        air.WindDirection = new Vector2(point.X + (point.X >= 0 ? 0.5f : -0.5f), point.Y + (point.Y >= 0 ? 0.5f : -0.5f));
        air.WindAmplitude = 0.1f;
    }

    void SubscribeEvents()
    {
        _signal.Subscribe<EnemyDieSignal>(OnEnemyDie);
        _signal.Subscribe<EnemyUntargetableSignal>(OnEnemyTargetable);
        _signal.Subscribe<ConstructionExplodeSignal>(OnConstructExplode);
        _signal.Subscribe<ConstructionUntargetableSignal>(OnConstructTargetable);
        _signal.Subscribe<PlayerDieSignal>(OnPlayerDie);
        _signal.Subscribe<PlayerRespawnSignal>(OnPlayerRespawn);
        _signal.Subscribe<ScreenShowSignal>(OnScreenShown);
    }

    /// <summary>Nobody sees the battle behind its result, or drives on.</summary>
    void OnScreenShown(ScreenShowSignal signal)
    {
        if (!IsOver || signal.ScreenPresenter is not IBattleResult) return;
        World.Input.TakesTurns = true;
        AudioManager.PlayPlaylistClip("Result", _state == LevelState.Victory ? "ost_victory" : "ost_defeat");
        AliveEnemies.Clear();
        _camera?.Object.Hide();
        // Whoever comes back to the result from a screen above it finds the level at rest.
        if (IsOn) Later(Wait.NextFrame, Object.Hide);
    }

    void OnStateChanged(LevelState state)
    {
        switch (state)
        {
            case LevelState.FacingBoss:
                foreach (var enemy in AliveEnemies)
                    if (!enemy.IsBoss) enemy.StopActions();
                break;
            case LevelState.StartedBossFight:
                foreach (var construct in AliveConstructs) construct.SetActive(false);
                break;
            case LevelState.Victory or LevelState.Defeat:
                AudioManager.StopPlaylist();
                AudioManager.Play2DSfx(state == LevelState.Victory ? "game_win" : "game_lose");
                ReportKills();
                StopRoutines();
                // What a boss hides behind becomes a target again as its script ends.
                foreach (var enemy in AliveEnemies.ToArray()) enemy.StopActions();
                break;
        }
    }
}

/// <summary>A screen that closes a battle and covers all of it.</summary>
public interface IBattleResult;

public sealed class LevelStateChangedSignal
{
    public LevelState State;
}
