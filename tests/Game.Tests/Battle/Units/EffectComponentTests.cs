/*
 * Plays effects and small test templates in a simulated battle and checks both what is seen
 * (turning, particles, trails, the room between soldiers) and what the looks must not touch, such
 * as damage times and the battle's random numbers. A test makes its objects with Make, Put or
 * SpawnEffect, lets time pass with Run or RunUntil, and then reads transforms, flags or counters.
 * Nothing moves between two calls of Run, so the order of the steps is part of each test. xUnit
 * creates the class anew for each case, so no case sees the _battle of another, and Dispose ends
 * it.
 */
using System.Xml.Linq;
using Drellix.Engine.Tests;
using Drellix.Game.Tests.Battle.Bosses;

namespace Drellix.Game.Tests.Battle.Units;

public sealed class EffectComponentTests : IDisposable
{
    /// <summary>
    /// The tests find these by name, so a renamed template breaks its test only when it runs.
    /// Several are pairs that differ in one point: Always and Never in activeRandom, 100 against 0,
    /// and SlowFire from CarpetFlame only in the times of its particles. What differs in the result
    /// then comes from that point.
    /// </summary>
    const string Templates = """
        <Template name="Sails"><Rotator speed="0 0 90"/></Template>
        <Template name="Faller"><SmokeTrailSpawner particleSystem="SmokeTrail" pivotToFollow="#this"/></Template>
        <Template name="Always"><Particles loop="true" rate="9"/> <ParticleRandomness activeRandom="100"/></Template>
        <Template name="Leaning"><LeaningRandom end="0 0 20" delay="0 0"/></Template>
        <Template name="Switched"><ActiveEventListener whenEnabled="#On.Add" whenDisabled="#Off.Add"/>
          <Object name="On"><Counter/></Object> <Object name="Off"><Counter/></Object></Template>
        <Template name="Lounger" is="FootSoldier" enemy="1" body="RiflemanBody"/>
        <Template name="BroadLounger" is="Lounger"><StandsApart broad="0.3"/></Template>
        <Template name="Pond"><WadingRipples/> <Object count="4"/></Template>
        <Template name="SlowFire" is="CarpetFlame"><Particles time="6" life="4"/></Template>
        <Template name="SlowFlame" is="ExpressFlame"><Change what="#Jet"><Particles life="2"/></Change></Template>
        <Template name="Never"><Particles loop="true" rate="9"/> <ParticleRandomness activeRandom="0"/></Template>
        """;

    readonly BattleRun _battle = new(content: BattleRun.ContentWith(Templates));

    public void Dispose() => _battle.Dispose();

    [Fact]
    public void Sails_get_up_speed_and_turn_round_without_a_jerk()
    {
        var sails = Make("Sails");
        // At full speed, 90 degrees a second, a tenth of a second turns the sails by 9 degrees. At
        // most 3 here shows that they start slowly, and at least 0.1 that they do start.
        Assert.InRange(TurnsIn(sails, 0.1f), 0.1f, 3);
        _battle.Run(1);
        Assert.InRange(TurnsIn(sails, 0.1f), 8.5f, 9.5f);
        sails.Get<Rotator>()!.ChangeClockWise();
        // Just after the change they still turn the old way at nearly full speed; a jerk would
        // show as a negative value at once. Two seconds later the same 9 degrees are expected with
        // the opposite sign.
        Assert.InRange(TurnsIn(sails, 0.1f), 7, 9);
        _battle.Run(2);
        Assert.InRange(TurnsIn(sails, 0.1f), -9.5f, -8.5f);
    }

    /// <summary>In a row those in the middle are pushed from both sides.</summary>
    [Fact]
    public void One_can_count_a_row_of_soldiers_who_stand_in_each_other()
    {
        // Six men 0.5 apart take up only 2.5 units, far less than they need to be seen 0.9 from
        // each other. Every second man stands 0.01 further back, so the row is not quite straight.
        var row = Enumerable.Range(0, 6).Select(i => _battle.Put("Lounger", 8 + i * 0.5f, 24 + i % 2 * 0.01f)).ToArray();
        _battle.Run(2);
        var seen = row.Select(static man => (man.Transform.Position + man.Object.GetBelow<Mesh>()!.Aside).Flat()).ToArray();
        // Compares all 15 pairs and not just neighbours, since a man pushed away from one could
        // land on the next but one.
        for (int i = 0; i < seen.Length; i++)
            for (int next = i + 1; next < seen.Length; next++) Assert.True(Vector2.Distance(seen[i], seen[next]) > 0.9f, $"{i} and {next} are one.");
    }

