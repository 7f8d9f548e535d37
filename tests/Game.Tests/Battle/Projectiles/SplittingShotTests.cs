/*
 * Checks bullets that break up into parts: where the parts go, when they come, and what becomes of
 * them when their carrier hits something, ends or is shot again. Field builds a battle from the
 * test's own Shot template, Shoot spawns and fires that Shot from a fixed spot, and Parts lists
 * what is flying afterwards. Shoot runs no battle time, so a count read straight after it shows
 * what the shot did at once. Two tests shoot twice in one battle to see that nothing is carried
 * over from the first flight.
 */
using Drellix.Game.Tests.Battle.Bosses;

namespace Drellix.Game.Tests.Battle.Projectiles;

public sealed class SplittingShotTests
{
    const string Part = """<Template name="Part" is="ShotPart" enemy="29"/>""";

    static readonly Vector3 _start = new(3, 30, 0);

    /// <summary>
    /// Part goes in with the templates of each test, since their part="Part" refers to it by name.
    /// </summary>
    static BattleRun Field(string shot) => new(content: BattleRun.ContentWith(Part + shot));

    static VlyBullet Shoot(BattleRun battle, float angle = 0)
    {
        var bullet = PoolServices.SpawnBullet(battle.World.Content.Template("Shot")!, _start)!;
        VlyUtil.ShotBullet(bullet, 1, angle);
        return bullet;
    }

    /// <summary>
    /// Leaves out parts that are no longer active, so one that has ended does not count as flying.
    /// </summary>
    static List<NormalSpawnedBullet> Parts(BattleRun battle) => [.. battle.World.Scenes.FindAll<NormalSpawnedBullet>().Where(static part => part.IsActive)];

    /// <summary>Offsets have y along the way of the parent, x to its right.</summary>
    [Theory]
    [InlineData("""<SpreadSpawnStyle spawnAmount="3"/>""", "330 0.5 0.87, 0 0 1, 30 -0.5 0.87")]
    [InlineData("""<MultipleSpawnStyle spawnAmount="4"/>""", "0 0 0, 90 0 0, 180 0 0, 270 0 0")]
    [InlineData("""<SplitOneSideSpawnStyle spawnAmount="4" angleBetweenSpawnedBullet="25"/>""", "103 0 0, 128 0 0, 153 0 0, 178 0 0")]
    [InlineData("""<SplitTwoSideSpawnStyle bulletEachSide="2"/>""", "60 0 0, 300 0 0, 120 0 0, 240 0 0")]
    [InlineData("""<LineSpawnStyle spawnAmount="2" distanceToMiddle="2" angleRotate="-30"/>""", "330 -0.5 2, 330 0.5 2")]
    [InlineData("""<LineFoldSpawnStyle spawnAmount="2"/>""", "0 -0.5 0, 0 0.5 0, 0 0.5 0, 0 -0.5 0")]
    public void A_style_places_its_parts(string style, string places)
    {
        using var battle = Field($"""<Template name="Shot" is="SplittingShot" enemy="29" part="Part">{style}</Template>""");
        // Asks the style directly, without a flight. Each place reads as angle, x, y, and angles
        // grow to the left: the spread of three steps by 30 degrees at distance 1, so 330 lies at
        // x 0.5 (sine of 30) and y 0.87 (cosine of 30), and 30 lies at x -0.5.
        var infos = battle.World.Content.Make("Shot")!.Get<ASpawnedStyle>()!.GetInfoToSpawn(0)!;
        string found = string.Join(", ", infos.Select(static info =>
            FormattableString.Invariant($"{Angles.To360(info.offsetAngle):0.##} {Tidy(info.localOffsetPos.X):0.##} {Tidy(info.localOffsetPos.Y):0.##}")));
        Assert.Equal(places, found);

        // A tiny remainder of a sine or cosine below zero would be printed as "-0" and spoil the
        // comparison of the texts.
        static float Tidy(float value) => MathF.Abs(value) < 0.001f ? 0 : value;
    }

    /// <summary>
    /// Each spawn gives two parts. OverLifeTime has had time for its three spawns, 0.2 seconds
    /// apart, by 0.95 seconds, which makes 6. The two rows for OnLifeTimeEnd close in on the end of
    /// the flight: no parts at 2.6 seconds, two at 2.8.
    /// </summary>
    [Theory]
    [InlineData("OnEnable", 0.05f, 2)]
    [InlineData("OverLifeTime", 0.95f, 6)]
    [InlineData("OnCustomLifeTime", 1.5f, 2)]
    [InlineData("OnLifeTimeEnd", 2.6f, 0)]
    [InlineData("OnLifeTimeEnd", 2.8f, 2)]
    public void A_shot_splits_at_its_moments(string moment, float seconds, int parts)
    {
        using var battle = Field($"""
            <Template name="Shot" is="SplittingShot" enemy="29" part="Part">
              <EnemySpawnableBullet spawnWhen="{moment}" intervalSpawn="0.2" maxSpawn="3" customLifeTimeSpawn="0.5"/> <TurnOutSpawnStyle/>
            </Template>
            """);
        Shoot(battle);
        battle.Run(seconds);
        Assert.Equal(parts, Parts(battle).Count);
    }

