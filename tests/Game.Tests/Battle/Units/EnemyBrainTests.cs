/*
 * Puts soldiers at chosen distances from the squad and checks when they turn hostile, whom they
 * call, how they move and what is left when they die. Distances decide most of the results: Put
 * counts them upwards from where the squad is at that moment, and a negative one places the
 * soldier below it. Tests that move the squad therefore read Squad again afterwards, as it is
 * looked up on each use. The constructor calls HoldFire before each case.
 */
using Drellix.Engine.Tests;

namespace Drellix.Game.Tests.Battle.Units;

/// <summary>The rifleman sees the squad from 12.55 world units, and turns hostile at once below 7.15.</summary>
public sealed class EnemyBrainTests : IDisposable
{
    /// <summary>
    /// Near lies within the distance of instant hostility, Far between that and the limit of sight.
    /// The tests use 13.5, 15 and 18 for soldiers who must not see the squad by themselves.
    /// </summary>
    const float Near = 6, Far = 10;

    readonly BattleRun _battle = new();

    public EnemyBrainTests() => _battle.HoldFire();

    Vector3 Squad => _battle.Squad.Transform.Position;

    public void Dispose() => _battle.Dispose();

    /// <summary>He leans while he runs, and turns step by step from how he stands.</summary>
    [Fact]
    public void It_runs_upright()
    {
        // Up is negative Z here, so an upright body gives -1 and any tilt a greater value. The
        // maximum over all steps is kept, as a lean may last only a moment; the -0.99 below allows
        // about 8 degrees.
        float worst = -1;
        BaseEnemy[] soldiers = [Put(-Near), Put(Near), Put(Far)];
        foreach (var key in (ReadOnlySpan<Key>)[Key.W, Key.S, Key.W])
        {
            for (int i = 0; i < 20; i++)
            {
                _battle.Drive(key, 0.1f);
                foreach (var soldier in soldiers) worst = MathF.Max(worst, Vector3.Transform(Vector3.UnitY, soldier.RotateBody.Rotation).Z);
            }
        }
        Assert.InRange(worst, -1.01f, -0.99f);
    }

    [Fact]
    public void It_strolls_around_its_post_as_long_as_it_sees_nobody()
    {
        // At 18 the squad is out of sight. During 8 seconds the soldier must leave his post by at
        // least 0.3, so he does stroll, but by no more than 2.2.
        var soldier = Put(18);
        var post = soldier.Transform.Position;
        float farthest = 0;
        for (int i = 0; i < 40; i++)
        {
            _battle.Run(0.2f);
            farthest = MathF.Max(farthest, Vector3.Distance(soldier.Transform.Position, post));
        }
        Assert.InRange(farthest, 0.3f, 2.2f);
    }

    [Fact]
    public void It_hesitates_before_it_turns_hostile()
    {
        var soldier = Put(Far);
        // Still calm after 0.8 s and hostile after 2 s in all, so the pause may last anything
        // between.
        _battle.Run(0.8f);
        Assert.False(soldier.EnemyState.IsAggro);
        _battle.Run(1.2f);
        Assert.True(soldier.EnemyState.IsAggro);
    }

    [Fact]
    public void It_does_not_see_through_walls()
    {
        var wall = new SceneObject("Wall", _battle.Level.Transform) { Layer = Layers.Obstacle };
        // The wall is 12 wide and lies 2 above the squad, between it and the soldier at 6. Without
        // it he would be hostile at once.
        wall.Transform.Position = Squad + new Vector3(0, 2, 0);
        wall.Add<BoxCollider>().Size = new Vector2(12, 1);
        var soldier = Put(Near);
        _battle.Run(2);
        Assert.False(soldier.EnemyState.IsAggro);
    }

    [Fact]
    public void It_calls_those_who_are_near_it()
    {
        var far = Put(13.5f);
        // The first wait shows that he does not turn hostile by himself at 13.5. Only then does
        // the second soldier appear, so the change can only come from his call.
        _battle.Run(0.6f);
        Assert.False(far.EnemyState.IsAggro);
        Put(Near);
        _battle.Run(0.6f);
        Assert.True(far.EnemyState.IsAggro);
    }

