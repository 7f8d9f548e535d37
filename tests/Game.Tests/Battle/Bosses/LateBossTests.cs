/*
 * Sets single attacks and parts of bosses to work and checks whom they touch, how they end and
 * what the squad feels of them. Small pieces run in _battle, whose content also holds the
 * templates written out below; Make places one of them near the squad. Tests of a whole fight open
 * a field in a local battle, drive in and, where a phase matters, hurt the boss down to it.
 */
using static Drellix.Game.Tests.Battle.Bosses.BossFightTests;

namespace Drellix.Game.Tests.Battle.Bosses;

/// <summary>Attacks of the bosses of the later chapters, by themselves.</summary>
public sealed class LateBossTests : IDisposable
{
    /// <summary>
    /// xUnit creates the class anew for every test case, so the content is static and built once,
    /// on first use. Names after # point to objects within the same template; the tests rely on
    /// sizes and places given here, so change both together.
    /// </summary>
    static readonly Lazy<ContentIndex> _content = new(static () => BattleRun.ContentWith("""
        <Template name="SlowArea" layer="EnemyShot">
          <BuffHandleOnTriggerPlayer triggerEnterBuffID="64" triggerExitBuffID="65"/> <CircleCollider radius="2" trigger="true"/>
        </Template>
        <Template name="FieldRaider" layer="Enemy">
          <ActionInstaller/> <BaseBoss id="10000"/> <EmptyAnimator/> <Body/> <CircleCollider radius="0.5"/> <DropMissileArea row="2" col="5"/>
          <ActsControl loopingActions="#Script"/>
          <Object name="RotateBody"/>
          <Object name="Script">
            <MasterAction>
              <actions>
                <Boss90B2A8DropNukeAction missilePrefab="CinderBomb" dropMissileArea="#root"
                  delayPerSpawn="0.1" spawnFromHeight="2" fireFieldPrefab="CinderFire" maxFireField="2"/>
                <WaitAction timeToWait="20"/>
              </actions>
            </MasterAction>
          </Object>
        </Template>
        <Template name="Crossing">
          <Object name="Inside"><RectanglePath min="-4 -4" max="4 4"/></Object> <Object name="Middle"><RectanglePath min="-9 -9" max="9 9"/></Object>
          <RectCoordinateProvider rectInside="#Inside" rectMiddle="#Middle" rectOutside="#Middle" boxCastSize="2 2" boxCatLenght="16"/>
          <Object name="Block" layer="Obstacle" at="0 0"><BoxCollider size="3"/></Object>
        </Template>
        <Template name="Whip">
          <ChainGun barrel="#Barrel" chainHead="#Head" chainHeadVisual="#Head/Spin" chainFirstConnector="#Head/Ring"
            targetTransform="#Goal" prfChainLink="LongarmLink" restTime="0.4"/>
          <Object name="Barrel"/> <Object name="Goal" at="0 14"/>
          <Object name="Head"><Object name="Spin"/> <Object name="Ring" at="0 0 -0.5"/></Object>
        </Template>
        """));

    /// <summary>
    /// A fresh battle for each test case on the shared content, ended by Dispose.
    /// </summary>
    readonly BattleRun _battle = new(content: _content.Value);

    public void Dispose() => _battle.Dispose();

    [Theory]
    [InlineData(0, true)]
    [InlineData(6, false)]
    public void A_rope_holds_whom_it_hits_until_he_has_driven_off(float aside, bool isHit)
    {
        var squad = _battle.Squad.Transform;
        var template = _battle.World.Content.Template("HarpoonerLine")!;
        // Starts 8 above the squad and flies straight down. An offset of 0 meets the squad, one of
        // 6 to the side goes past it.
        var spear = PoolServices.SpawnObject(template, squad.Position + new Vector3(aside, 8, 0)).Object.Get<PlayerCatcherSpear>()!;
        spear.Init(null, null, null);
        spear.LaunchSpear(-Vector2.UnitY);
        _battle.Run(2.2f);
        // After 2.2 seconds a spear that missed is back, while one that hit is still out and holds
        // the squad.
        Assert.Equal(isHit, spear.Launched);
        // Twelve units at once are far enough to break the rope, and a tenth of a second must be
        // enough to notice it.
        squad.Position -= new Vector3(0, 12, 0);
        _battle.Run(0.1f);
        Assert.False(spear.Launched);
    }

    [Fact]
    public void A_bomb_is_in_the_way_until_it_goes_off()
    {
        var squad = _battle.Squad.Transform;
        float start = squad.Position.X;
        var bomb = PoolServices.SpawnAtBulletPool(_battle.World.Content.Template("LongarmBomb")!, squad.Position + new Vector3(3, 0, -3)).Object;
        _battle.Run(2);
        _battle.Drive(Key.D, 1);
        // The bomb lies 3 to the right. The squad has to get going, at least 1, but may not reach
        // the bomb's middle.
        Assert.InRange(squad.Position.X - start, 1, 3);
        bomb.Get<RemoteExplodeBomb>()!.Explode();
        _battle.Drive(Key.D, 1);
        // More than 4 from the start is beyond where the bomb lay, so the way is really open.
        Assert.True(squad.Position.X - start > 4);
    }

