/*
 * Puts bosses of levels 49 to 109 at set shares of health, watches them fight and then kills them.
 * Helpers from BossFightTests win the earlier levels, enter the arena, hurt the boss and kill it.
 * The squad's shooter is off, so the boss's health is left to HurtTo and Kill.
 */
using static Drellix.Game.Tests.Battle.Bosses.BossFightTests;

namespace Drellix.Game.Tests.Battle.Bosses;

/// <summary>What holds for each of the fights from the canyon on.</summary>
public sealed class LaterFightTests
{
    [Theory]
    [InlineData(49, "Four Corners", 0.3f)]
    [InlineData(54, "Anvil", 0.4f)]
    [InlineData(59, "Longarm", 0.5f)]
    [InlineData(59, "Longarm", 0.25f)]
    [InlineData(64, "Draughtsman", 0.4f)]
    [InlineData(84, "Harpooner", 0.4f)]
    [InlineData(94, "High Lantern", 0.5f)]
    [InlineData(99, "Bell Jar", 0.9f)]
    [InlineData(99, "Bell Jar", 0.5f)]
    [InlineData(99, "Bell Jar", 0.2f)]
    [InlineData(104, "The Weaver", 0.4f)]
    [InlineData(109, "Iron Heron", 0.5f)]
    [InlineData(109, "Iron Heron", 0.2f)]
    public void A_boss_keeps_to_its_arena_and_takes_all_with_it(int level, string name, float health)
    {
        using var battle = new BattleRun(player => WinLevelsBelow(player, level), $"Level_{level}");
        var boss = EnterArena(battle, name);
        battle.Squad.Get<PlayerShooter>()!.Enabled = false;
        // Whatever hits it meanwhile, it lives on.
        var squad = battle.World.Scenes.FindFirst<PlayerCombat>()!;
        battle.Run(2);
        HurtTo(battle, boss, health);
        for (int i = 0; i < 14; i++)
        {
            squad.Healing(0, 100, false, false);
            battle.Run(0.7f);
            // The arena is measured from (10, 260), so the boss has to keep to x from 3 to 17 and
            // y from 249 to 274 at each of the 14 looks, 0.7 seconds apart.
            var place = boss.Transform.Position.Flat() - new Vector2(10, 260);
            Assert.InRange(MathF.Abs(place.X), 0, 7);
            Assert.InRange(place.Y, -11, 14);
            Assert.InRange(VlyBulletManager.Instance.Count, 0, 250);
        }
        Kill(boss);
        battle.Run(2.5f);
        // What the boss has thrown must be gone 2.5 seconds after its death.
        Assert.Equal(0, VlyBulletManager.Instance.Count);
        Assert.Empty(battle.World.Scenes.FindAll<AFallingBomb>());
        Assert.Empty(battle.World.Scenes.FindAll<AEnemyBeam>());
        Assert.Empty(battle.World.Scenes.FindAll<ChainLink>());
    }
}
