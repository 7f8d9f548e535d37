/*
 * Feeds small pieces of faulty content to the reader and expects a log line that names the mistake
 * and its place. FaultsOf does the work for both tests: it joins the piece to the game's own
 * content under the name test.xml, asks for the template or scene by name, and hands back the log.
 * One test looks for a certain message in it, and the other demands that nothing was logged for
 * content that only looks odd.
 */
namespace Drellix.Game.Tests.Battle;

/// <summary>What one would else meet only in play is found when content is read.</summary>
public sealed class BadContentTests
{
    /// <summary>
    /// Each case holds the name to ask for, the content, and a part of the expected message. The
    /// name must be the one declared in the content, since it is what FaultsOf looks up.
    /// </summary>
    [Theory]
    [InlineData("Level_900", "<Scene name='Level_900' is='CampaignLevel'/>", "Level_900 cannot be won")]
    [InlineData("Level_901", """
        <Scene name='Level_901' is='CampaignLevel'>
        <Object is='LevelGate' at='10 60'/> <Object layer='Water' at='18 20'><BoxCollider size='4'/></Object> <Object is='Rifleman' at='17 20'/></Scene>
        """, "Rifleman of Level_901 begins in a wall or in the water at 17 20")]
    [InlineData("LevelTimed_90", """
        <Scene name='LevelTimed_90' is='TimedField' start='10 4' middle='10 20' field='40 60' grid='-10 -10' gridSize='40 60'>
        <Object layer='Obstacle' at='18 20'><BoxCollider size='4'/></Object> <Object is='Gunner' at='17 20'/></Scene>
        """, "Gunner of LevelTimed_90 begins in a wall")]
    [InlineData("Unarmed", "<Template name='Unarmed' is='Rifleman'><MainBehaviourAction barrel='none'/></Template>", "MainBehaviourAction needs barrel")]
    [InlineData("Empty", "<Template name='Empty' is='CrossThrower'><ShapeShotStrategy bullet='RifleBullet'/></Template>", "is no shape of bullets")]
    [InlineData("Mute", "<Template name='Mute'><Animator motions='Drone'/> <WaitAnimationProgressAction stateName='x'/></Template>", "the motions \"Drone\"")]
    [InlineData("Stuck", """
        <Template name='Stuck'>
        <SameTimeAction><actions><WaitAction/> <SequenceAction><actions><WaitAction/></actions></SequenceAction></actions></SameTimeAction></Template>
        """, "SequenceAction never ends")]
    [InlineData("Askew", "<Template name='Askew' is='Splitter'><Change what='#Brain' at='2 0'/></Template>", "pass up to 2.")]
    [InlineData("Gapped", "<Template name='Gapped' is='Watchtower'><Change what='#Brain'><VlyNwayLockOnShot wayNum='4'/></Change></Template>",
        "even number of ways")]
    [InlineData("Level_902", "<Scene name='Level_902' is='CampaignLevel'><Object is='StrikePlace' at='10 40'/> <Object is='Gunner' at='10 42'/></Scene>",
        "Gunner of Level_902 stands guard in a trap at 10 42")]
    public void A_mistake_is_named_with_its_line(string name, string content, string mistake)
    {
        // Only lines with the expected words are kept. If there are none the text is empty and the
        // next check fails, so one check covers both the message and its place.
        string text = string.Join("\n", FaultsOf(name, content).Where(line => line.Contains(mistake, StringComparison.Ordinal)));
        Assert.Contains("test.xml:", text);
    }

    /// <summary>To both sides of the squad, and from a muzzle close beside the line of the aim.</summary>
    [Theory]
    [InlineData("<Change what='#Brain'><VlyNwayLockOnShot wayNum='2' betweenAngle='60'/></Change>")]
    [InlineData("<Change what='#Brain' at='0.3 0'/>")]
    public void A_gun_may_fire_beside_its_target_on_purpose(string change) =>
        Assert.Empty(FaultsOf("Meant", $"<Template name='Meant' is='Watchtower'>{change}</Template>"));

    /// <summary>
    /// The whole log of a fresh world comes back, not only what concerns the named template. A
    /// fault logged for the game's own content would therefore also fail the test that expects an
    /// empty log.
    /// </summary>
    static string[] FaultsOf(string name, string content)
    {
        using var world = new World();
        var library = world.UseContent(BattleRun.ContentWith(content), new ClassRegistry(typeof(World).Assembly, typeof(DrellixGame).Assembly));
        // The result is dropped, as the call is made for what it logs. Names of scenes are asked
        // for in the same way as those of templates.
        library.Template(name);
        return [.. world.Log.Lines.Select(line => line.Text)];
    }
}