    /// <summary>Also when it was switched off around it.</summary>
    [Fact]
    public void An_area_that_is_gone_slows_nobody()
    {
        var area = Make("SlowArea");
        _battle.Run(0.2f);
        Assert.True(_battle.Squad.HasBuff(64));
        // The squad is still inside the circle, so the slowing has to end without its driving out.
        area.Hide();
        _battle.Run(0.3f);
        Assert.False(_battle.Squad.HasActiveBuff(64));
    }

    /// <summary>Each way comes from another side than the one before.</summary>
    [Fact]
    public void A_train_crosses_where_nothing_stands()
    {
        var arena = Make("Crossing");
        var ways = arena.Get<RectCoordinateProvider>()!;
        var block = arena.Transform.Position.Flat();
        _battle.Run(0.1f);
        // The ways are drawn at random, so one good draw would say little; forty are checked.
        for (int i = 0; i < 40; i++)
        {
            var (from, to) = ways.GetRandomPositionInsideMiddle();
            var ahead = (to - from).Flat().Normal();
            // Distance of the block from the line of travel, taken along its normal. From (2, -9)
            // straight up, with the block at (0, 0), the normal is (-1, 0) and the result is 2. It
            // must exceed 1.5, half the block's width, or the line would cut through it.
            float aside = Vector2.Dot(block - from.Flat(), new Vector2(-ahead.Y, ahead.X));
            Assert.True(MathF.Abs(aside) > 1.5f, $"{from} to {to}");
        }
    }

    [Fact]
    public void A_train_falls_only_where_it_is_seen()
    {
        using var battle = new BattleRun(null, "NightExpressField");
        battle.Protect();
        battle.DriveIntoFight();
        var train = battle.World.Scenes.FindFirst<BossTrain>()!;
        // Fifteen blows of 10 percent come to 150 percent, more than a full bar, yet out here the
        // train must survive them.
        for (int hit = 0; hit < 15; hit++) train.TakeDamageByHealthPercent(10, KilledBy.PlayerShot, WMGunType.Neutral);
        Assert.False(train.IsDestroyed());

        train.Transform.Position = battle.World.Scenes.FindFirst<BossLevelManager>()!.Transform.Position;
        // Once it stands in the middle, a mere 5 percent fells it: the earlier blows did count,
        // and its health was not given back.
        train.TakeDamageByHealthPercent(5, KilledBy.PlayerShot, WMGunType.Neutral);
        Assert.True(train.IsDestroyed());
    }

    /// <summary>Also between two wagons, whose bodies press from both sides.</summary>
    [Fact]
    public void A_train_throws_the_squad_off_its_track()
    {
        using var battle = new BattleRun(null, "NightExpressField");
        battle.Protect();
        battle.DriveIntoFight();
        var middle = battle.World.Scenes.FindFirst<BossLevelManager>()!.Transform;
        var cars = battle.World.Scenes.FindAll<GunCabin>();
        battle.RunUntil(() => Vector3.Distance(cars[0].Transform.Position, middle.Position) < 8, 12);
        // Puts the squad halfway between the first two wagons, where both bodies can press on it.
        battle.Squad.Transform.Position = (cars[0].Transform.Position + cars[1].Transform.Position) / 2;
        battle.Run(0.4f);
        // The squad has to end up beside the track, more than 2.3 along X, and not just be pushed
        // ahead or left between the wagons.
        Assert.True(MathF.Abs(battle.Squad.Transform.Position.X - cars[0].Transform.Position.X) > 2.3f);
    }

    /// <summary>Wherever on its ring the wagon is.</summary>
    [Fact]
    public void The_flame_of_a_wagon_burns_inside_its_ring()
    {
        using var battle = new BattleRun(null, "IronCaravanField");
        battle.HoldFire();
        battle.Protect();
        battle.DriveIntoFight();
        HurtTo(battle, battle.Level.AliveEnemies.Find(static enemy => enemy.IsBoss)!, 0.6f);
        var flame = battle.World.Scenes.FindFirst<FlameStream>()!;
        var middle = battle.World.Scenes.FindFirst<BossLevelManager>()!.Transform.Position;
        var mount = flame.Transform.Parent!;
        // Waits for a burning flame on the lower part of the ring, more than 4 below the middle.
        // There a flame that simply pointed down would reach outwards.
        battle.RunUntil(() => flame.Get<Collider>()!.Enabled && mount.Position.Y < middle.Y - 4, 60);
        // The flame has to be nearer to the middle than the mount that carries it, which means
        // that it points inwards.
        Assert.True(Vector2.Distance(flame.Transform.Position.Flat(), middle.Flat()) < Vector2.Distance(mount.Position.Flat(), middle.Flat()));
    }

