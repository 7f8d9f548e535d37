/*
 * Fires enemy shots at the squad and checks when they go off, whom they hurt and where they end.
 * Shots come from PoolServices with a path of points or an angle, or from an enemy put on the
 * field. The battle then runs for a set time or until something happens, and the squad's health or
 * the shot's last position is compared. Negative Z is up here, so paths that come from above have
 * points below zero.
 */
namespace Drellix.Game.Tests.Battle.Projectiles;

public sealed class LobbedShotTests
{
    /// <summary>Each lands beside the squad at a distance from its middle, and goes off after its time.</summary>
    [Theory]
    [InlineData("TrialMissile", 0.9f, 1.1f, 1.35f, true)]
    [InlineData("TrialMissile", 4f, 1.1f, 1.35f, false)]
    [InlineData("TrialLateMissile", 1.6f, 2f, 2.4f, true)]
    [InlineData("TrialLateMissile", 1.9f, 2f, 2.4f, false)]
    public void A_lobbed_shot_hurts_only_whom_it_reaches_and_not_before_its_time(string shot, float distance, float quiet, float over, bool hurts)
    {
        using var battle = new BattleRun();
        var combat = battle.Squad.Get<PlayerCombat>()!;
        var goal = battle.Squad.Transform.Position + new Vector3(0, distance, 0);
        var start = goal + new Vector3(0, 8, 0);
        // The middle point lifts the path by 8: with the squad at 0 and a distance of 0.9, it runs
        // from Y 8.9 over 4.9 at Z -8 down to 0.9.
        PoolServices.SpawnBezierBullet(battle.World.Content.Template(shot)!, start)!.Shoot(0, [start, (start + goal) / 2 - Vector3.UnitZ * 8, goal]);
        battle.Run(quiet);
        Assert.Equal(combat.GetMaxHeath(), combat.Health);
        // Runs only the rest of the time, so over counts from the shot: 1.1 and then 0.25 make
        // 1.35.
        battle.Run(over - quiet);
        Assert.Equal(hurts, combat.Health < combat.GetMaxHeath());
    }

    [Theory, InlineData("TwinLobberShell"), InlineData("EliteMortarCarrierShell"), InlineData("OverseerShell"), InlineData("GrenadierGrenade")]
    public void What_is_thrown_elsewhere_also_comes_down_straight(string shot)
    {
        using var battle = new BattleRun();
        var combat = battle.Squad.Get<PlayerCombat>()!;
        var goal = battle.Squad.Transform.Position;
        var top = goal + new Vector3(0, 8, -30);
        // Two points make a straight path without a bend, coming down from 30 above the ground.
        PoolServices.SpawnBezierBullet(battle.World.Content.Template(shot)!, top)!.Shoot(0, [top, goal]);
        battle.RunUntil(() => combat.Health < combat.GetMaxHeath(), 4);
    }

    /// <summary>A new phase ends all shots, and the pool gives the same missile out again.</summary>
    [Fact]
    public void A_missile_that_burst_on_its_climb_leaves_its_next_tube_as_usual()
    {
        using var battle = new BattleRun();
        Launch();
        // Long enough to be on its way, so the shots end in mid-flight and the missile returns
        // with a flight half done.
        battle.Run(0.8f);
        BulletServices.EndEnemyShots();
        var missile = Launch();
        battle.Run(0.65f);
        // Soon after its second launch it must still be close to the ground; progress kept from
        // the first flight would put it elsewhere.
        Assert.InRange(missile.Place.Z, -1, 0);

        ACurveMissile Launch()
        {
            var start = battle.Squad.Transform.Position + new Vector3(0, 9, 0);
            var shot = PoolServices.SpawnBezierBullet(battle.World.Content.Template("RainDiver")!, start)!;
            shot.Shoot(0, [start, start + Vector3.UnitY, start]);
            return (ACurveMissile)shot;
        }
    }

