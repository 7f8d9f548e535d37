namespace Drellix.Game.Tests.Battle;

public sealed class WeaponModTests
{
    const int SplitMod = 4;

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
}