    [Fact]
    public void Shots_pass_over_a_turret_while_it_is_knocked_out()
    {
        using var battle = new BattleRun(null, "LayeredHeartField");
        battle.DriveIntoFight();
        var turret = battle.World.Scenes.FindFirst<Boss140Turret>()!;
        battle.Run(2);
        Assert.True(StopsShots());
        // No time runs between the change of state and the check, so the change must take effect
        // at once.
        turret.SetStateDeactive();
        Assert.False(StopsShots());
        turret.SetStateActive();
        Assert.True(StopsShots());

        // Keeps the turret's bit from the mask of layers that player shots touch: 0110 and 0100
        // give 0100, so shots are stopped; 0110 and 1000 give 0, so they pass. The layer is read
        // on each call, because the turret's state shows in it.
        bool StopsShots() => (Layers.Touching(Layers.PlayerShot) & Layers.Bit(turret.Object.Layer)) != 0;
    }

    /// <summary>The phase changes in the middle of whatever the train does.</summary>
    [Fact]
    public void A_gun_that_is_called_in_while_its_doors_open_warns_of_nothing()
    {
        using var battle = new BattleRun(null, "NightExpressField");
        battle.DriveIntoFight();
        battle.Run(2);
        var cabins = battle.World.Scenes.FindFirst<CabinManager>()!;
        cabins.ActiveFourFlame();
        battle.Run(0.4f);
        // Comes 0.4 seconds after the call for flames. The two seconds that follow leave time for
        // a late warning to show up.
        cabins.DeActiveAll();
        battle.Run(2);
        Assert.DoesNotContain(battle.World.Scenes.FindAll<GunCabin>(), static cabin => cabin.Transform.Find("Reach")!.Object.IsActive);
    }

    /// <summary>Also at the end of the fight.</summary>
    [Fact]
    public void A_train_that_warns_of_flames_burns()
    {
        using var battle = new BattleRun(null, "NightExpressField");
        battle.HoldFire();
        battle.Drive(Key.W, 1.2f);
        battle.Protect();
        // Waits for the start of the fight itself, so that the health is brought down to 20
        // percent right at its beginning.
        battle.RunUntil(() => battle.Level.State == LevelState.StartedBossFight, 12);
        HurtTo(battle, battle.Level.AliveEnemies.Find(static enemy => enemy.IsBoss)!, 0.2f);
        battle.RunUntil(() => battle.World.Scenes.FindAll<GunCabin>().Exists(static cabin => cabin.Transform.Find("Reach")!.Object.IsActive), 30);
        // Counts the flame as burning when its collider is on, that is, when it can hurt and not
        // merely be seen.
        battle.RunUntil(() => battle.World.Scenes.FindAll<FlameStream>().Exists(static flame => flame.Get<Collider>()!.Enabled), 3);
    }

    [Fact]
    public void A_turret_of_a_boss_knows_no_stun()
    {
        using var battle = new BattleRun(null, "DreadnoughtRowField");
        battle.DriveIntoFight();
        var turret = battle.World.Scenes.FindAll<BossBlockFragment>()[0];
        // The turret must be at work before the stun, or the check afterwards would have nothing
        // to show.
        battle.RunUntil(IsAtWork, 8);
        turret.Stun();
        Assert.True(IsAtWork());

        bool IsAtWork() => turret.Object.GetAllBelow<ABaseAction>().Exists(static action => action.IsRunning);
    }

    /// <summary>Its body is a disc around its middle; its mantle drags far behind.</summary>
    [Fact]
    public void Nobody_stays_below_the_mantle_of_the_Crown()
    {
        using var battle = new BattleRun(null, "TheCrownField");
        battle.Protect();
        battle.DriveIntoFight();
        var chariot = battle.Level.AliveEnemies.Find(static enemy => enemy.IsBoss)!.Transform;
        // Half a unit off the centre line, so there is a clear side to be pushed to.
        battle.Squad.Transform.Position = chariot.Position + new Vector3(0.5f, 4, 0);
        battle.Run(0.5f);
        // Pushed out to at least 2.5, clear of the body, but to no more than 4, so the squad is
        // not flung across the arena.
        Assert.InRange(MathF.Abs(battle.Squad.Transform.Position.X - chariot.Position.X), 2.5f, 4);
    }

