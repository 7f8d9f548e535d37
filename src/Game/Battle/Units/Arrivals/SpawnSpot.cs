namespace Drellix.Game.Battle.Units;

/// <summary>Makes its unit as soon as the battle starts.</summary>
public sealed class SpawnSpot : Component
{
    [Setting("Template of the unit.")] SceneObject _enemyPrefab;
    [Inject] readonly SignalBus _bus;

    /// <summary>The last one that it has made.</summary>
    public BaseEnemy? Unit { get; private set; }

    public void Spawn() => Unit = Reinforcements.SendOut(_enemyPrefab, Transform.Position, _bus);

    protected override void OnCreated() => Listen<LevelStateChangedSignal>(OnStateChanged);

    void OnStateChanged(LevelStateChangedSignal signal)
    {
        if (signal.State == LevelState.Started && Unit is null) Spawn();
    }
}
