/*
 * Runs whole boss fights, field by field, and checks that the scene is as quiet afterwards as it
 * was before. Each long test notes the looping sounds of the place first, and the main one also
 * the dangers, then fights and subtracts these from what is left at the end. Loops and Dangers
 * take the stock; Hit deals the blows. A last test checks the shared sound of two beams without a
 * fight.
 */
using System.Xml.Linq;
using static Drellix.Game.Tests.Battle.Bosses.BossFightTests;

namespace Drellix.Game.Tests.Battle.Bosses;

/// <summary>What holds for every fight, each from its gate to its end.</summary>
public sealed class FightTests
{
    const int MostShots = 250;
    const string ZoneIcon = "fx/zone";

    /// <summary>Share of the health that each blow costs, seconds from one to the next.</summary>
    const float Blow = 0.1f, Between = 1.3f;

    /// <summary>They come from outside.</summary>
    static readonly string[] _trains = ["IronCaravanField", "NightExpressField"];

    /// <summary>
    /// Read from the content itself, so a scene added to fields.xml as a BossField is tested
    /// without a change here.
    /// </summary>
    public static TheoryData<string> Fields
    {
        get
        {
            string file = Path.Combine(ContentFolder.Find(), "dev", "bosses", "fields.xml");
            return [.. XDocument.Load(file).Root!.Elements("Scene").Where(static scene => (string?)scene.Attribute("is") == "BossField")
                .Select(static scene => (string)scene.Attribute("name")!)];
        }
    }

    /// <summary>
    /// Nobody in the arena counts before the fight, and neither shots nor marks, beams, fires or sounds outlive their boss, whatever it was doing.
    /// </summary>
    [Theory]
    [MemberData(nameof(Fields))]
    public void A_boss_takes_all_with_it(string field)
    {
        using var battle = new BattleRun(null, field);
        Assert.Equal(0, battle.Level.TotalEnemy);
        // Copied into an array because Loops is lazy: kept as a query, it would be asked again at
        // the end and hide the very sounds it should reveal.
        string[] ofThePlace = [.. Loops(battle)];
        var complaints = new List<string>();
        battle.World.Log.Written += line =>
        {
            if (line.Level != LogLevel.Info) complaints.Add(line.Text);
        };
        battle.HoldFire();
        battle.Protect();
        battle.DriveIntoFight();
        // Taken after the gate and before the fight has run on, so dangers that belong to the
        // field are not blamed on the boss.
        var quiet = Dangers(battle).ToHashSet();
        battle.Run(4);
        // Ninety blows, 1.3 seconds apart, give a fight about 117 seconds at most; one still going
        // by then fails the check for victory.
        for (int blow = 0; blow < 90 && !battle.Level.IsOver; blow++)
        {
            // With no boss among the living, the blow goes to the first enemy. The list must not
            // be empty while the level goes on, or the index throws.
            Hit(battle.Level.AliveEnemies.Find(static enemy => enemy.IsBoss) ?? battle.Level.AliveEnemies[0], battle);
            for (float time = 0; time < Between; time += 0.1f)
            {
                battle.Run(0.1f);
                Assert.InRange(VlyBulletManager.Instance.Count, 0, MostShots);
                if (!_trains.Contains(field)) AssertInArena(battle);
            }
        }
        Assert.Equal(LevelState.Victory, battle.Level.State);
        battle.Run(1);
        // Compares the components but reports their paths, so a failure names what was left
        // behind.
        Assert.Empty(Dangers(battle).Except(quiet).Select(static danger => danger.Object.Path));
        Assert.Empty(Loops(battle).Except(ofThePlace));
        Assert.Empty(complaints);
    }

