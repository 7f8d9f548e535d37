namespace Drellix.Game.Battle.Actions;

/// <summary>Units that come while the battle goes on.</summary>
static class Reinforcements
{
    /// <param name="signals">Those of the sender; the level counts whoever it hears of.</param>
    public static BaseEnemy? SendOut(SceneObject template, Vector3 place, SignalBus signals)
    {
        var unit = PoolServices.SpawnEnemy(template, place.WithZ(0)).Object.Get<BaseEnemy>();
        if (unit is not null) signals.Fire(new EnemySpawnSignal { enemy = unit });
        return unit;
    }
}