    [Theory]
    [InlineData("EnemySpawnableBullet", false, 0)]
    [InlineData("Boss45A3SpawnableBullet", false, 1)]
    [InlineData("Boss45A5StandBullet", true, 0)]
    public void A_touch_ends_a_shot_or_leaves_it(string kind, bool stays, int splits)
    {
        // The spawn by time is due at 0.5 seconds but the test looks after 0.1, so a count of 1
        // can come from the touch alone. The Counter stands in for the spawn event, which calls
        // its Add.
        using var battle = Field($"""
            <Template name="Shot" is="SplittingShot" enemy="29" part="Part">
              <{kind} spawnWhen="OnCustomLifeTime" customLifeTimeSpawn="0.5" onSpawnEvent="Add"/> <TurnOutSpawnStyle/> <Counter/>
            </Template>
            """);
        var shot = PoolServices.SpawnBullet(battle.World.Content.Template("Shot")!, battle.Squad.Transform.Position)!;
        VlyUtil.ShotBullet(shot, 1, 0);
        battle.Run(0.1f);
        var squad = battle.Squad.Get<PlayerCombat>()!;
        Assert.True(squad.Health < squad.GetMaxHeath());
        Assert.Equal((stays, splits), (shot.IsActive, shot.Get<Counter>()!.Count));
    }

    /// <summary>A show that still runs keeps the places of its own parts, whatever the style answers meanwhile.</summary>
    [Fact]
    public void Parts_of_two_shows_at_once_fly_their_own_ways()
    {
        // Spawns come 0.2 seconds apart while the transition takes 0.5, so the second show begins
        // before the first is over. The style answers left, then right. Had the first show asked
        // again at its end, it would have got the answer meant for the second, and both pairs
        // would not come out as 90 and 270.
        using var battle = Field("""
            <Template name="Shot" is="SplittingShot" enemy="29" part="Part">
              <EnemySpawnableBullet spawnWhen="OverLifeTime" intervalSpawn="0.2" maxSpawn="2"/>
              <JumpOutTransition pivotStart="#this" transitionTime="0.5"/>
              <RecursiveSequenceSpawnStyle as="Turns" spawnedStyles="#Left, #Right"/> <EnemySpawnableBullet spawnedStyle="#Turns"/>
              <Object name="Left"><TurnOutSpawnStyle spawnOnRight="false"/></Object> <Object name="Right"><TurnOutSpawnStyle spawnOnLeft="false"/></Object>
            </Template>
            """);
        Shoot(battle);
        battle.Run(1);
        // Sorted, because the order in which the scene search finds the parts does not matter
        // here.
        Assert.Equal([90f, 270f], Parts(battle).Select(static part => Angles.To360(part.MAngle)).Order());
    }

    /// <summary>It takes back what it holds, but not what flies for somebody else by now.</summary>
    [Fact]
    public void A_ring_ends_with_its_carrier()
    {
        // The transition lasts 5 seconds, so after 0.1 both parts are still held by the ring when
        // the carrier ends.
        using var battle = Field("""
            <Template name="Shot" is="SplittingShot" enemy="29" part="Part">
              <EnemySpawnableBullet spawnWhen="OnEnable"/> <MultipleSpawnStyle spawnAmount="2"/>
              <CirclePreshotTransition rotator="#Ring" transitionTime="5"/> <Object name="Ring"/>
            </Template>
            """);
        var carrier = Shoot(battle);
        battle.Run(0.1f);
        // One held part is sent back and a Part is spawned at once, so the pool can hand out the
        // very bullet that the ring had held. Ending the carrier must take the remaining part and
        // leave this one flying.
        PoolServices.DeSpawnBullet(Parts(battle)[0]);
        var other = PoolServices.SpawnBullet(battle.World.Content.Template("Part")!, _start)!;
        VlyUtil.ShotBullet(other, 1, 0);
        PoolServices.DeSpawnBullet(carrier);
        Assert.Equal([other], Parts(battle));
    }

