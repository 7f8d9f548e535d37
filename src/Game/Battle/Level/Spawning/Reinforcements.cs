namespace Drellix.Game.Battle.Level;

/// <summary>Soldiers that come out of something.</summary>
static class Reinforcements
{
    /// <param name="signals">Those of the sender; the level counts whoever it hears of.</param>
    public static void SendOut(SceneObject template, Transform door, SignalBus signals)
    {
        var soldier = PoolServices.SpawnEnemy(template, door.Position.WithZ(0));
        if (soldier.Object.Get<BaseEnemy>() is { } enemy) signals.Fire(new EnemySpawnSignal { enemy = enemy });
    }
}