    [Fact]
    public void Who_stands_at_a_post_is_seen_beside_it()
    {
        var nest = _battle.Put("GunNest", 8, 24);
        var man = _battle.Put("Lounger", 9.8f, 24);
        _battle.Run(1);
        // The post has to stay where it is, so the man alone gives way: he was put at 9.8 and has
        // to be seen between 10.2 and 10.6.
        Assert.All(nest.Looks, static look => Assert.Equal(Vector3.Zero, look.Aside));
        Assert.InRange(man.Transform.Position.X + man.Looks[0].Aside.X, 10.2f, 10.6f);
    }

    /// <summary>A shield would hide one that is as narrow as the man behind it.</summary>
    [Fact]
    public void Ripples_lie_round_what_one_sees_of_a_soldier()
    {
        var ripples = Make("Pond").Transform.Children;
        // The two stand only 0.1 apart, so their looks are pushed away from their positions. A
        // ripple laid round the bare position would miss the 0.05 allowed below.
        BaseEnemy[] men = [_battle.Put("BroadLounger", 8, 21), _battle.Put("BroadLounger", 8.1f, 21)];
        _battle.Run(2);
        foreach (var man in men)
        {
            var seen = man.Transform.Position + man.Looks[0].Aside;
            Assert.Contains(ripples, ripple => Vector3.Distance(ripple.Position, seen) < 0.05f && ripple.LocalScale.X >= 0.8f);
        }
    }

    [Theory]
    [InlineData("Always", true)]
    [InlineData("Never", false)]
    public void An_effect_plays_as_often_as_its_chance_says(string template, bool isSeen)
    {
        var effect = Make(template);
        // Each Hide and Show is another chance to play or not. Ten rounds matter because one could
        // come out right by luck: at a chance of one half, all ten would do so only once in 1024
        // tries.
        for (int i = 0; i < 10; i++)
        {
            effect.Hide();
            effect.Show();
            Assert.Equal(isSeen, effect.Get<Particles>()!.IsPlaying);
        }
    }

    /// <summary>Whatever hides a part of itself at its end has to show it again.</summary>
    [Fact]
    public void An_effect_has_all_its_parts_each_time_that_it_is_seen()
    {
        // Takes the templates from the effect files themselves, so a new effect is tested without
        // a change here. Those with a params attribute are left out, and below also those without
        // an IOneShot or with an endless one, as they have no end to come back from.
        var templates = Directory.EnumerateFiles(Path.Combine(ContentFolder.Find(), "effects"), "*.xml")
            .SelectMany(static file => XDocument.Load(file).Root!.Elements("Template")).Where(static template => template.Attribute("params") is null);
        // ToArray fixes the effects and their order, which the comparison of the two lists relies
        // on.
        var effects = templates.Select(template => _battle.World.Content.Template((string)template.Attribute("name")!)!)
            .Where(static effect => effect.Get<IOneShot>() is { IsEndless: false }).ToArray();
        string[] parts = Show();
        // Ten seconds let the one-shots come to their end, so that the second Show can meet
        // effects that have already hidden a part of themselves.
        _battle.Run(10);
        Assert.Equal(parts, Show());

        // Spawns every effect and notes its name with the number of its visuals. GetAllBelow is
        // not asked for inactive ones here, so a part that stayed hidden lowers the number, and
        // the name in the text tells which effect has lost it.
        string[] Show() => [.. effects.Select(static effect =>
            $"{effect.Name}: {PoolServices.SpawnEffect(effect, default).Object.GetAllBelow<Visual>().Count}")];
    }

    /// <summary>Else a change of looks, or the chance in them, would decide a battle.</summary>
    [Fact]
    public void What_burns_hurts_for_as_long_whatever_it_looks_like()
    {
        string[] kinds = ["CarpetFlame", "SlowFire"];
        var fires = Array.ConvertAll(kinds, kind => PoolServices.SpawnEffect(_battle.World.Content.Template(kind)!, new Vector3(30, 0, 0)).Object);
        // The plain fire sets the time. As soon as it is gone the other must be gone too, although
        // its particles are set to other times.
        _battle.RunUntil(() => !fires[0].IsActive, 5);
        Assert.False(fires[1].IsActive);

        string[] throwers = ["ExpressFlame", "SlowFlame"];
        var flames = Array.ConvertAll(throwers, kind => Make(kind).Get<FlameStream>()!);
        // Both jets start and stop in the same step, so their colliders can be compared directly.
        // SlowFlame changes only the life of the particles in its jet, which must not keep the
        // collider on any longer.
        foreach (var flame in flames) flame.ShootBullet();
        _battle.Run(1);
        Assert.All(flames, static flame => Assert.True(flame.Get<Collider>()!.Enabled));
        foreach (var flame in flames) flame.StopShoot();
        _battle.RunUntil(() => !flames[0].Get<Collider>()!.Enabled, 1);
        Assert.False(flames[1].Get<Collider>()!.Enabled);
    }

