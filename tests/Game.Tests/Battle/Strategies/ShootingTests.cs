/*
 * Tests when enemies fire, how many bullets they send, and what happens to shots and warnings when
 * the shooter or the target drops out. Every case gets a fresh battle in which the squad holds its
 * fire. Put sets a shooter ahead of the squad, RunUntil waits for an event up to a limit of
 * seconds, and Run lets a fixed time pass in which something must or must not happen. Bullets in
 * flight are read from the shared manager, while shots are counted through ShotFired where bullets
 * might vanish too soon.
 */
namespace Drellix.Game.Tests.Battle.Strategies;

public sealed class ShootingTests : IDisposable
{
    readonly BattleRun _battle = new();

    public ShootingTests() => _battle.HoldFire();

    /// <summary>
    /// The number is not split by shooter, so a test that relies on it needs the field free of
    /// other bullets.
    /// </summary>
    static int Bullets => VlyBulletManager.Instance.Count;

    float Health => _battle.Squad.Get<PlayerCombat>()!.Health;

    public void Dispose() => _battle.Dispose();

    [Fact]
    public void A_watchtower_fires_fans_of_five()
    {
        Put("Watchtower", 9);
        _battle.RunUntil(() => Bullets > 0, 5);
        // Counted at the first moment at which any bullet is there, so the five must leave
        // together and not one after another.
        Assert.Equal(5, Bullets);
    }

    [Fact]
    public void A_watchtower_spares_a_squad_out_of_its_range()
    {
        // At 16 units it stays silent, while at 9 it fires within 5 seconds.
        Put("Watchtower", 16);
        _battle.Run(4);
        Assert.Equal(0, Bullets);
    }

    [Fact]
    public void A_watchtower_that_waits_may_do_so_through_many_steps_of_a_frame()
    {
        Put("Watchtower", 16);
        _battle.World.Loop.Steps(100);
        Assert.DoesNotContain(_battle.World.Log.Lines, static line => line.Level == LogLevel.Warning);
    }

    [Fact]
    public void A_gun_nest_fires_eight_shots_and_rests()
    {
        var nest = Put("GunNest", 10);
        int fired = 0;
        // Shots are counted as they are fired, because bullets that hit or expire would drop out
        // of the bullet count.
        nest.Object.GetBelow<VlyBaseShot>()!.ShotFired.Add(() => fired++);
        _battle.RunUntil(() => fired > 0, 5);
        // Measured from the first shot: exactly eight within 2.5 seconds, and more only in the 2
        // seconds after that.
        _battle.Run(2.5f);
        Assert.Equal(8, fired);
        _battle.Run(2);
        Assert.True(fired > 8);
    }

    [Fact]
    public void A_marksman_warns_before_his_shot()
    {
        var marksman = Put("Marksman", 12);
        var line = marksman.Object.GetBelow<Stroke>()!;
        _battle.RunUntil(() => line.Enabled, 4);
        Assert.Equal(0, Bullets);
        // The line must show for at least 2 seconds without a bullet. After that a single one has
        // to follow.
        _battle.Run(2);
        Assert.Equal(0, Bullets);
        _battle.RunUntil(() => Bullets == 1, 3);
    }

    /// <summary>The first one dies in a storm, in which it hardly sees anything.</summary>
    [Fact]
    public void A_tank_fires_again_when_it_comes_back_from_its_pool()
    {
        var template = _battle.World.Content.Template("LightTank")!;
        var squad = _battle.Squad.Transform.Position;
        for (int life = 0; life < 2; life++)
        {
            // No bullet of the first life may be left, or the wait for the second life's shot
            // would end at once.
            Assert.Equal(0, Bullets);
            var tank = PoolServices.SpawnEnemy(template, squad + new Vector3(0, 8, 0)).Object.Get<BaseEnemy>()!;
            _battle.Signals.Fire(new EnemySpawnSignal { enemy = tank });
            _battle.RunUntil(static () => Bullets > 0, 5);
            // Sight shrinks to a tenth just before death. If that outlived the pool, the tank
            // would not notice the squad 8 units away and the second wait would run out.
            tank.FireSignal(new EnemyDetectRangeChangedSignal { isPercent = true, value = 0.1f });
            tank.TakeDamage(new DamageInfo(1_000_000, 0, WMGunType.Kinetic));
            _battle.RunUntil(() => !tank.Object.IsActive, 10);
        }
    }

