/*
 * Tries single parts of boss fights, such as guns, raids, waves, turning and movement, on small
 * units and hazards written as templates in strings. These are loaded once, and each test case
 * gets a battle of its own with them. A script test calls Put, runs a moment, calls StartActions
 * and lets time pass; the Counter of the unit then tells how often the script called Add, and its
 * ActsControl whether it has ended. Hazards and shots are made directly or taken from the pool,
 * and are judged by the damage to the squad or by what is left in the scene.
 */
namespace Drellix.Game.Tests.Battle.Bosses;

/// <summary>The parts of which fights are made, each in the smallest thing that needs it.</summary>
public sealed class BossKitTests : IDisposable
{
    /// <summary>
    /// Each entry becomes a template based on Scripted whose MasterAction holds just the action
    /// written here. Actions with an event of their own name #root.Add, which raises the Counter of
    /// the unit; shots are counted through shotFired in Scripted. The tests hand these names to
    /// Put, and Row builds its two bosses from Repeated, so a renamed entry has to be renamed there
    /// too. Changed times or loops alter the counts that the tests expect.
    /// </summary>
    static readonly string _scripts = string.Concat(
        Script("Volleys", """
            <BossShooting rotateBody="#RotateBody" barrel="#Muzzle" noShot="3" delayBetween="0.2" restTime="0.6" endAfterShots="true" shotTurn="2"/>
            """),
        Script("Fixed", """
            <BossShootingWithoutRotate rotateBody="#RotateBody" barrel="#Muzzle" noShot="3" delayBetween="0.2" restTime="0.6"
              endAfterShots="true" shotTurn="4"/>
            """),
        Script("Times", """
            <BossTimesShooting rotateBody="#RotateBody" barrel="#Muzzle" delayBetween="0.3" timesShoot="5"/>
            """),
        Script("Anew", """
            <SequenceAction loopTimes="5">
              <actions><BossTimesShooting rotateBody="#RotateBody" barrel="#Muzzle" delayBetween="2" timesShoot="1"/></actions>
            </SequenceAction>
            """),
        Script("Following", """<RotateToLivePointAction rotateBody="#RotateBody" rotateSpeed="2" acceptableAngle="3"/>"""),
        Script("Facing", """<RotateFacingTargetAction rotateBody="#RotateBody" rotateSpeed="2"/>"""),
        Script("Launching", """
            <BossMissileShotAction bulletPrefab="SiegeMuleRocket" rotateRig="#RotateBody" verticleRotateRig="#Muzzle" missileSlots="#Muzzle"/>
            """),
        Script("Repeated", """
            <InvokeOverTimeAction totalTime="2" interval="0.7" event="#root.Add"/>
            """),
        Script("AtOnce", """
            <InvokeOverTimeWithCondition event="#root.Add" stopCondition="new EndAfterSecondCondition time=1.6"/>
            """),
        Script("Hurting", """
            <DOTOnPlayerWithCondition eventPerDamage="#root.Add" stopCondition="new EndAfterSecondCondition time=1.1"/>
            """),
        Script("Turning", """
            <TankMoveWithSound rotateBody="#RotateBody" movementStrategy="#Script" onStopRotate="#root.Add" stopCondition="new EndAfterSecondCondition time=3"/>
            """),
        Script("Sweeping", """
            <Boss50WavingLaser rotationTransform="#Muzzle" onEndEvent="#root.Add" stopCondition="new EndAfterSecondCondition time=1.5"/>
            """),
        Script("Twice", """
            <ConditionalSequenceAction loopTimes="2" runCondition="new CheckRunTimesCondition maxRunable=1">
              <actions>
                <BranchInvokeWithConditionAction condition="new CheckRunTimesCondition maxRunable=1" eventTrue="#root.Add"/>
                <WaitAction timeToWait="0.1"/>
                <BranchInvokeWithConditionAction condition="new CheckRunTimesCondition" eventFalse="#root.Add"/>
              </actions>
            </ConditionalSequenceAction>
            """),
        Script("Never", """
            <ConditionalSequenceAction runCondition="new CheckRunTimesCondition">
              <actions><BranchInvokeWithConditionAction condition="new CheckRunTimesCondition" eventFalse="#root.Add"/></actions>
            </ConditionalSequenceAction>
            """),
        Script("Routine", """
            <MilitaryHelicopterAction loopTimes="5">
              <actions>
                <Item max="0"><action><BranchInvokeWithConditionAction condition="new CheckRunTimesCondition" eventFalse="#root.Add"/></action></Item>
                <Item><action><WaitAction timeToWait="0.1"/></action></Item>
              </actions>
            </MilitaryHelicopterAction>
            """),
        Script("Interrupted", """
            <MilitaryHelicopterAction stopCondition="new EndAfterSecondCondition time=1">
              <actions><Item><action><InvokeOverTimeAction totalTime="9" interval="0.4" event="#root.Add"/></action></Item></actions>
            </MilitaryHelicopterAction>
            """));

