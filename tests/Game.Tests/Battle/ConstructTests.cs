/*
 * Checks constructs placed in a running battle: a mine that is used up when it hurts the squad, a
 * tent that leaves the target list when destroyed, and a tent whose body shifts away from a rock.
 * Each test makes its objects from templates under the level and disposes its own BattleRun.
 */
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
        // The test enters the tent itself, so that its absence at the end proves a removal by
        // TakeDamage.
        run.Level.AliveConstructs.Add(tent);
        tent.TakeDamage(new DamageInfo(tent.MaxHealth, 0, WMGunType.Neutral));
        Assert.True(tent.IsDestroyed());
        Assert.DoesNotContain(tent, run.Level.AliveConstructs);
    }

    [Theory]
    [InlineData(-2, 0, 1, 0)]
    [InlineData(2, 0, -1, 0)]
    [InlineData(0, 2, 0, -1)]
    [InlineData(9, 0, 0, 0)]
    public void A_tent_stands_clear_of_the_rock_beside_it(float rockX, float rockY, int sideX, int sideY)
    {
        using var run = new BattleRun();
        var place = new Vector3(40, 40, 0);
        var rock = new SceneObject("Rock", run.Level.Transform) { Layer = Layers.Obstacle };
        rock.Transform.Position = place + new Vector3(rockX, rockY, 0);
        // The box is 2.8 wide, so a rock at distance 2 reaches to 0.6 from the tent's centre and
        // pushes it, while one at 9 ends at 7.6 and does not.
        rock.Add<BoxCollider>().Size = new Vector2(2.8f);
        var tent = run.World.Content.Make("Tent", run.Level.Transform)!;
        tent.Transform.Position = place;
        run.Run(0.1f);
        var moved = tent.Transform.Find("Body")!.Position - place;
        // Rounding to three places first keeps a tiny float error from counting as a direction.
        Assert.Equal(sideX, MathF.Sign(MathF.Round(moved.X, 3)));
        Assert.Equal(sideY, MathF.Sign(MathF.Round(moved.Y, 3)));
        // The shift applies to the Body child; the root stays where it was placed.
        Assert.Equal(place, tent.Transform.Position);
    }
}