    /// <summary>The line stands still before the shot, so that one can leave it.</summary>
    [Theory, InlineData(false), InlineData(true)]
    public void The_beam_of_a_laser_tank_misses_who_has_left_its_line(bool leaves)
    {
        using var battle = new BattleRun();
        var combat = battle.Squad.Get<PlayerCombat>()!;
        // Keeps the squad's own guns from disturbing the tank before its beam comes.
        battle.HoldFire();
        var here = battle.Squad.Transform.Position;
        battle.Put("LaserTank", here.X, here.Y + 10);
        var line = battle.World.Scenes.FindFirst<TrackingLaser>()!.Get<Stroke>()!;
        battle.RunUntil(() => line.Enabled);
        battle.Run(2.3f);
        // Moves aside late, when the line no longer follows. The case that stays put proves that
        // the beam would have hit.
        if (leaves) battle.Squad.Transform.Position += new Vector3(4, 0, 0);
        battle.Run(1.2f);
        Assert.Equal(!leaves, combat.Health < combat.GetMaxHeath());
    }

    [Fact]
    public void Two_shells_that_close_like_pincers_meet_on_their_mark()
    {
        using var battle = new BattleRun();
        battle.HoldFire();
        var here = battle.Squad.Transform.Position;
        battle.Put("TwinLobber", here.X, here.Y + 9);
        LinkedBezierSpawnableBullet? shell = null;
        // The condition also stores the shell, so it is in hand from the first step at which it
        // exists.
        battle.RunUntil(() => (shell = battle.World.Scenes.FindFirst<LinkedBezierSpawnableBullet>()) is not null);
        var mark = battle.World.Scenes.FindAll<Sprite>().Find(static sprite => sprite.Icon == "fx/zone")!.Transform.Position;
        var last = shell!.Transform.Position;
        // Remembers the place before each step, because once the shell is inactive its position
        // need no longer be that of the burst.
        for (; shell.Object.IsActive; battle.Run(0.02f)) last = shell.Transform.Position;
        Assert.Equal(mark.Flat(), last.Flat(), static (a, b) => Vector2.Distance(a, b) < 0.5f);
        // Above the ground, whichever way the shell has turned.
        Assert.True(mark.Z < 0);
    }

    [Fact]
    public void A_low_missile_bursts_at_the_squad_in_its_way_and_hurts_it_once()
    {
        using var battle = new BattleRun();
        var combat = battle.Squad.Get<PlayerCombat>()!;
        Vector3 here = battle.Squad.Transform.Position, aside = new(0, 6, 0);
        var missile = PoolServices.SpawnBezierBullet(battle.World.Content.Template("WhirlDart")!, here + aside)!;
        // The path runs from 6 ahead to 6 behind, so the squad stands in its middle.
        missile.Shoot(0, [here + aside, here - aside]);
        battle.RunUntil(() => !((Component)missile).Object.IsActive, 1);
        float damage = battle.World.Scenes.Active.Container.Resolve<EnemyBlueprint>().GetDamage(10402);
        // With a damage of 100 the loss must lie from 50 to 100; a second full hit would make 200
        // and fail.
        Assert.InRange(combat.GetMaxHeath() - combat.Health, damage / 2, damage);
    }

    /// <summary>Its flight ends where the squad was.</summary>
    [Theory, InlineData("ScriberBlot"), InlineData("CrownOrb")]
    public void A_shot_that_bursts_at_a_place_does_so_on_its_mark(string shot)
    {
        using var battle = new BattleRun();
        var here = battle.Squad.Transform.Position;
        var bullet = PoolServices.SpawnBullet(battle.World.Content.Template(shot)!, here + new Vector3(0, 7, 0))!;
        VlyUtil.ShotBullet(bullet, 1, 180);
        // Steps out of the way, so that the flight ends by itself and not at the vehicle.
        battle.Squad.Transform.Position += new Vector3(4, 0, 0);
        // Reads the mark right after the shot, before the loop lets the bullet fly on.
        var (mark, last) = (bullet.Transform.Find("Mark")!.Position, Vector3.Zero);
        for (; bullet.IsActive; battle.Run(0.02f)) last = bullet.Transform.Position;
        Assert.Equal(mark.Flat(), last.Flat(), static (a, b) => Vector2.Distance(a, b) < 0.3f);
    }
}