    /// <summary>
    /// Lazy holds the loading back until a test needs it and does it once for the class. Dummy is a
    /// bare boss with a Counter, Scripted adds an object with a gun and an action list, and later
    /// units replace that list through Change. RotateBody has to stay the first child of Dummy,
    /// since a test reaches it as Children[0]. In Raid, spared scales the triangle in which no bomb
    /// falls: 0 shrinks it to a point, and 1 lets it cover the whole 6 by 6 field.
    /// </summary>
    static readonly Lazy<ContentIndex> _content = new(static () => BattleRun.ContentWith(_scripts + """
        <Template name="Dummy" layer="Enemy">
          <ActionInstaller/> <BaseBoss id="10000" isBoss="true"/> <EmptyAnimator/> <Body/> <CircleCollider radius="0.5"/> <Counter/>
          <Object name="RotateBody" turn="down"><Object name="Muzzle" at="0 0.7 1"/></Object>
          <Slot/>
        </Template>
        <Template name="Scripted" is="Dummy">
          <ActsControl loopingActions="#Script"/>
          <Object name="Script">
            <VlyLinearLockOnShot shotFired="#root.Add"/> <LinearNEnemyShoot bullet="RifleBullet"/> <GoUp/> <MasterAction loopTimes="1"/>
          </Object>
          <Slot/>
        </Template>

        <!-- Nine bombs on the squad, which stands eight units below. -->
        <Template name="Raid" is="Scripted" params="spared=0, endFirst=false">
          <Object name="Places" at="0 -8"><DropMissileAreaExtend width="6" height="6" row="3" col="3" exceptionArea="#Spared"/></Object>
          <Object name="Spared" at="0 -8" scale="{spared}">
            <TriangleException a="#A" b="#B" c="#C"/> <Object name="A" at="-20 -10"/> <Object name="B" at="20 -10"/> <Object name="C" at="0 20"/>
          </Object>
          <Change what="#Script">
            <MasterAction>
              <actions>
                <SingleAreaBombRaidAction missilePrefab="WaitingBomb" dropMissileArea="#Places" delayPerSpawn="0.05" delayAfterRaid="2" spawnFromHeight="5"
                  endFirst="{endFirst}"/>
              </actions>
            </MasterAction>
          </Change>
        </Template>
        <Template name="SparingRaid" is="Raid" spared="1"/> <Template name="LeavingRaid" is="Raid" endFirst="true"/>
        <!-- Two rows and a step between them. -->
        <Template name="LongRaid" is="Scripted">
          <Object name="Places" at="0 -8"><ZigzagBombRaidMarker distanceBetween="2" rowNodes="3" colNodes="1" loop="3"/></Object>
          <Change what="#Script">
            <MasterAction>
              <actions>
                <SingleAreaBombRaidActionAsync missilePrefab="WaitingBomb" dropMissileArea="#Places" sequenceExplode="true"
                  delayPerSpawn="0.5" delayAfterRaid="1.2" spawnFromHeight="5"/>
              </actions>
            </MasterAction>
          </Change>
        </Template>
        <Template name="WaitingBomb" layer="EnemyShot">
          <RemoteExplodeBomb enemyId="1" inclineDistance="2" bullet="#Body" targetPad="#Mark"/> <Object name="Body"/> <Object name="Mark"/>
        </Template>

        <Template name="Falling" is="Dummy"><HealChangeListener onTriggerEvent="Add"/></Template>
        <Template name="Rising" is="Dummy"><HealthGreaterChangeListener onTriggerEvent="Add"/></Template>
        <Template name="Asking" is="Dummy"><ConditionalHealthChangeListener condition="new CheckRunTimesCondition" onTriggerEvent="Add"/></Template>

        <Template name="Acid"><AcidZone/> <BoxCollider size="2" trigger="true"/></Template>
        <Template name="Pulse"><EmpZone/> <BoxCollider size="2" trigger="true"/></Template>
        <Template name="Touch"><DamagePlayerOnTrigger damage="5"/> <BoxCollider size="2" trigger="true"/></Template>
        <Template name="Wave">
          <EnemyImpactWave damage="5" durationFix="1" collider="#Ring" waveEffect="#this"/> <Particles/>
          <Object name="Ring"><ContactRelay/> <CircleCollider radius="0.4" trigger="true"/></Object>
        </Template>
        <Template name="Figure">
          <ShapeOnBarrelShoot bulletNum="1" accelerationSpeed="-9" minSpeed="2" defaultBullet="Dot"/> <PreSetupSpawnStyle/>
          <Object name="SpawnPos" at="-6 0"/> <Object name="SpawnPos" at="6 0"/>
        </Template>
        <Template name="Dot" layer="EnemyShot"><TargetStopBullet enemyId="1"/></Template>
        <Template name="BurstingShot"><Boss25SpawnBullet enemyId="1" subBullet="RifleBullet"/></Template>
        <Template name="SowingShot"><Boss20Phase3BigBullet enemyId="1" subBullet="RifleBullet"/></Template>
        <Template name="Beam"><PersistLaserWithCharge enemyID="1" laserParticle="#this" hitEffect="#Hit"/> <BoxCollider size="2" trigger="true"/> <Particles/>
          <Object name="Hit" active="false"/>
        </Template>
        <Template name="Blast"><ExplodeDamage/></Template>
        <Template name="TableBlast"><InjectExplodeDamage enemyId="10001"/></Template>

        <Template name="Wagon" is="Dummy">
          <ActsControl loopingActions="#Drive"/>
          <Object name="Drive">
            <GoUp/>
            <MasterAction>
              <actions>
                <BossMovementWithSteering movementStrategy="#Drive" rotateBody="#RotateBody" speed="0.1" rotationSpeed="5"
                  leftRay="#Left" rightRay="#Right" forwardRay="#Front" backwardRay="#Back"
                  leftTire="#TireL" rightTire="#TireR" leftDir="#Steers" rightDir="#Steers" forwardDir="#Steers"/>
              </actions>
            </MasterAction>
          </Object>
          <Change what="#RotateBody" turn="up">
            <Object name="Front" at="0 0 0.6"><SteeringRaycast rayNodes="#Front"/></Object>
            <Object name="Back" at="0 0 -0.6" turn="0 180 0"><SteeringRaycast rayNodes="#Back"/></Object>
            <Object name="Left" at="-0.6 0 0" turn="0 -90 0"><SteeringRaycast rayNodes="#Left"/></Object>
            <Object name="Right" at="0.6 0 0" turn="0 90 0"><SteeringRaycast rayNodes="#Right"/></Object>
            <Object name="TireL"/> <Object name="TireR"/> <Object name="Steers"/>
          </Change>
        </Template>
        <Template name="Frame"><RectanglePath min="-4 -6" max="4 6"/></Template>
        <Template name="PostFrame"><RectanglePath min="-4 -6" max="4 6" posts="#Post" room="3"/> <Object name="Post" at="3 2"/></Template>
        <Template name="Row">
          <SequenceBossStarter bosses="#One, #Two" delayStartTime="0.5"/>
          <Object name="One" is="Repeated"/> <Object name="Two" is="Repeated" active="false"/>
        </Template>
        <Template name="Downing" is="Scripted">
          <Change what="#Script">
            <MasterAction>
              <actions><ForceDroneDieAction drone="#Drone" explodeEffect="SmallExplosion"/> <InvokeEventAction event="#root.Add"/></actions>
            </MasterAction>
          </Change>
          <Object name="Drone" at="0 0 -3">
            <ActionInstaller/> <MiniDrone id="10004" acts="none" script="none"/> <EmptyAnimator/> <CircleCollider trigger="true"/>
          </Object>
        </Template>
        <Template name="Locking" is="Scripted">
          <Object name="Line"><TrackingLaser lineRenderer="#Line"/> <Stroke inWorld="true"/></Object> <Object name="Goal"/>
          <Change what="#Script">
            <MasterAction>
              <actions><EnemyChargingLockOn rotateBody="#RotateBody" barrel="#Muzzle" twoPointLinerender="#Line" gunTarget="#Goal"/></actions>
            </MasterAction>
          </Change>
        </Template>
        <Template name="GunWheel">
          <RotateGunShootStrategy gunRig="#Rig" defaultBarrel="#Rig" defaultBullet="RifleBullet">
            <gunslots><Item shooter="#Gun"/></gunslots>
          </RotateGunShootStrategy>
          <Object name="Rig"/> <Object name="Gun"><VlyLinearLockOnShot/></Object>
        </Template>
        <Template name="WayAhead"><SetPointPositionToPlayer point="#this" predict="#this"/> <PredictPlayerForward predictDistance="3"/></Template>
        """));

