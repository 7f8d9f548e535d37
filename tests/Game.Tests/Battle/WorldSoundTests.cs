/*
 * Checks which sounds play when something happens in a battle: hits, destruction, splashes,
 * rolling, sliding and engines. The tests bring about the event, let the battle run on where the
 * sound needs time, and then ask AudioManager by the name of the sound. For sounds that last, two
 * sources overlap, and the sound must go on after the first is gone and stop after the second. One
 * test checks the place of the ear instead.
 */
namespace Drellix.Game.Tests.Battle;

/// <summary>What is heard of the place itself.</summary>
public sealed class WorldSoundTests
{
    [Theory]
    [InlineData("Rifleman", "hit_cloth")]
    [InlineData("Shieldbearer", "hit_shield")]
    [InlineData("GunNest", "hit_metal")]
    [InlineData("Rifleman", "hit_stone", true)]
    public void A_shot_sounds_like_what_it_hits(string template, string sound, bool behindWall = false)
    {
        using var run = new VehicleRun(VehicleConstants.JEEP);
        run.Put(0, 7, template);
        run.Battle.Squad.Get<PlayerShooter>()!.RestartShot();
        // Guns do not aim at what they cannot reach.
        run.Battle.RunUntil(() => run.Battle.World.Scenes.FindFirst<AWMPlayerBullet>() is not null, 3);
        // The wall goes up when a shot is already in the air. It stands 5 ahead and the target 7,
        // so the shot meets stone before cloth.
        if (behindWall) Wall(run.Battle, 5);
        string[] sounds = ["hit_cloth", "hit_shield", "hit_metal", "hit_stone"];
        run.Battle.RunUntil(() => sounds.Any(AudioManager.IsSfxPlaying), 3);
        // The whole list is compared, so a second hit sound playing beside the right one fails the
        // test too.
        Assert.Equal([sound], sounds.Where(AudioManager.IsSfxPlaying));
    }

    [Theory]
    [InlineData("Tent", "crate_destroyed")]
    [InlineData("SupplyTower", "building_death")]
    [InlineData("ShieldOre", "ore_burst")]
    [InlineData("ParkedPlane", "vehicle_death")]
    public void What_is_shot_to_pieces_is_heard(string template, string sound)
    {
        using var run = new BattleRun();
        var thing = run.World.Content.Make(template, run.Level.Transform)!;
        thing.Transform.Position = run.Squad.Transform.Position + new Vector3(0, 7, 0);
        run.Run(0.1f);
        // The damage is meant to be far more than the thing can bear. The sound is asked for
        // without running on, so it must start within this call.
        thing.Get<ADestroyableConstruct>()!.TakeDamage(new DamageInfo(1e6f, 0, WMGunType.Neutral));
        Assert.True(AudioManager.IsSfxPlaying(sound));
    }

    [Theory]
    [InlineData("Diver")]
    [InlineData("Gunboat")]
    public void Water_splashes_where_a_diver_comes_up_and_a_boat_goes_down(string template)
    {
        using var run = new BattleRun();
        var here = run.Squad.Transform.Position;
        var unit = run.Put(template, here.X, here.Y + 7);
        run.Run(0.2f);
        // Silence at first proves that the later splash belongs to the coming up or the sinking,
        // and not to the unit being put there.
        Assert.False(AudioManager.IsSfxPlaying("water_splash"));
        // Only the boat has to be sunk; the diver comes up by itself within the wait.
        if (template == "Gunboat") unit.TakeDamage(new DamageInfo(unit.MaxHealth * 9, 0, WMGunType.Neutral));
        run.RunUntil(static () => AudioManager.IsSfxPlaying("water_splash"), 15);
    }

    [Fact]
    public void A_snowball_is_heard_until_it_breaks()
    {
        using var run = new BattleRun();
        var template = run.World.Content.Template("RollingSnowball")!;
        SnowBall[] balls = [.. Enumerable.Range(0, 2).Select(i =>
        {
            var ball = PoolServices.SpawnObject(template, new Vector3(4 + 8 * i, 30, 0)).Object.Get<SnowBall>()!;
            // The last value is 5 for the first ball and 3 for the second, which keeps them from
            // ending together. The test needs ball 0 to break while ball 1 still rolls.
            ball.SetUp(-Vector3.UnitY, 10, 5 - 2 * i);
            ball.Move();
            return ball;
        })];
        run.RunUntil(() => !balls[0].Object.IsActive, 3);
        // A short run after the ball is gone lets the sound follow the change before it is
        // checked.
        run.Run(0.1f);
        Assert.True(AudioManager.IsSfxPlaying("snowball_roll"));
        run.RunUntil(() => !balls[1].Object.IsActive, 3);
        run.Run(0.1f);
        Assert.False(AudioManager.IsSfxPlaying("snowball_roll"));
    }

