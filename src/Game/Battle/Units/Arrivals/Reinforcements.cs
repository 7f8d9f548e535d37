namespace Drellix.Game.Battle.Units;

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

    /// <summary>
    /// Makes a unit that is still on its way. Until <see cref="Announce"/> nothing hits it and it does nothing: a level that had never
    /// heard of it would not count its death either.
    /// </summary>
    public static BaseEnemy Bring(SceneObject template, Vector3 place, Transform? parent = null)
    {
        var unit = PoolServices.SpawnEnemy(template, place, parent).Object.Get<BaseEnemy>()!;
        SetOnItsWay(unit, true);
        unit.SetupVisualAlert();
        return unit;
    }

    /// <summary>The unit has arrived: from now on it belongs to the battle and fights.</summary>
    public static void Announce(BaseEnemy unit, SignalBus signals)
    {
        unit.Transform.SetParent(PoolServices.EnemyPoolTransform, keepWorld: true);
        unit.Transform.Rotation = Quaternion.Identity;
        SetOnItsWay(unit, false);
        unit.Object.GetBelow<MoveArea>()?.CalculateMoveArea();
        signals.Fire(new EnemySpawnSignal { enemy = unit });
    }

    static void SetOnItsWay(BaseEnemy unit, bool isOnItsWay)
    {
        unit.EnemyState.IsSpawning = isOnItsWay;
        unit.Object.GetBelow<Collider>(withInactive: true)?.Enabled = !isOnItsWay;
        unit.Get<PathAgent>()?.Enabled = !isOnItsWay;
    }
}