    /// <summary>
    /// xUnit creates the class anew for each case, so no battle is shared between cases, while the
    /// static content is.
    /// </summary>
    readonly BattleRun _battle = new(content: _content.Value);

    public BossKitTests() => _battle.HoldFire();

    /// <summary>
    /// Adds up over the whole battle and is not set back, so a test that expects several hits has
    /// to compare with an earlier reading.
    /// </summary>
    float Damage => _battle.Squad.Get<PlayerCombat>()!.TotalDamage;

    int BombsThere => _battle.World.Scenes.FindAll<RemoteExplodeBomb>().Count;

    public void Dispose() => _battle.Dispose();

    [Theory]
    [InlineData("Volleys", 6)]
    [InlineData("Fixed", 4)]
    [InlineData("Times", 5)]
    [InlineData("Anew", 5)]
    [InlineData("Repeated", 3)]
    [InlineData("AtOnce", 3)]
    [InlineData("Hurting", 4)]
    [InlineData("Turning", 1)]
    [InlineData("Sweeping", 1)]
    [InlineData("Twice", 4)]
    [InlineData("Never", 0)]
    [InlineData("Routine", 3)]
    [InlineData("Interrupted", 3)]
    public void A_script_does_what_it_says_and_ends(string template, int times)
    {
        // The counts follow from the templates. Volleys fires 3 shots in each of 2 turns, which
        // makes 6, while Fixed ends after 4, the value of its shotTurn. Repeated calls at 0, 0.7
        // and 1.4 seconds, as 2.1 is past its 2; Interrupted is stopped after 1 second and calls
        // at 0, 0.4 and 0.8. Routine takes its two items in turn, so five loops reach the counting
        // one three times. Twice adds 2 in each of 2 loops, for which its first condition has to
        // start afresh.
        var unit = Put(template, 8);
        _battle.Run(0.1f);
        unit.StartActions();
        _battle.Run(6);
        Assert.Equal(times, unit.Get<Counter>()!.Count);
        Assert.True(unit.Get<ActsControl>()!.IsEnded);
    }