    [Fact]
    public void The_bar_of_a_boss_counts_the_bodies_that_are_left()
    {
        using var battle = new BattleRun(null, "TheCrownField");
        battle.Protect();
        battle.DriveIntoFight();
        var bar = battle.World.Scenes.FindFirst<BossHealthBar>()!.Transform;
        Assert.Equal([true, true, true], Standing());

        // Brings down the first body. The four seconds after it let the bar follow, and the mark
        // of b3 is the one to go out.
        HurtTo(battle, battle.Level.AliveEnemies.Find(static enemy => enemy.IsBoss)!, 0);
        battle.Run(4);
        Assert.Equal([true, true, false], Standing());

        // Looks for an image called standing right below b1, b2 and b3 in turn. Inactive objects
        // are searched too, and the activity of the mark itself then decides.
        IEnumerable<bool> Standing() => new[] { "b1", "b2", "b3" }.Select(name => bar.Object.GetAllBelow<Image>(withInactive: true)
            .Exists(mark => mark.Object.Name == "standing" && mark.Transform.Parent!.Object.Name == name && mark.Object.IsActive));
    }

    [Fact]
    public void A_raid_leaves_some_fields_and_no_more()
    {
        var unit = _battle.Put("FieldRaider", 10, 20);
        _battle.Run(0.1f);
        unit.StartActions();
        _battle.Run(4);
        // The raid covers 2 rows of 5, but maxFireField is 2: some fire must remain, though not
        // one for every bomb.
        Assert.InRange(_battle.World.Scenes.FindAll<DOTZone>().Count, 1, 2);
    }

    /// <summary>Also those that have only begun to spread.</summary>
    [Theory]
    [InlineData("CarpetFire")]
    [InlineData("FortFlames")]
    public void A_fire_spreads_no_further_than_its_boss_lives(string fire)
    {
        PoolServices.SpawnObject(_battle.World.Content.Template(fire)!, _battle.Squad.Transform.Position + new Vector3(0, 9, 0));
        _battle.Run(0.1f);
        Assert.True(IsBurning());
        BulletServices.EndEnemyShots();
        // Looks ten times over a second, because a fire that was still spreading could light its
        // next piece after the shots were ended.
        for (int i = 0; i < 10; i++)
        {
            _battle.Run(0.1f);
            Assert.False(IsBurning());
        }

        // Fires may lie in the bullet pool or the effect pool, so both are searched. Pooled
        // objects that are switched off do not count.
        bool IsBurning() => new[] { PoolServices.BULLET_POOL, PoolServices.EFFECT_POOL }
            .Any(pool => _battle.World.Pools[pool].Transform.Children.Any(static thing => thing.Object.IsActive && BulletServices.IsHarmful(thing)));
    }

    /// <summary>Whoever flings it drives on before it is back.</summary>
    [Fact]
    public void A_chain_finds_back_to_where_its_barrel_is_by_now()
    {
        var whip = Make("Whip", 6, 4);
        var chain = whip.Get<ChainGun>()!;
        chain.ShootChain();
        _battle.Run(1.1f);
        // Moves the barrel by 5 while the chain is out. Head and Barrel are siblings in the
        // template, so the head is not carried along and has to find the new place itself.
        whip.Transform.Find("Barrel")!.Position += new Vector3(5, 0, 0);
        _battle.Run(2);
        Assert.False(chain.IsOut);
    }

    [Fact]
    public void Each_line_of_High_Lantern_ends_in_a_beam()
    {
        using var battle = new BattleRun(null, "HighLanternField");
        battle.Protect();
        battle.HoldFire();
        battle.DriveIntoFight();
        BossFightTests.HurtTo(battle, battle.Level.AliveEnemies.Find(static enemy => enemy.IsBoss)!, 0.55f);
        var lines = battle.World.Scenes.FindAll<BossLaserTrackingShoot>();
        battle.RunUntil(() => lines.Any(static line => line.IsRunning));
        // Follows the beam of the line that runs first; beams of other lines are not counted.
        var beam = lines.First(static line => line.IsRunning).Transform.Find("Beam")!.Object;
        int beams = 0;
        bool wasSeen = false;
        // The condition also counts: a beam adds one when it is on now and was off at the check
        // before. Off, on, on, off, on makes 2. The wait ends when no line is running.
        battle.RunUntil(() =>
        {
            if (beam.IsActive && !wasSeen) beams++;
            wasSeen = beam.IsActive;
            return !lines.Any(static line => line.IsRunning);
        });
        Assert.Equal(3, beams);
    }

    /// <param name="x">From the squad.</param>
    /// <param name="y">From the squad.</param>
    SceneObject Make(string template, float x = 0, float y = 0)
    {
        var made = _battle.World.Content.Make(template, _battle.Level.Transform)!;
        // Set after the template is made, in world coordinates, so the place depends on the squad
        // and not on the level it hangs below.
        made.Transform.Position = _battle.Squad.Transform.Position + new Vector3(x, y, 0);
        return made;
    }
}