    /// <summary>The second area begins where the first ends, and both are one sheet of ice for the ear.</summary>
    [Fact]
    public void Ice_is_heard_as_long_as_the_squad_slides_on_it()
    {
        using var run = new BattleRun();
        var place = run.Squad.Transform.Position;
        // The areas lie 10 apart and touch, so each is 10 long: the seam is 5 ahead of the squad
        // and the ice ends at 15.
        foreach (float ahead in (ReadOnlySpan<float>)[0, 10])
            run.World.Content.Make("IceArea", run.Level.Transform)!.Transform.Position = place + new Vector3(0, ahead, 0);
        run.Run(0.1f);
        // Standing on ice makes it crack, but nothing slides yet.
        Assert.Equal((false, true), (AudioManager.IsSfxPlaying("ice_slide"), AudioManager.IsSfxPlaying("ice_crack")));
        run.World.Input.PressKey(Key.W);
        // The sound is checked every 0.1 up to 12 ahead, well past the seam at 5, so a gap between
        // the two areas would show. The first 0.2 lets the squad get moving.
        for (run.Run(0.2f); run.Squad.Transform.Position.Y < place.Y + 12; run.Run(0.1f))
            Assert.True(AudioManager.IsSfxPlaying("ice_slide"));
        Assert.True(run.World.Audio.VolumeOf("ice_slide") > 0.5f);
        // At 17 the squad has left the ice by 2.
        run.RunUntil(() => run.Squad.Transform.Position.Y > place.Y + 17, 4);
        Assert.False(AudioManager.IsSfxPlaying("ice_slide"));
    }

    /// <summary>What is seen ahead is no fainter than what lies behind the squad.</summary>
    [Fact]
    public void The_player_hears_from_the_middle_of_the_picture()
    {
        using var run = new BattleRun();
        var middle = run.World.Scenery.Cameras.Main!.ScreenToPlane(Camera.Screen / 2, 0)!.Value;
        Assert.True(Vector3.Distance(middle, run.World.Audio.Ear.At!.Position) < 0.5f);
    }

    /// <summary>Planes and trucks come several at a time.</summary>
    [Theory]
    [InlineData("BombRun", "prop_plane_heavy_sustain")]
    [InlineData("ParatroopRun", "prop_plane_heavy_sustain")]
    [InlineData("Haul", "Truck_moving")]
    public void An_engine_that_falls_silent_leaves_the_others_running(string template, string sound)
    {
        // The added template gives the truck a short road of its own, from 14 down to 0, so that
        // it comes to an end within the test.
        using var run = new BattleRun(content: BattleRun.ContentWith("""
            <Template name="Haul"><Object name="Road"><Curve points="0 14, 0 0"/></Object> <Object is="ReinforcementTruck" road="#Road"/></Template>
            """));
        // The first engine is already under way while the second waits its 0.5 in SendOne. That
        // head start makes the first one fall silent earlier.
        SceneObject[] engines = [SendOne(), SendOne()];
        run.RunUntil(() => !engines[0].IsActive, 5);
        run.Run(0.1f);
        Assert.Equal((true, true), (engines[1].IsActive, AudioManager.IsSfxPlaying(sound)));
        run.RunUntil(() => !engines[1].IsActive, 5);
        run.Run(0.1f);
        Assert.False(AudioManager.IsSfxPlaying(sound));

        SceneObject SendOne()
        {
            var one = run.World.Content.Make(template, run.Level.Transform)!;
            one.Transform.Position = new Vector3(10, 16, 0);
            run.Run(0.5f);
            // A template holds one of these three kinds of carrier, and the calls for the others
            // do nothing.
            one.GetBelow<BombDropPlane>()?.DropBomb();
            one.GetBelow<DropPlane>()?.StartMove();
            one.GetBelow<ReinforcementTruck>()?.StartMove();
            // The object with the sound is handed back, as its end is what the test waits for.
            return one.GetBelow<RunningSound>()!.Object;
        }
    }

    static void Wall(BattleRun run, float ahead)
    {
        var wall = new SceneObject("Wall", run.Level.Transform) { Layer = Layers.Obstacle };
        wall.Transform.Position = run.Squad.Transform.Position + new Vector3(0, ahead, 0);
        wall.Add<BoxCollider>().Size = new Vector2(6, 1);
    }
}