    /// <summary>They would hit as one.</summary>
    [Fact]
    public void Shots_of_two_runs_do_not_leave_at_once()
    {
        var unit = Put("Anew", 8);
        _battle.Run(0.1f);
        unit.StartActions();
        // A second shot this early would mean that a new run of the action keeps no distance from
        // the shot of the run before.
        _battle.Run(0.7f);
        Assert.Equal(1, unit.Get<Counter>()!.Count);
    }

    [Theory]
    [InlineData("Following", -1)]
    [InlineData("Facing", 1)]
    public void A_part_turns_to_where_the_squad_is_or_was(string template, float side)
    {
        var unit = Put(template, 8);
        var place = unit.Transform.Position;
        _battle.Run(0.1f);
        // The squad first stands to the right and jumps to the left 0.3 seconds after the start,
        // both times level with the unit, so the part has to end up pointing straight to one side.
        // Following must face the new place, with X at -1, and Facing the place at the start, with
        // X at 1.
        _battle.Squad.Transform.Position = place + new Vector3(6, 0, 0);
        unit.StartActions();
        _battle.Run(0.3f);
        _battle.Squad.Transform.Position = place - new Vector3(6, 0, 0);
        _battle.Run(3);
        Assert.True(unit.Get<ActsControl>()!.IsEnded);
        Assert.Equal(side, unit.Transform.Children[0].Forward.X, 0.01f);
    }

    [Theory]
    [InlineData("Raid", true)]
    [InlineData("SparingRaid", false)]
    public void A_raid_sets_off_what_it_has_dropped(string template, bool isHurt)
    {
        var unit = Put(template, 8);
        _battle.Run(0.1f);
        unit.StartActions();
        _battle.Run(2);
        // Nine bombs at 0.05 seconds each have all been dropped by now, but the 2 seconds of
        // delayAfterRaid are not over, so nothing has burst. SparingRaid covers the field with its
        // triangle and must not drop a single bomb.
        Assert.Equal((isHurt ? 9 : 0, 0), (BombsThere, Damage));
        _battle.Run(2);
        Assert.Equal((0, isHurt), (BombsThere, Damage > 0));
        Assert.True(unit.Get<ActsControl>()!.IsEnded);
    }

    /// <summary>The blasts come faster than the bombs.</summary>
    [Fact]
    public void A_long_raid_leaves_no_bomb_behind()
    {
        var unit = Put("LongRaid", 8);
        _battle.Run(0.1f);
        unit.StartActions();
        _battle.Run(1.1f);
        // With 0.5 seconds between them, bombs dropped at 0, 0.5 and 1 make three after 1.1
        // seconds, and the 1.2 of delayAfterRaid have not passed yet.
        Assert.Equal(3, BombsThere);
        _battle.Run(3);
        Assert.Equal(0, BombsThere);
        Assert.True(unit.Get<ActsControl>()!.IsEnded);
    }

    [Fact]
    public void A_raid_that_is_cut_short_takes_its_bombs_away()
    {
        var unit = Put("Raid", 8);
        _battle.Run(0.1f);
        unit.StartActions();
        _battle.Run(1);
        // The bombs are out and wait for their blast. Stopping the script has to take them away
        // without setting them off, so both the count and the damage must be 0.
        unit.StopActions();
        _battle.Run(3);
        Assert.Equal((0, 0), (BombsThere, Damage));
    }

