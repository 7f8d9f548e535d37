/*
 * Checks how harm to one part of the boss reaches the boss's own bar. Both tests open the field
 * with Begin, take the first fragment and the assembled boss from the scene, and compare what the
 * two lose over the same stretch of time.
 */
namespace Drellix.Game.Tests.Battle.Bosses;

public sealed class BrokenRingTests
{
    /// <summary>Its bar shows what the parts have left.</summary>
    [Fact]
    public void A_part_that_burns_costs_the_boss_as_much()
    {
        using var battle = Begin();
        var part = battle.World.Scenes.FindFirst<BossAssembleFragment>()!;
        var boss = battle.World.Scenes.FindFirst<BossAssemble>()!;
        var (partBefore, bossBefore) = (part.Health, boss.Health);
        part.TakeAffect(typeof(IgniteDebuff));
        battle.Run(3);
        Assert.True(part.Health < partBefore);
        // The tolerance is a tenth of the part's loss: if the part loses 50, the boss may lose 45
        // to 55.
        Assert.Equal(partBefore - part.Health, bossBefore - boss.Health, (partBefore - part.Health) / 10);
    }

    /// <summary>Its armour does not keep alive what is left of it, and the boss feels no more than that.</summary>
    [Fact]
    public void A_hit_for_more_than_a_part_has_left_fells_it()
    {
        using var battle = Begin();
        var part = battle.World.Scenes.FindFirst<BossAssembleFragment>()!;
        var boss = battle.World.Scenes.FindFirst<BossAssemble>()!;
        while (part.Health > part.MaxHealth / 100) Hit(part.MaxHealth / 200);
        var (partBefore, bossBefore) = (part.Health, boss.Health);
        Hit(part.MaxHealth);
        Assert.True(part.IsDestroyed());
        // With 10 health left, a hit for the full 1000 may cost the boss 5 to 10, not 1000.
        Assert.InRange(bossBefore - boss.Health, partBefore / 2, partBefore);

        void Hit(float damage) => part.TakeDamage(new DamageInfo(damage, 0, WMGunType.Neutral, KilledBy.PlayerShot));
    }

    static BattleRun Begin()
    {
        var battle = new BattleRun(null, "BrokenRingField");
        battle.HoldFire();
        battle.DriveIntoFight();
        return battle;
    }
}