    /// <summary>A beam or a chain sounds on and on. Whoever has lost stands in silence until the result is shown.</summary>
    [Theory]
    [InlineData("DockmasterField", 0.25f)]
    [InlineData("LongarmField", 1)]
    [InlineData("HarpoonerField", 1)]
    [InlineData("ScriberField", 0.45f)]
    public void What_goes_on_by_itself_ends_with_the_squad(string field, float health)
    {
        using var battle = new BattleRun(null, field);
        string[] ofThePlace = [.. Loops(battle)];
        battle.HoldFire();
        battle.Protect();
        battle.DriveIntoFight();
        battle.Run(2);
        HurtTo(battle, battle.Level.AliveEnemies.Find(static enemy => enemy.IsBoss)!, health);
        // Loops is asked afresh on every check, while ofThePlace stays as it was before the fight.
        // The defeat below thus comes while a sound of the boss is playing.
        battle.RunUntil(() => Loops(battle).Except(ofThePlace).Any(), 40);
        battle.Level.State = LevelState.Defeat;
        battle.Run(1);
        Assert.Empty(Loops(battle).Except(ofThePlace));
    }

    [Fact]
    public void Two_beams_are_heard_until_the_second_has_gone()
    {
        using var battle = new BattleRun();
        var beams = Enumerable.Range(0, 2).Select(_ => battle.World.Content.Make("DockBeam", battle.Level.Transform)!).ToArray();
        foreach (var beam in beams) beam.Show();
        battle.Run(0.1f);
        // One beam is hidden and the other destroyed, so both ways of ending have to let go of the
        // common sound.
        beams[0].Hide();
        battle.Run(0.1f);
        Assert.Contains("boss_beam", Loops(battle));
        beams[1].Destroy();
        battle.Run(0.1f);
        Assert.DoesNotContain("boss_beam", Loops(battle));
    }

    /// <summary>Sounds that somebody must end.</summary>
    static IEnumerable<string> Loops(BattleRun battle) => battle.World.Content.All<Sound>()
        .Where(sound => sound.Loops && battle.World.Audio.IsPlaying(sound.Name)).Select(static sound => sound.Name);

    /// <summary>Where others take the harm on themselves, they go first.</summary>
    static void Hit(BaseEnemy victim, BattleRun battle)
    {
        float before = victim.Health;
        victim.TakeDamageByHealthPercent(Blow * 100, KilledBy.PlayerShot, WMGunType.Neutral);
        // A blow is a tenth of full health and counts as taken if more than half of it arrives:
        // with 1000 health, more than 50 of 100. A victim that falls has taken it too, however
        // little it had left. Otherwise the others are killed, so that a later blow can get
        // through.
        if (before - victim.Health > victim.MaxHealth * Blow / 2 || victim.IsDestroyed()) return;
        // The array keeps the loop apart from AliveEnemies, which may change as enemies are
        // killed.
        foreach (var other in battle.Level.AliveEnemies.Where(other => other != victim).ToArray()) Kill(other);
    }

    static void AssertInArena(BattleRun battle)
    {
        var middle = battle.World.Scenes.FindFirst<BossLevelManager>()!.Transform.Position.Flat();
        foreach (var boss in battle.Level.AliveEnemies.Where(static enemy => enemy.IsBoss))
        {
            // Measured from the middle of the arena, so the limits hold wherever the field places
            // it: 10 to either side, 13 below and 15 above.
            var place = boss.Transform.Position.Flat() - middle;
            Assert.InRange(place.X, -10, 10);
            Assert.InRange(place.Y, -13, 15);
        }
    }

    /// <summary>
    /// Gathers enemy shots whose collider is on, hazards with a present Danger, and sprites that
    /// show the zone icon. The result is filled at once, unlike that of Loops, and so keeps the
    /// state at the time of the call.
    /// </summary>
    static IEnumerable<Component> Dangers(BattleRun battle)
    {
        var shots = battle.World.Scenes.FindAll<Collider>().Where(static collider => collider.IsOn && collider.Object.Layer == Layers.EnemyShot);
        var hazards = battle.World.Scenes.FindAll<IDanger>().Where(static danger => danger.Danger is not null).Cast<Component>();
        var marks = battle.World.Scenes.FindAll<Sprite>().Where(static sprite => sprite.Icon == ZoneIcon);
        return [.. shots, .. hazards, .. marks];
    }
}