    /// <summary>All shots have ended while its blasts were still to come.</summary>
    [Fact]
    public void A_raid_leaves_the_bombs_of_the_next_one_alone()
    {
        var unit = Put("LeavingRaid", 8);
        _battle.Run(0.1f);
        unit.StartActions();
        _battle.Run(1);
        // The raid action has ended first, with its blasts still due. This call ends its bombs,
        // and the next line takes one from the pool, perhaps the very same object. A blast meant
        // for the old bomb must not set off the new one, so one is left after 3 seconds.
        BulletServices.EndEnemyShots();
        PoolServices.SpawnAtBulletPool(_battle.World.Content.Template("WaitingBomb")!, unit.Transform.Position - new Vector3(0, 0, 5));
        _battle.Run(3);
        Assert.Equal(1, BombsThere);
    }

    [Theory]
    [InlineData("Falling", new[] { 351f, 350, 900, 100 }, new[] { 0, 1, 1, 1 })]
    [InlineData("Rising", new[] { 1000f, 300, 350, 900 }, new[] { 0, 0, 1, 1 })]
    [InlineData("Asking", new[] { 350f, 100 }, new[] { 0, 0 })]
    public void A_change_of_health_counts_once(string template, float[] healths, int[] counts)
    {
        var unit = Put(template, 8);
        _battle.Run(0.1f);
        var counted = new List<int>();
        foreach (float health in healths)
        {
            // The signal is fired by hand, so the unit needs no real damage. The limit is 350 of
            // 1000: Falling counts at 350 but not at 351, and not again when the health goes up to
            // 900 and down to 100. Rising ignores the full health at the start and counts only
            // when 350 is reached from below. Asking does not count at all, because its condition
            // refuses.
            unit.FireSignal(new EnemyHealthChangeSignal { currentHealth = health, maxHealth = 1000 });
            counted.Add(unit.Get<Counter>()!.Count);
        }
        Assert.Equal(counts, counted);
    }

    [Fact]
    public void Nothing_hurts_an_immune_boss()
    {
        var boss = (BaseBoss)Put("Dummy", 8);
        var immunity = new BossImmuPower();
        boss.AddDefendPower(immunity);
        boss.TakeDamage(new DamageInfo(500, 0, WMGunType.Neutral));
        Assert.Equal(boss.MaxHealth, boss.Health);
        Assert.Equal("0", Assert.Single(_battle.World.Scenes.FindAll<UITextDamage>()).Object.GetBelow<Label>()!.Text);
        boss.RemoveDefendPower(immunity);
        boss.TakeDamage(new DamageInfo(500, 0, WMGunType.Neutral));
        Assert.True(boss.Health < boss.MaxHealth);
    }

    [Theory]
    [InlineData("Acid", 0, true)]
    [InlineData("Acid", 4, false)]
    [InlineData("Pulse", 0, true)]
    [InlineData("Touch", 0, true)]
    [InlineData("Touch", 4, false)]
    [InlineData("Wave", 3, true)]
    [InlineData("Wave", 7, false)]
    [InlineData("Blast", 1.9f, true)]
    [InlineData("Blast", 2.1f, false)]
    [InlineData("TableBlast", 1.7f, true)]
    [InlineData("TableBlast", 1.8f, false)]
    public void A_hazard_hurts_whom_it_reaches(string template, float distance, bool isHurt)
    {
        // Pairs of distances close in on the reach: Blast hurts at 1.9 and not at 2.1, TableBlast
        // at 1.7 and not at 1.8. Wave has to reach 3 but not 7, and the 1.5 seconds below leave it
        // more than its durationFix of 1.
        var place = _battle.Squad.Transform.Position + new Vector3(0, distance, 0);
        _battle.World.Content.Make(_battle.World.Content.Template(template)!, place, Quaternion.Identity, _battle.Level.Transform);
        _battle.Run(1.5f);
        Assert.Equal(isHurt, Damage > 0);
    }

    /// <summary>They come from a pool, so the second one has to split like the first.</summary>
    [Theory]
    [InlineData("BurstingShot", 4)]
    [InlineData("SowingShot", 3)]
    public void A_shot_splits_on_its_way(string template, int shots)
    {
        var place = _battle.Squad.Transform.Position + new Vector3(0, 3, 0);
        for (int i = 0; i < 2; i++)
        {
            PoolServices.SpawnBullet(_battle.World.Content.Template(template)!, place)!.Shot(null, default);
            _battle.Run(0.7f);
            Assert.Equal(shots, VlyBulletManager.Instance.Count);
            BulletServices.EndEnemyShots();
            _battle.Run(6);
        }
    }