    [Theory]
    [InlineData("SetParentRotateOverLifeTimeTransition refBullet='#this'")]
    [InlineData("Boss60TowerA2PreShotTransition")]
    public void A_ring_turns_alike_in_each_flight(string transition)
    {
        using var battle = Field($"""
            <Template name="Shot" is="SplittingShot" enemy="29" part="Part">
              <EnemySpawnableBullet spawnWhen="OnEnable"/> <SingleSpawnStyle spawnAmount="2"/>
              <{transition} parent="#Ring" posToFollow="#Ring, #Ring"/> <Object name="Ring"/>
            </Template>
            """);
        // The arguments are evaluated in order, so the first flight is over before the second
        // starts in the same battle. A ring that kept its turn from the first flight would be
        // ahead by what it turns in half a second, hence the narrow tolerance in degrees.
        Assert.Equal(Fly(), Fly(), tolerance: 4f);

        float Fly()
        {
            var shot = Shoot(battle);
            battle.Run(0.5f);
            // The parts hang below the ring while they ride, so the parent of one of them shows
            // how far the ring has turned.
            float turn = Angles.FromUp(Parts(battle)[0].Transform.Parent!.Up.Flat());
            // Needed before the next flight: otherwise the parts of this one would still be listed
            // and the first entry could belong to the old ring.
            PoolServices.DeSpawnBullet(shot);
            return turn;
        }
    }

    [Theory]
    [InlineData("NormalSpawnedBullet")]
    [InlineData("StandBullet")]
    public void Parts_that_come_one_after_the_other_have_ways_of_their_own(string kind)
    {
        using var battle = Field($"""
            <Template name="Row">
              <Boss65P2A7SpawnableBullet enemyId="29" targetPad="#this" toSpawnBullet="Piece"/> <SpreadSpawnStyle spawnAmount="3"/>
            </Template>
            <Template name="Piece" layer="EnemyShot"><{kind} enemyId="29"/></Template>
            """);
        ((EnemySpawnableBullet)PoolServices.SpawnBullet(battle.World.Content.Template("Row")!, _start)!).SpawnBullet();
        // Long enough for the three pieces, which come one by one. If they shared one set of
        // flight values, the last angle would show up three times.
        battle.Run(1.2f);
        // Searches by EnemySpawnedBullet, since the same query has to find both kinds of piece.
        var parts = battle.World.Scenes.FindAll<EnemySpawnedBullet>().Where(static part => part.IsActive);
        // The spread of three gives 330, 0 and 30 degrees. Rounding takes off float remainders,
        // and sorting makes the order of arrival irrelevant.
        Assert.Equal([0f, 30, 330], parts.Select(static part => MathF.Round(Angles.To360(part.MAngle))).Order());
    }

    /// <summary>Else they would hang on it when it flies anew.</summary>
    [Fact]
    public void Parts_that_still_ride_end_with_their_bullet()
    {
        using var battle = Field("""
            <Template name="Shot" is="SplittingShot" enemy="29" part="Part">
              <EnemySpawnableBullet spawnWhen="OnEnable"/> <SingleSpawnStyle spawnAmount="2"/>
              <SetParentRotateOverLifeTimeTransition refBullet="#this" parent="#Ring" posToFollow="#Ring, #Ring"/> <Object name="Ring"/>
            </Template>
            """);
        // The first shot is sent back while its two parts still ride on the ring. Were they left
        // there, the second shot would bring the count to 4.
        PoolServices.DeSpawnBullet(Shoot(battle));
        Shoot(battle);
        Assert.Equal(2, Parts(battle).Count);
    }

    [Fact]
    public void A_part_can_split_again()
    {
        using var battle = Field("""
            <Template name="Shot" is="SplittingShot" enemy="29" part="Child"><EnemySpawnableBullet spawnWhen="OnEnable"/> <TurnOutSpawnStyle/></Template>
            <Template name="Child" is="SplittingShot" enemy="29" part="Part">
              <RecursiveSpawnableBullet spawnWhen="OnEnable"/> <MultipleSpawnStyle spawnAmount="3"/>
            </Template>
            """);
        Shoot(battle);
        // Two children with three parts each make 6. No battle time runs in between, so both
        // levels have to split while the shot is being spawned and fired.
        Assert.Equal(6, Parts(battle).Count);
    }

    /// <summary>What is no longer seen hurts nobody.</summary>
    [Fact]
    public void A_part_that_hits_on_its_way_is_used_up()
    {
        using var battle = Field("""
            <Template name="Shot" layer="EnemyShot">
              <SpawnedTransitionStandBullet enemyId="29" bullet="#Look"/> <CircleCollider radius="0.3" trigger="true"/> <Object name="Look"/>
            </Template>
            """);
        // Spawned on the squad and not fired, so the touch happens where it stands.
        var post = PoolServices.SpawnBullet(battle.World.Content.Template("Shot")!, battle.Squad.Transform.Position)!;
        battle.Run(0.1f);
        var squad = battle.Squad.Get<PlayerCombat>()!;
        Assert.True(squad.Health < squad.GetMaxHeath());
        // The whole object has to be inactive, not just its Look, or the collider could go on
        // hurting the squad.
        Assert.False(post.Object.IsActive);
    }
}
