namespace Drellix.Game.Tests.Battle;

/// <summary>What one would else meet only in play is found when content is read.</summary>
public sealed class BadContentTests
{
    [Theory]
    [InlineData("Level_900", "<Scene name='Level_900' is='CampaignLevel'/>", "Level_900 cannot be won")]
    [InlineData("Unarmed", "<Template name='Unarmed' is='Rifleman'><MainBehaviourAction barrel='none'/></Template>", "MainBehaviourAction needs barrel")]
    [InlineData("Empty", "<Template name='Empty' is='CrossThrower'><ShapeShotStrategy bullet='RifleBullet'/></Template>", "is no shape of bullets")]
    [InlineData("Mute", "<Template name='Mute'><Animator motions='Drone'/> <WaitAnimationProgressAction stateName='x'/></Template>", "the motions \"Drone\"")]
    [InlineData("Stuck", """
        <Template name='Stuck'>
        <SameTimeAction><actions><WaitAction/> <SequenceAction><actions><WaitAction/></actions></SequenceAction></actions></SameTimeAction></Template>
        """, "SequenceAction never ends")]
    public void A_mistake_is_named_with_its_line(string name, string content, string mistake)
    {
        using var world = new World();
        var library = world.UseContent(BattleRun.ContentWith(content), new ClassRegistry(typeof(World).Assembly, typeof(DrellixGame).Assembly));
        library.Template(name);
        string text = string.Join("\n", world.Log.Lines.Select(line => line.Text).Where(line => line.Contains(mistake, StringComparison.Ordinal)));
        Assert.Contains("test.xml:", text);
    }
}
