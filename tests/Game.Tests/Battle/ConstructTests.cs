namespace Drellix.Game.Tests.Battle;

public sealed class ConstructTests
{
    [Fact]
    public void A_mine_blows_up_once_under_the_squad()
    {
        using var run = new BattleRun();
        var combat = run.Squad.Get<PlayerCombat>()!;
        float before = combat.Health;
        var mine = run.World.Content.Make("Mine", run.Level.Transform)!;
        mine.Transform.Position = run.Squad.Transform.Position;
        run.Run(0.5f);
        Assert.True(combat.Health < before);
        Assert.False(mine.IsAlive());
    }

    [Fact]
    public void A_tent_that_is_shot_down_leaves_the_list_of_targets()
    {
        using var run = new BattleRun();
        var tent = run.World.Content.Make("Tent", run.Level.Transform)!.Get<ADestroyableConstruct>()!;
        run.Level.AliveConstructs.Add(tent);
        tent.TakeDamage(new DamageInfo(tent.MaxHealth, 0, WMGunType.Neutral));
        Assert.True(tent.IsDestroyed());
        Assert.DoesNotContain(tent, run.Level.AliveConstructs);
    }
}