    /// <summary>Its gun was loaded, or on the point of firing.</summary>
    [Theory]
    [InlineData("ready")]
    [InlineData("shoot")]
    public void A_tank_warns_a_squad_anew_that_got_away(string state)
    {
        const string Tank = """<Template name="SlowTank" is="LightTank"><TankAnimator triggerShotAnim="0.5"/></Template>""";
        using var battle = new BattleRun(content: BattleRun.ContentWith(Tank));
        var here = battle.Squad.Transform.Position;
        var tank = battle.Put("SlowTank", here.X, here.Y + 8);
        var animator = tank.Object.GetBelow<Animator>()!;
        var glow = tank.Object.GetAllBelow<Particles>(withInactive: true).First(static each => each.Object.Name == "Glow").Object;
        // Waits for the moment at which the glow is on and the gun is in the state under test, as
        // the squad has to vanish just then.
        battle.RunUntil(() => glow.IsActive && animator.State().Name == state, 10);
        // From 8 units the gap grows to 33, and the warning has to go out within 2 seconds.
        battle.Squad.Transform.Position = here - new Vector3(0, 25, 0);
        battle.Run(2);
        Assert.False(glow.IsActive);
        battle.Squad.Transform.Position = here;
        battle.Run(0.4f);
        Assert.True(glow.IsActive);
        // The glow is back but nothing has been fired, so the old readiness was not kept. The shot
        // may come only after the new warning.
        Assert.Equal(0, Bullets);
        battle.RunUntil(static () => Bullets > 0, 2);
    }

    [Fact]
    public void A_cross_carries_its_nine_bullets_and_lets_them_go()
    {
        Put("CrossThrower", 12);
        _battle.RunUntil(() => Bullets > 0, 8);
        var cross = _battle.World.Scenes.FindFirst<CrossBullet>()!;
        Assert.Equal(9, cross.Child.ChildCount);
        // Copied while the cross still carries them, so they can be examined after it has gone.
        VlyBullet[] bullets = [.. cross.Bullets];
        var arm = bullets[^1].Transform;
        float length = Vector3.Distance(arm.Position, cross.Child.Position);
        _battle.Run(0.5f);
        // The cross may move and turn meanwhile, but the outer bullet must keep its distance from
        // the middle.
        Assert.Equal(length, Vector3.Distance(arm.Position, cross.Child.Position), 0.01f);
        _battle.RunUntil(() => !cross.Object.IsActive, 10);
        // Some may have hit the squad.
        Assert.Contains(bullets, bullet => bullet.Object.IsActive && !cross.Carries(bullet));
    }

    /// <summary>Fifty pictures of one whole sway, fewer than usual.</summary>
    [Fact]
    public void A_fan_sways_as_fast_on_every_display()
    {
        const int Ways = 5, Pictures = 50;
        // One sway lasts a third of a full circle in seconds, about 2.09, so each of the fifty
        // pictures takes about 0.042. After a whole sway the centre has to be back where it was.
        const float Sway = MathF.Tau / 3;
        var gun = new SceneObject("Gun", _battle.Level.Transform).Add<VlyWavingNwayShot>();
        gun.BulletPrefab = _battle.World.Content.Template("SwayTurretBullet");
        float before = Centre();
        for (int i = 0; i < Pictures; i++) _battle.World.Loop.Advance(Sway / Pictures);
        Assert.Equal(before, Centre(), 0.1f);

        float Centre()
        {
            // Five single shots make one fan, and the mean of their angles is its middle. The
            // bullets go back to the pool, so the next call does not average them in again.
            for (int i = 0; i < Ways; i++) gun.ShotSingle();
            var fan = _battle.World.Scenes.FindAll<VlyBullet>().Where(bullet => bullet.ParentShot == gun).ToList();
            float centre = fan.Average(static bullet => bullet.MAngle);
            fan.ForEach(PoolServices.DeSpawnBullet);
            return centre;
        }
    }

    /// <summary>Or it would reach whoever stands beside the muzzle.</summary>
    [Fact]
    public void A_flame_that_has_swollen_begins_small_again()
    {
        var ball = _battle.World.Content.Template("EliteFlamerBall")!;
        var flame = PoolServices.SpawnBullet(ball, new Vector3(0, 40, 0))!;
        // Taken before the flight, while the flame still has its first size.
        var size = flame.Transform.LocalScale;
        VlyUtil.ShotBullet(flame, 0, 0);
        _battle.Run(0.5f);
        PoolServices.DeSpawnBullet(flame);
        Assert.Equal(size, PoolServices.SpawnBullet(ball, new Vector3(0, 40, 0))!.Transform.LocalScale);
    }

