/*
 * Checks small helpers for lists, enum descriptions, component lookup and visibility on the
 * canvas. A GameRun supplies a unit whose collider sits on a child object and a square node of
 * 100, which the lookup and visibility tests create from content. The other tests use plain values
 * only.
 */
using System.ComponentModel;

namespace Drellix.Game.Tests.App.Util;

public sealed class HelperTests : IDisposable
{
    enum Part { [Description("Left wheel")] Wheel, Coin }

    readonly GameRun _game = new("""
        <Scene name="Start"/>
        <Template name="Unit"><BaseEnemy/> <Object name="Hull"><BoxCollider size="1"/></Object></Template>
        <View name="Node" size="100"/>
        """);

    public HelperTests() => _game.Open("Start");

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Places_in_a_list_need_not_exist_yet()
    {
        var list = new List<string?> { "a", "b" };
        // The list has two items, so places 2 and 3 are filled with null to reach 4.
        list.InsertAtIndex(4, "e");
        // A place that is already taken is overwritten, not pushed along.
        list.InsertAtIndex(1, "B");
        Assert.Equal(["a", "B", null, null, "e"], list);
        Assert.Equal(("?", "?", "e", null), (list.IndexOrDefault(-1, "?"), list.IndexOrDefault(5, "?"), list.IndexOrDefault(4, "?"), list.IndexOrDefault(9)));
        // Asking for any of an empty set gives false.
        Assert.Equal((true, false, false, true),
            (list.ContainsAll(["a", "e"]), list.ContainsAll(["a", "x"]), list.ContainsAny([]), list.ContainsAny(["x", "e"])));

        var ages = new Dictionary<string, int>();
        // The second factory throws, which proves that it is not called for a key that exists.
        Assert.Equal((1, 1), (ages.GetOrAdd("a", () => 1), ages.GetOrAdd("a", () => throw new InvalidOperationException())));
    }

    [Fact]
    public void Members_describe_themselves()
    {
        // Coin has no description and gives its name; a value outside the enum gives its number.
        Assert.Equal(("Left wheel", "Coin", "7"), (Part.Wheel.GetDescription(), Part.Coin.GetDescription(), ((Part)7).GetDescription()));
        Assert.Equal(2, EnumHelper.GetNumberItems<Part>());
    }

    [Fact]
    public void A_collider_leads_to_its_unit_even_when_that_is_switched_off()
    {
        var unit = _game.World.Content.Make("Unit")!;
        var (enemy, collider) = (unit.Get<BaseEnemy>()!, unit.GetBelow<BoxCollider>(withInactive: true)!);
        // The collider belongs to the child Hull, so the search has to climb to the parent to find
        // the enemy.
        Assert.Same(enemy, collider.TryGetComponent<BaseEnemy>());
        unit.SetActive(false);
        // With the unit switched off the climb finds no enemy, but the collider still finds itself
        // on its own object.
        Assert.Null(collider.TryGetComponent<BaseEnemy>());
        Assert.Same(collider, collider.TryGetComponent<Collider>());
    }

    /// <summary>
    /// The node reaches 50 to each side. At x 540 its corners are at 490 and 590, so two are
    /// visible. The right edge counts as outside, so at 590 the corners on 540 do not count, while
    /// a position at -540 is inside.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 4, true)]
    [InlineData(540, 0, 2, false)]
    [InlineData(590, 0, 0, false)]
    [InlineData(-540, 959, 1, true)]
    [InlineData(2000, 0, 0, false)]
    public void Nodes_know_whether_they_are_on_the_screen(float x, float y, int corners, bool isPositionVisible)
    {
        var node = (UIRect)_game.World.Content.Make("Node")!.Transform;
        node.AnchoredPosition = new Vector2(x, y);
        Assert.Equal((corners, corners == 4, corners > 0, isPositionVisible),
            (node.CountCornersVisibleFrom(), node.IsFullyVisibleFrom(), node.IsVisibleFrom(), node.IsPositionVisible()));
        // Hiding must win over position, even for the row where the node is in the middle of the
        // screen.
        node.Object.Hide();
        Assert.False(node.IsVisibleFrom() || node.IsPositionVisible());
    }
}
