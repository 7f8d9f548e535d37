namespace Drellix.Game.Tests.Battle.Strategies;

public sealed class MovingTests
{
    [Fact]
    public void A_raider_circles_the_squad_at_a_distance()
    {
        using var battle = new BattleRun();
        var raider = battle.Put("Raider", 10, 14);
        battle.Run(2);
        float nearest = float.MaxValue;
        var before = raider.Transform.Position;
        float way = 0;
        for (int i = 0; i < 40 && !raider.IsDestroyed(); i++)
        {
            battle.Run(0.1f);
            way += Vector3.Distance(before, raider.Transform.Position);
            before = raider.Transform.Position;
            nearest = MathF.Min(nearest, Vector3.Distance(before, battle.Squad.Transform.Position));
        }
        Assert.True(way > 3, $"It went {way}.");
        Assert.True(nearest > 2, $"It came as near as {nearest}.");
    }
}
