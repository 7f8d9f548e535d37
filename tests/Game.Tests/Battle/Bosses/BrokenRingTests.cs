namespace Drellix.Game.Tests.Battle.Bosses;

public sealed class BrokenRingTests
{
    /// <summary>Its bar shows what the parts have left.</summary>
    [Fact]
    public void A_part_that_burns_costs_the_boss_as_much()
    {
        using var battle = new BattleRun(null, "BrokenRingField");
        battle.Squad.Get<PlayerShooter>()!.Enabled = false;
        battle.Drive(Key.W, 1.2f);
        battle.RunUntil(() => battle.Level.State == LevelState.StartedBossFight, 12);
        var part = battle.World.Scenes.FindFirst<BossAssembleFragment>()!;
        var boss = battle.World.Scenes.FindFirst<BossAssemble>()!;
        var (partBefore, bossBefore) = (part.Health, boss.Health);
        part.TakeAffect(typeof(IgniteDebuff));
        battle.Run(3);
        Assert.True(part.Health < partBefore);
        Assert.Equal(partBefore - part.Health, bossBefore - boss.Health, (partBefore - part.Health) / 10);
    }
}
