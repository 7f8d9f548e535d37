namespace Drellix.Game.Tests.Battle.Units;

public sealed class AmbushTests
{
    /// <summary>He waits at the left edge of the road, the squad drives along the right one.</summary>
    [Fact]
    public void Nobody_slips_past_an_ambush_on_the_other_side_of_the_road()
    {
        using var battle = new BattleRun(content: BattleRun.ContentWith("<Template name='Raid' is='Ambush' unit='Raider' near='9' way='0 0, 3 0, 5 -4'/>"));
        var ambush = battle.World.Content.Make("Raid", battle.Level.Transform)!;
        ambush.Transform.Position = battle.Squad.Transform.Position + new Vector3(-20, 13, 0);
        battle.Run(0.2f);
        var raider = ambush.GetBelow<BaseEnemy>()!.Transform;
        float before = raider.Position.X;
        battle.Drive(Key.W, 1.5f);
        Assert.InRange(raider.Position.X, before + 1, before + 10);
    }
}