    [Fact]
    public void A_flame_that_has_gone_out_burns_nobody()
    {
        var flame = _battle.World.Content.Make("ExpressFlame", _battle.Level.Transform)!;
        flame.Transform.Position = _battle.Squad.Transform.Position;
        float full = Health;
        flame.Get<FlameStream>()!.ShootBullet();
        _battle.RunUntil(() => Health < full, 2);
        flame.Get<FlameStream>()!.StopShoot();
        // The flame may still burn for a while after the order to stop, so the health to compare
        // is read only once the collider is off.
        _battle.RunUntil(() => !flame.Get<Collider>()!.Enabled, 5);
        float left = Health;
        _battle.Run(1);
        Assert.Equal(left, Health);
    }

    [Fact]
    public void A_cross_bursts_with_all_that_it_carries()
    {
        Put("CrossThrower", 12);
        _battle.RunUntil(() => Bullets > 0, 8);
        BulletServices.EndEnemyShots();
        // Counts the carried bullets too, so none may be left behind when the cross goes.
        Assert.Equal(0, Bullets);
        Assert.Null(_battle.World.Scenes.FindFirst<CrossBullet>());
    }

    [Fact]
    public void Barracks_send_out_four_riflemen_at_most()
    {
        Put("FieldBarracks", 10);
        // Read after the barracks are placed, so the four are only those sent out. Exactly four
        // are expected after 27 seconds, no fewer.
        int before = _battle.Level.TotalEnemy;
        _battle.Run(27);
        Assert.Equal(before + 4, _battle.Level.TotalEnemy);
    }

    /// <summary>
    /// An even row has no bullet in the middle and begins at half a step either side. An odd row
    /// begins in the middle and then alternates, 0, 1, -1. The order is compared as well as the
    /// values.
    /// </summary>
    [Theory]
    [InlineData(2, new[] { -0.5f, 0.5f })]
    [InlineData(3, new[] { 0f, 1, -1 })]
    [InlineData(4, new[] { -0.5f, 0.5f, -1.5f, 1.5f })]
    public void The_bullets_of_a_row_lie_evenly_around_its_middle(int columns, float[] places) =>
        Assert.Equal(places, Enumerable.Range(0, columns).Select(i => VlyUtil.GetWayAngle(i, columns, 0, 1)));

    /// <summary>One sweeps his gun over a lane, the other fires rows: both are hit after the first shots.</summary>
    [Theory]
    [InlineData("HeavyTrooper", false)]
    [InlineData("HeavyTrooper", true)]
    [InlineData("ScoutCopter", false)]
    [InlineData("ScoutCopter", true)]
    public void Nobody_fires_on_who_is_dead_or_stunned(string name, bool isStunned)
    {
        var unit = Put(name, 8);
        int fired = 0;
        // Guns that are inactive now are included, as they may be switched on later.
        foreach (var gun in unit.Object.GetAllBelow<VlyBaseShot>(withInactive: true)) gun.ShotFired.Add(() => fired++);
        _battle.RunUntil(() => fired > 0, 20);
        if (isStunned) unit.Stun();
        else unit.TakeDamage(new DamageInfo(1_000_000, 0, WMGunType.Neutral));
        // Reset after the blow, so only shots fired by a dead or stunned unit count.
        fired = 0;
        _battle.Run(1);
        Assert.Equal(0, fired);
    }

    /// <summary>Each of the three flies for 1.4 seconds.</summary>
    [Theory]
    [InlineData(false, 3)]
    [InlineData(true, 1)]
    public void An_order_to_stop_ends_a_salvo_of_shells(bool isStopped, int shells)
    {
        var salvo = Put("Overseer", 17).Object.GetBelow<BezierNBarrelShot>()!;
        _battle.Run(0.2f);
        salvo.Shoot();
        _battle.Run(0.1f);
        if (isStopped) salvo.StopShoot();
        // One second has passed since the order to shoot, less than a shell's flight, so every
        // shell launched is still in the air and can be counted.
        _battle.Run(0.9f);
        Assert.Equal(shells, _battle.World.Scenes.FindAll<TroopCanonBullet>().Count);
    }

    BaseEnemy Put(string template, float ahead)
    {
        var squad = _battle.Squad.Transform.Position;
        return _battle.Put(template, squad.X, squad.Y + ahead);
    }
}
