/*
 * Watches the boss of AnvilField for a minute while the squad neither shoots nor is hurt, adding
 * up his way and measuring his distance from the pillars at each step.
 */
namespace Drellix.Game.Tests.Battle.Bosses;

public sealed class AnvilTests
{
    [Fact]
    public void It_roams_its_lake_and_keeps_off_the_pillars()
    {
        using var battle = new BattleRun(null, "AnvilField");
        battle.HoldFire();
        battle.Protect();
        battle.DriveIntoFight();
        var boss = battle.Level.AliveEnemies.Find(static enemy => enemy.IsBoss)!;
        var pillars = battle.World.Scenes.FindAll<CircleCollider>()
            .Where(static each => each.Object.Name.StartsWith("Pillar", StringComparison.Ordinal)).ToArray();
        // Without this count, a changed name would leave no pillars and the distance check would
        // pass unseen.
        Assert.Equal(4, pillars.Length);
        float way = 0;
        // 600 steps of a tenth of a second make the minute.
        for (int i = 0; i < 600; i++)
        {
            var before = boss.Transform.Position.Flat();
            battle.Run(0.1f);
            var now = boss.Transform.Position.Flat();
            way += Vector2.Distance(before, now);
            Assert.All(pillars, pillar => Assert.True(Vector2.Distance(pillar.Transform.Position.Flat(), now) > boss.EnemySize + 1));
        }
        Assert.True(way > 40, $"It has driven {way} units in a minute.");
    }
}