    /// <summary>Who stands right at the muzzle ends their carrier before it has flown at all.</summary>
    [Fact]
    public void Shots_that_follow_another_one_fly_on_without_it()
    {
        var muzzle = _battle.Squad.Transform.Position + new Vector3(0, 6, 0);
        var carrier = PoolServices.SpawnBullet(_battle.World.Content.Template("AnvilCarrier")!, muzzle)!;
        VlyUtil.ShotBullet(carrier, 0, 180);
        PoolServices.DeSpawnBullet(carrier);
        _battle.Run(0.1f);
        var followers = _battle.World.Scenes.FindAll<MathGraphFollowBullet>();
        Assert.Equal(2, followers.Count);
        Assert.All(followers, shot => Assert.True(Vector3.Distance(shot.Transform.Position, muzzle) < 2));
    }

    [Fact]
    public void Shots_that_brake_still_reach_their_places_in_a_figure()
    {
        var figure = _battle.World.Content.Make("Figure", _battle.Level.Transform)!;
        figure.Transform.Position = new Vector3(10, 24, 0);
        figure.Get<ShapeOnBarrelShoot>()!.Shot();
        _battle.Run(1.55f);
        // The figure stands at X 10 with its places 6 to either side, so the dots must be at
        // exactly 4 and 16. They are sorted, because the order in which they are found does not
        // matter.
        Assert.Equal([4f, 16], _battle.World.Scenes.FindAll<TargetStopBullet>().Select(static dot => dot.Transform.Position.X).Order());
    }

    [Theory]
    [InlineData("DockNuke")]
    [InlineData("RookFuse")]
    public void What_is_about_to_burst_on_the_ground_goes_with_all_shots(string template)
    {
        var bomb = PoolServices.SpawnObject(_battle.World.Content.Template(template)!, _battle.Squad.Transform.Position).Object;
        _battle.Run(0.5f);
        // After half a second the bomb must report a danger, which shows that it is armed. It lies
        // right on the squad, so a blast after EndEnemyShots would show in Damage.
        Assert.NotNull(bomb.GetBelow<IDanger>()?.Danger);
        BulletServices.EndEnemyShots();
        _battle.Run(2);
        Assert.False(bomb.IsActive);
        Assert.Equal(0, Damage);
    }

    /// <summary>It comes from a pool, and its first run was cut short.</summary>
    [Fact]
    public void A_wave_that_begins_anew_reaches_as_far_as_ever()
    {
        var template = _battle.World.Content.Template("Wave")!;
        var squad = _battle.Squad.Transform.Position;
        // This wave is far from the squad and is stopped half way, before the next one is taken
        // from the pool. That one starts 4 units away, so if it kept anything of the run that was
        // cut short, it could fall short of the squad.
        PoolServices.SpawnObject(template, squad + new Vector3(0, 20, 0));
        _battle.Run(0.5f);
        BulletServices.EndEnemyShots();
        PoolServices.SpawnObject(template, squad + new Vector3(0, 4, 0));
        _battle.Run(1.5f);
        Assert.True(Damage > 0);
    }

    [Fact]
    public void A_beam_hurts_at_once_and_four_times_a_second_and_shows_where()
    {
        var beside = _battle.Squad.Transform.Position + Vector3.UnitY;
        var beam = _battle.World.Content.Make(_battle.World.Content.Template("Beam")!, beside, Quaternion.Identity, _battle.Level.Transform);
        var hit = beam.Transform.Find("Hit")!.Object;
        _battle.Run(0.1f);
        // The first hit has to come within 0.1 seconds and serves as the measure. After a full
        // second the sum must be four times as much, as with hits at 0, 0.25, 0.5 and 0.75.
        float once = Damage;
        Assert.True(once > 0);
        Assert.True(hit.IsActive);
        _battle.Run(0.9f);
        Assert.Equal(4 * once, Damage, 0.1f);
        beam.Transform.Position += Vector3.UnitY * 9;
        _battle.Run(0.1f);
        Assert.False(hit.IsActive);
    }

    [Fact]
    public void A_heavy_vehicle_backs_off_before_a_wall()
    {
        var wagon = Put("Wagon", 6);
        float start = wagon.Transform.Position.Y;
        var wall = new SceneObject("Wall", _battle.Level.Transform) { Layer = Layers.Obstacle };
        // The wall is 1 thick with its middle 7 ahead, so its near side is 6.5 from the start. The
        // wagon has to turn back after 2 to 4 units, well before that.
        wall.Transform.Position = wagon.Transform.Position + new Vector3(0, 7, 0);
        wall.Add<BoxCollider>().Size = new Vector2(12, 1);
        _battle.Run(0.1f);
        wagon.StartActions();
        float farthest = start;
        bool hasBackedOff = false;
        for (int i = 0; i < 60; i++)
        {
            _battle.Run(0.1f);
            farthest = MathF.Max(farthest, wagon.Transform.Position.Y);
            hasBackedOff |= wagon.Transform.Position.Y < farthest - 0.5f;
        }
        Assert.InRange(farthest, start + 2, start + 4);
        Assert.True(hasBackedOff, "It stands before the wall.");
    }

