namespace Drellix.Game.Tests.Battle;

/// <summary>A battle with one chosen vehicle whose gun rests, so that only its skill acts.</summary>
sealed class VehicleRun : IDisposable
{
    /// <param name="passives">Those that the player has unlocked besides the first.</param>
    public VehicleRun(int vehicle, params int[] passives) : this(vehicle, -1, passives)
    {
    }

    /// <param name="reserve">A vehicle in the second slot, or -1.</param>
    public VehicleRun(int vehicle, int reserve, int[] passives)
    {
        Battle = new BattleRun(player =>
        {
            Own(player, vehicle, passives);
            if (reserve < 0) return;
            player.UnlockSlot(1);
            if (!player.IsVehicleInInventory(reserve)) player.AddVehicleToInventory(reserve, 0, "test");
            player.SetVehicleMapIDAtSlot(reserve, 1);
        });
        Battle.Run(1.2f);
        Battle.Squad.Get<PlayerShooter>()!.StopShot();
    }

    public BattleRun Battle { get; }

    public VehicleAbility Skill => Battle.World.Scenes.FindFirst<VehicleAbility>()!;

    public PlayerCombat Combat => Battle.Squad.Get<PlayerCombat>()!;

    public TotalStats Stats => Battle.World.Project.Resolve<SquadStats>().CurrentTotalStats;

    /// <summary>A unit at a place seen from the squad.</summary>
    public BaseEnemy Put(float x, float y, string template = "Rifleman")
    {
        var here = Battle.Squad.Transform.Position;
        var enemy = Battle.Put(template, here.X + x, here.Y + y);
        Battle.Run(0.1f);
        Battle.Level.OnScreenEnemies.AddUnique(enemy);
        return enemy;
    }

    /// <summary>He stays where he is until something hurts him.</summary>
    /// <param name="seconds">The longest time that it may take.</param>
    public void RunUntilHurt(BaseEnemy enemy, float seconds)
    {
        var place = enemy.Transform.Position;
        Battle.RunUntil(() => IsHurt(enemy, place), seconds);
    }

    public void PressSkill()
    {
        Battle.World.Input.PressKey(Key.Space);
        Battle.Run(0.05f);
        Battle.World.Input.ReleaseKey(Key.Space);
    }

    public void Dispose() => Battle.Dispose();

    static bool IsHurt(BaseEnemy enemy, Vector3 place)
    {
        enemy.Transform.Position = place;
        return enemy.Health < enemy.MaxHealth;
    }

    static void Own(UserRecordManager player, int vehicle, int[] passives)
    {
        if (!player.IsVehicleInInventory(vehicle)) player.AddVehicleToInventory(vehicle, 0, "test");
        player.SetVehicleMapIDAtSlot(vehicle, 0);
        foreach (int passive in passives)
        {
            player.UnlockPassiveOfVehicle(vehicle, passive);
            while (player.UpgradePassiveOfVehicle(vehicle, passive))
            {
            }
            // The last level comes from the tuning map.
            for (int node = 0; player.GetLockedLevelPassive(vehicle, passive) > 0; node++) player.UnlockNodeVehicle(vehicle, node);
        }
        player.RefreshSlots();
    }
}