    [Fact]
    public void A_pole_leans_over_and_comes_back()
    {
        var pole = Make("Leaning").Transform;
        _battle.Run(1);
        // The template leans to 20 degrees without delay: there after one second, back after the
        // second one. The last argument is the tolerance in degrees.
        Assert.Equal(20, pole.LocalEuler.Z, 0.5f);
        _battle.Run(1);
        Assert.Equal(0, pole.LocalEuler.Z, 0.5f);
    }

    /// <summary>So a place can be dressed anew without another battle in it.</summary>
    [Theory]
    [InlineData("<Object is='Leaning'/>")]
    [InlineData("<Object is='Always'/>")]
    [InlineData("<Object is='Goat'/>")]
    [InlineData("<Object is='Flock' way='0 0, 9 9'/>")]
    [InlineData("<Object is='FishPlace'/>")]
    public void What_dresses_a_place_up_leaves_the_chance_of_the_battle_alone(string decor)
    {
        // Needs a battle of its own, since the Decor template differs from case to case.
        using var battle = new BattleRun(content: BattleRun.ContentWith($"{Templates}<Template name='Decor'>{decor}</Template>"));
        var chance = new ScriptedRandom(7);
        // Set after the battle is built and before the decor is made: what building the level
        // draws does not count, but what the decor draws while it is made or while it runs does.
        // The one number must still be left at the end.
        battle.World.Random = chance;
        battle.World.Content.Make("Decor", battle.Level.Transform);
        battle.Run(3);
        Assert.Equal(1, chance.Left);
    }

    [Fact]
    public void A_thing_tells_each_time_that_it_goes_on_or_off()
    {
        var thing = Make("Switched");
        thing.Hide();
        thing.Show();
        // On counts twice, once for Make and once for Show, and Off once for Hide.
        Assert.Equal((2, 1), (Count("On"), Count("Off")));

        int Count(string name) => thing.Transform.Find(name)!.Object.Get<Counter>()!.Count;
    }

    [Fact]
    public void What_has_fallen_leaves_alone_the_trail_that_follows_another_by_now()
    {
        var (first, second) = (Spawner(), Spawner());
        first.Spawn();
        var trail = _battle.World.Scenes.FindFirst<TransformFollower>()!;
        // The trail must have gone to rest before the second spawner asks for one, or it would get
        // another object.
        _battle.RunUntil(() => !trail.Object.IsActive, 6);
        second.Spawn();
        // Shows that the second spawner really got the same object, without which the rest of the
        // test would prove nothing.
        Assert.True(trail.Object.IsActive);
        // The first spawner once owned this trail. Hiding it now must not release the trail, which
        // has to keep up with the second when that moves by 3.
        first.Object.Hide();
        second.Transform.Position += new Vector3(0, 3, 0);
        _battle.Run(0.1f);
        Assert.Equal(second.Transform.Position, trail.Transform.Position);
        second.Object.Hide();
        second.Transform.Position += new Vector3(0, 3, 0);
        _battle.Run(0.1f);
        // Now that its real leader is hidden the trail must no longer follow, so the two positions
        // have to differ.
        Assert.NotEqual(second.Transform.Position, trail.Transform.Position);
    }

    /// <summary>The picture shows them taller than wide.</summary>
    [Theory]
    [InlineData(0.1f, 0, 1.45f)]
    [InlineData(0, 0.1f, 1.9f)]
    public void Soldiers_who_touch_are_seen_with_room_between_them(float beside, float behind, float room)
    {
        var (first, second) = (_battle.Put("Lounger", 0, 8), _battle.Put("Lounger", beside, 8 + behind));
        _battle.Run(1);
        // Only the looks are moved apart; the positions that the battle works with stay within one
        // unit of each other.
        Assert.InRange(Vector3.Distance(first.Transform.Position, second.Transform.Position), 0, 1);
        Assert.Equal(room, Vector3.Distance(Seen(first), Seen(second)), 0.15f);
    }

    /// <summary>
    /// Where a unit is drawn: its position in the battle plus the shift of its mesh. The unit needs
    /// a Mesh below it.
    /// </summary>
    static Vector3 Seen(BaseEnemy unit) => unit.Transform.Position + unit.Object.GetBelow<Mesh>()!.Aside;

    /// <summary>
    /// Degrees turned within that time, with a sign for the direction. It runs the whole battle on,
    /// so each call also uses up time for the steps that follow.
    /// </summary>
    float TurnsIn(SceneObject sails, float seconds)
    {
        float before = sails.Transform.LocalEuler.Z;
        _battle.Run(seconds);
        return Angles.Difference(before, sails.Transform.LocalEuler.Z);
    }

    SmokeTrailSpawner Spawner() => Make("Faller").Get<SmokeTrailSpawner>()!;

    SceneObject Make(string template) => _battle.World.Content.Make(template, _battle.Level.Transform)!;
}