    [Theory]
    [InlineData(0, 0, 1, 0, 4, 0)]
    [InlineData(0, 0, 0, -1, 0, -6)]
    [InlineData(-4, 0, 0, 0, 4, 0)]
    [InlineData(2, 2, 3, 3, 4, 4)]
    public void A_line_leaves_the_frame(float x, float y, float overX, float overY, float exitX, float exitY)
    {
        var frame = _battle.World.Content.Make("Frame")!.Get<RectanglePath>()!;
        // The line starts at the first point and runs through the second until it meets the frame,
        // which reaches from (-4, -6) to (4, 6). From (2, 2) over (3, 3) it meets the right side
        // at (4, 4) before it gets to the top. A start on the left side must give the opposite
        // side and not the start itself.
        var exit = frame.GetIntersectionPoint(new Vector2(x, y), new Vector2(overX, overY));
        Assert.Equal(0, Vector2.Distance(exit.Flat(), new Vector2(exitX, exitY)), 0.01f);
    }

    [Theory]
    [InlineData(3, 2)]
    [InlineData(9, 2)]
    [InlineData(2, 1)]
    public void Nobody_stops_in_a_post(float x, float y)
    {
        var frame = _battle.World.Content.Make("PostFrame")!;
        var post = frame.Transform.Find("Post")!;
        // The post at (3, 2) keeps a circle of radius 3 free. By the frame alone (9, 2) would end
        // at (4, 2), only 1 from the post, so it has to move on and still stay inside. (3, 2) is
        // the post itself and gives no direction to leave by, yet must end on the circle too.
        var stop = frame.Get<RectanglePath>()!.Clamp(new Vector2(x, y));
        Assert.Equal(3, Vector2.Distance(stop, new Vector2(3, 2)), 0.01f);
        Assert.True(stop.X is >= -4 and <= 4 && stop.Y is >= -6 and <= 6);

        post.Object.Hide();
        Assert.Equal(new Vector2(MathF.Min(x, 4), y), frame.Get<RectanglePath>()!.Clamp(new Vector2(x, y)));
    }

    [Fact]
    public void Bosses_in_a_row_wake_one_after_the_other()
    {
        var row = _battle.World.Content.Make("Row", _battle.Level.Transform)!;
        var bosses = row.GetAllBelow<Counter>(withInactive: true);
        // The new state sets off the starter, which waits 0.5 seconds. The first boss then counts
        // at once and would count again 0.7 later, at 1.2 seconds, so after one second it stands
        // at exactly 1.
        _battle.Level.State = LevelState.StartedBossFight;
        _battle.Run(1);
        Assert.Equal([1, 0], bosses.Select(static boss => boss.Count));
        row.Get<SequenceBossStarter>()!.StartNextBoss();
        // The second boss must have acted after 0.3 seconds, so the start delay of 0.5 may not be
        // waited for again.
        _battle.Run(0.3f);
        Assert.Equal(1, bosses[1].Count);
        Assert.Contains(bosses[1].Get<BaseEnemy>()!, _battle.Level.AliveEnemies);
    }

    [Fact]
    public void A_script_goes_on_while_its_drone_falls()
    {
        var unit = Put("Downing", 8);
        _battle.Run(0.1f);
        unit.StartActions();
        _battle.Run(0.2f);
        var drone = unit.Object.GetAllBelow<MiniDrone>(withInactive: true).Single().Object;
        Assert.Equal((1, true), (unit.Get<Counter>()!.Count, drone.IsActive));
        _battle.Run(2);
        Assert.False(drone.IsActive);
    }

    /// <summary>A decoy stands for the squad as long as enemies take it for that.</summary>
    [Fact]
    public void A_point_lies_ahead_of_the_squad()
    {
        var point = _battle.World.Content.Make("WayAhead", _battle.Level.Transform)!.Get<SetPointPositionToPlayer>()!;
        PutDecoy(5, 20);
        _battle.Squad.Get<PlayerMovement>()!.Face(Vector2.UnitX);
        // The point takes its place from the decoy at (5, 20) and its direction from the squad,
        // which faces right: 3 units ahead gives (8, 20).
        point.AttachToPlayerPosition();
        Assert.Equal(0, Vector2.Distance(new Vector2(8, 20), point.Transform.Position.Flat()), 0.01f);
    }

    [Fact]
    public void A_line_turns_from_the_squad_to_its_decoy()
    {
        var unit = Put("Locking", 8);
        _battle.Run(0.1f);
        unit.StartActions();
        _battle.Run(0.5f);
        // The aiming began half a second earlier with the real squad as its target, and Goal still
        // has to be on the decoy when the script ends.
        PutDecoy(5, 20);
        _battle.RunUntil(() => unit.Get<ActsControl>()!.IsEnded, 4);
        var goal = unit.Transform.Children.Single(static child => child.Object.Name == "Goal");
        Assert.Equal(0, Vector2.Distance(new Vector2(5, 20), goal.Position.Flat()), 0.01f);
    }

