/*
 * Kills a rifleman next to an obstacle, water or a tree and counts the headstones once his body is
 * gone. The distance in each case decides whether there is room for one.
 */
namespace Drellix.Game.Tests.Battle.Units;

/// <summary>The sign that a soldier leaves where he fell.</summary>
public sealed class FallenSignTests : IDisposable
{
    const string Walls = """
        <Template name="WetPlace" layer="Water"><BoxCollider size="2"/></Template>
        <Template name="Wall" layer="Obstacle"><BoxCollider size="2"/></Template>
        <Template name="Tree" layer="PathBlock"><CircleCollider radius="0.4"/></Template>
        """;

    readonly BattleRun _battle = new(content: BattleRun.ContentWith(Walls));

    public void Dispose() => _battle.Dispose();

    /// <param name="aside">How far the middle of that thing is from him.</param>
    [Theory]
    [InlineData("Wall", 4, 1)]
    [InlineData("Wall", 1.45f, 0)]
    [InlineData("WetPlace", 1.45f, 0)]
    [InlineData("Tree", 1.3f, 0)]
    public void It_stands_only_where_there_is_room(string thing, float aside, int signs)
    {
        var wall = _battle.World.Content.Make(thing, _battle.Level.Transform)!;
        // The boxes reach 1 unit from their middle: at 4 the edge is 3 away from him and the sign
        // fits, at 1.45 only 0.45. The tree, with its radius of 0.4, leaves 0.9 at 1.3, which is
        // too little as well.
        wall.Transform.Position = new Vector3(10 + aside, 40, 0);
        var soldier = _battle.Put("Rifleman", 10, 40);
        _battle.Run(0.1f);
        soldier.TakeDamage(new DamageInfo(1_000_000, 0, WMGunType.Kinetic));
        _battle.RunUntil(() => !soldier.Object.IsActive, 5);
        Assert.Equal(signs, _battle.World.Scenes.FindAll<AutoDespawnObject>().Count(static sign => sign.Object.Name.StartsWith(EnemyDeadSMB.Headstone)));
    }
}