    [Fact]
    public void It_comes_when_it_is_called_from_a_rest()
    {
        var soldier = Put(18);
        // Waits for a pause in his stroll, when his agent may not move. A call must set him going
        // from that state too, which a soldier caught walking would not show.
        _battle.RunUntil(() => !soldier.Get<PathAgent>()!.CanMove, 8);
        float away = Vector3.Distance(soldier.Transform.Position, Squad);
        var friend = Put(15);
        _battle.Run(0.1f);
        // The friend at 15 does not see the squad either. The hit makes him hostile, and his call
        // has to bring the resting soldier more than 5 units closer.
        friend.TakeDamage(new DamageInfo(1, 0, WMGunType.Neutral));
        _battle.Run(3);
        Assert.True(Vector3.Distance(soldier.Transform.Position, Squad) < away - 5);
    }

    [Fact]
    public void It_gives_up_when_the_squad_is_gone()
    {
        var soldier = Put(Near);
        _battle.Run(1);
        Assert.True(soldier.EnemyState.IsAggro);
        // Takes the squad from 6 to about 36 units away, far out of sight.
        _battle.Squad.Transform.Position -= new Vector3(0, 30, 0);
        _battle.RunUntil(() => !soldier.EnemyState.IsAggro, 3);
    }

    [Fact]
    public void It_goes_to_where_it_lost_the_squad()
    {
        var soldier = Put(Near);
        _battle.Run(1);
        _battle.Squad.Transform.Position -= new Vector3(0, 30, 0);
        _battle.RunUntil(() => !soldier.EnemyState.IsAggro, 3);
        // Measured to the new place of the squad. The spot where he lost it lies on the way there,
        // so walking to that spot also shortens this distance.
        float away = Vector3.Distance(soldier.Transform.Position, Squad);
        _battle.Run(2);
        Assert.True(Vector3.Distance(soldier.Transform.Position, Squad) < away - 3);
    }

    [Fact]
    public void A_hit_makes_it_hostile_at_once()
    {
        var soldier = Put(Far);
        // Shorter than the pause before he turns hostile by himself, so only the hit can be the
        // cause.
        _battle.Run(0.2f);
        soldier.TakeDamage(new DamageInfo(1, 0, WMGunType.Neutral));
        Assert.True(soldier.EnemyState.IsAggro);
    }

    /// <summary>His body bobs as he runs, and each hit shakes it.</summary>
    [Fact]
    public void Hits_do_not_lift_a_running_soldier_off_the_ground()
    {
        var soldier = Put(Near);
        soldier.Guard();
        var body = soldier.Object.GetBelow<Animator>()!.Transform;
        for (int i = 0; i < 60; i++)
        {
            // The squad is set 20 below him before each hit, so he keeps running and never
            // arrives.
            _battle.Squad.Transform.Position = soldier.Transform.Position - new Vector3(0, 20, 0);
            soldier.TakeDamage(new DamageInfo(1, 0, WMGunType.Neutral));
            _battle.Run(0.12f);
        }
        // Negative Z is up. After 60 hits even a small lift left over from each would have added
        // up to more than the 0.15 that his running may take.
        Assert.InRange(body.LocalPosition.Z, -0.15f, 0.01f);
    }

    [Fact]
    public void A_dead_soldier_hears_nothing_and_is_cleared_away()
    {
        var dead = Put(Far);
        // Too short for him to turn hostile at Far, so he dies calm and a later change could only
        // come from his friend's call.
        _battle.Run(0.5f);
        dead.TakeDamage(new DamageInfo(100000, 0, WMGunType.Neutral));
        var friend = Put(Near);
        _battle.Run(1);
        Assert.True(friend.EnemyState.IsAggro);
        Assert.Equal((true, false), (dead.IsDestroyed(), dead.EnemyState.IsAggro));
        // He counts as destroyed at once, but his object may stay for up to 3 seconds more. The
        // level must have counted him exactly once.
        _battle.RunUntil(() => !dead.IsAlive(), 3);
        Assert.Equal(1, _battle.Level.TotalDeadEnemy);
    }