    /// <summary>Enemies aim at the decoy, but what bursts there is far from the squad.</summary>
    [Theory]
    [InlineData("RookFuse")]
    [InlineData("PriestMine")]
    [InlineData("DockNuke")]
    [InlineData("Blast")]
    public void A_blast_hurts_the_squad_where_it_stands_and_not_beside_its_decoy(string template)
    {
        var beside = _battle.Squad.Transform.Position + new Vector3(0, 1.5f, 0);
        var decoy = beside + new Vector3(0, 20, 0);
        PutDecoy(decoy.X, decoy.Y);
        PoolServices.SpawnObject(_battle.World.Content.Template(template)!, decoy);
        _battle.Run(6);
        Assert.Equal(0, Damage);
        // The decoy is still in place, so this blast shows that the template does hurt and that it
        // goes by where the squad stands. Without it, the 0 above would prove nothing.
        PoolServices.SpawnObject(_battle.World.Content.Template(template)!, beside);
        _battle.Run(6);
        Assert.True(Damage > 0);
    }

    [Fact]
    public void What_looks_for_the_squad_finds_its_decoy()
    {
        const int Shock = 101;
        var squad = _battle.Squad.Transform.Position;
        PutDecoy(squad.X, squad.Y + 12);
        Put("ArcPylon", 7);
        var missile = PoolServices.SpawnBezierBullet(_battle.World.Content.Template("RainDiver")!, squad + new Vector3(0, 20, 0))!;
        // The missile gets its points at the squad, and the pylon stands nearer to it than the
        // decoy does. Both still have to go for the decoy, so neither damage nor the buff may show
        // up.
        missile.Shoot(0, [squad, squad + Vector3.UnitY]);
        _battle.Run(5);
        Assert.Equal((0, false), (Damage, _battle.Squad.HasBuff(Shock)));
        // Gives the role back to the squad, without the signal that PutDecoy fires. The pylon has
        // to reach the squad within 5 seconds, which shows that it only lacked the right target
        // before.
        _battle.World.Scenes.Active.Container.Resolve<PlayerTransform>().SetValue(_battle.Squad.Transform);
        _battle.RunUntil(() => _battle.Squad.HasBuff(Shock), 5);
    }

    [Fact]
    public void A_launcher_follows_the_squad_while_it_fires()
    {
        var unit = Put("Launching", 8);
        _battle.Run(0.1f);
        unit.StartActions();
        _battle.RunUntil(() => _battle.World.Scenes.FindFirst<BossMissileBulletPhase21>() is not null, 5);
        // The squad moves only once a rocket is out, so the rack has to go on turning during the
        // salvo and not just before it.
        _battle.Squad.Transform.Position += new Vector3(6, 0, 0);
        _battle.Run(1.5f);
        var rack = unit.RotateBody;
        Assert.Equal(0, Vectors.AngleBetween(rack.Forward.Flat(), (_battle.Squad.Transform.Position - rack.Position).Flat()), 1f);
    }

    /// <summary>Its ways and the gaps between them change places with each volley, also late in a fight.</summary>
    [Fact]
    public void A_wheel_of_guns_is_round_after_eight_volleys()
    {
        var wheel = _battle.World.Content.Make("GunWheel", _battle.Level.Transform)!;
        var guns = wheel.Get<RotateGunShootStrategy>()!;
        var rig = wheel.Transform.Children[0];
        guns.Init(rig, null);
        for (int volley = 1; volley <= 8; volley++)
        {
            guns.Shoot();
            _battle.Run(0.6f);
            // The turns add up over the volleys: after 1 to 7 of them the rig must stand away from
            // its first rotation, and after the 8th it must be back within 1.
            Assert.Equal(volley == 8, Rotations.Angle(rig.Rotation, Quaternion.Identity) < 1);
        }
    }

    /// <summary>A unit whose script has one action.</summary>
    static string Script(string name, string action) =>
        $"""<Template name="{name}" is="Scripted"><Change what="#Script"><MasterAction><actions>{action}</actions></MasterAction></Change></Template>""";

    /// <summary>Enemies take it for the squad.</summary>
    void PutDecoy(float x, float y)
    {
        var decoy = new SceneObject("Decoy", _battle.Level.Transform).Transform;
        decoy.Position = new Vector3(x, y, 0);
        // The value is changed before the signal goes out, so that a listener who then reads
        // PlayerTransform finds the decoy and not the squad.
        _battle.World.Scenes.Active.Container.Resolve<PlayerTransform>().SetValue(decoy);
        _battle.Signals.Fire(new PlayerTransChangeSignal());
    }

    BaseEnemy Put(string template, float ahead)
    {
        var squad = _battle.Squad.Transform.Position;
        return _battle.Put(template, squad.X, squad.Y + ahead);
    }
}
