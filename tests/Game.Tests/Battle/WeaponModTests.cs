namespace Drellix.Game.Tests.Battle;

public sealed class WeaponModTests
{
    const int PiercingMod = 0, SplitMod = 4;

    [Fact]
    public void A_splitting_shot_hurts_the_neighbours_of_its_victim()
    {
        using var battle = new BattleRun(player =>
        {
            int mod = player.AddModToInventory(SplitMod, 0, "test");
            player.SetModsConstrainToVehicle(0, [mod]);
        });
        var victim = battle.Put("Gunner", 10, 12);
        battle.RunUntil(() => battle.World.Scenes.Active.Root.GetAllBelow<WMSplitSpawnedBullet>().Count >= 2, 6);
        Assert.False(victim.IsDestroyed());
        var piece = battle.World.Scenes.Active.Root.GetAllBelow<WMSplitSpawnedBullet>()[0];
        Assert.InRange(piece.ActualBulletStat.Damage, 0.1f, battle.World.Scenes.Active.Container.Resolve<SquadStats>().CurrentTotalStats.damage.Value * 0.5f);
    }

    [Fact]
    public void A_gun_that_pierces_by_itself_keeps_more_force_with_a_piercing_mod() =>
        Assert.True(ForceAfterOneTarget(isModded: true) > ForceAfterOneTarget(isModded: false) * 1.05f);

    /// <summary>As a share of what the shot had in the barrel.</summary>
    static float ForceAfterOneTarget(bool isModded)
    {
        using var battle = new BattleRun(player =>
        {
            player.AddVehicleToInventory(VehicleConstants.PATHFINDER, 0, "test");
            player.SetVehicleMapIDAtSlot(VehicleConstants.PATHFINDER, 0);
            if (isModded) player.SetModsConstrainToVehicle(VehicleConstants.PATHFINDER, [player.AddModToInventory(PiercingMod, 0, "test")]);
        });
        battle.Put("GunNest", 10, 12);
        float full = battle.World.Scenes.Active.Container.Resolve<SquadStats>().CurrentTotalStats.damage.Value, left = full;
        battle.RunUntil(() =>
        {
            foreach (var shot in battle.World.Scenes.Active.Root.GetAllBelow<AWMProjectile>()) left = shot.ActualBulletStat.Damage;
            return left < full * 0.99f;
        }, 6);
        return left / full;
    }
}