    [Fact]
    public void A_signaller_takes_his_warning_with_him()
    {
        var soldier = _battle.Put("Signaller", Squad.X, Squad.Y + Near);
        var warning = soldier.Object.GetAllBelow<Particles>(withInactive: true).First(static each => each.Object.Name == "Warning").Object;
        _battle.RunUntil(() => warning.IsActive, 3);
        soldier.TakeDamage(new DamageInfo(100000, 0, WMGunType.Neutral));
        // Checked without another Run, so the warning has to go out within the deadly hit itself.
        Assert.False(warning.IsActive);
    }

    [Fact]
    public void A_soldier_is_run_over_without_harm_to_the_vehicle()
    {
        var soldier = Put(2.5f);
        _battle.Drive(Engine.Input.Key.W, 0.8f);
        Assert.True(soldier.IsDestroyed());
        Assert.True(Squad.Y > 8, $"The vehicle was held up at {Squad.Y}.");
    }

    [Fact]
    public void A_wheelmine_bursts_beside_the_squad()
    {
        var mine = _battle.Put("Wheelmine", Squad.X, Squad.Y + 7);
        _battle.Run(0.2f);
        // Made hostile by hand, so the test does not depend on what the mine sees.
        mine.EnemyState.IsAggro = true;
        _battle.RunUntil(() => mine.IsDestroyed(), 5);
        Assert.True(_battle.Squad.Get<PlayerCombat>()!.TotalDamage > 0, "Nobody was hurt.");
    }

    [Fact]
    public void A_wheelmine_shows_its_reach_before_it_bursts()
    {
        var mine = _battle.Put("Wheelmine", Squad.X, Squad.Y + 7);
        var mark = mine.Transform.Find("Mark")!.Object;
        Assert.False(mark.IsActive);
        _battle.Run(0.2f);
        mine.EnemyState.IsAggro = true;
        _battle.RunUntil(() => mark.IsActive, 5);
        // The mark must be seen for at least 0.3 s before the burst, which has to follow within
        // another 0.3 s, and then it must be off again.
        _battle.Run(0.3f);
        Assert.Equal((true, false), (mark.IsActive, mine.IsDestroyed()));
        _battle.RunUntil(mine.IsDestroyed, 0.3f);
        Assert.False(mark.IsActive);
    }

    [Fact]
    public void A_wheelmine_never_outlives_its_own_blast()
    {
        var mine = _battle.Put("Wheelmine", Squad.X, Squad.Y + 5);
        mine.Guard();
        _battle.RunUntil(mine.IsDestroyed, 8);
    }

    [Theory]
    [InlineData("Rifleman")]
    [InlineData("Gunner")]
    [InlineData("Grenadier")]
    [InlineData("Flamer")]
    [InlineData("Scatterer")]
    [InlineData("Rocketeer")]
    public void Each_soldier_hurts_a_squad_that_stands_still(string template)
    {
        _battle.Put(template, Squad.X, Squad.Y + 5);
        _battle.RunUntil(() => _battle.Squad.Get<PlayerCombat>()!.TotalDamage > 0, 12);
    }

    [Fact]
    public void A_fight_leaves_no_garbage()
    {
        for (int i = 0; i < 6; i++) _battle.Put("Rifleman", Squad.X - 5 + i * 2, Squad.Y + 9);
        _battle.Squad.Get<PlayerCombat>()!.Enabled = false;
        // Eight seconds get the fight going first, so that what is allocated once at its start is
        // not counted in the half second measured next.
        _battle.Run(8);
        Garbage.ExpectNone(() => _battle.Run(0.5f));
    }

    BaseEnemy Put(float distance) => _battle.Put("Rifleman", Squad.X, Squad.Y + distance);
}
