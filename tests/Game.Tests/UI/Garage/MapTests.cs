/*
 * Checks the unlock graph on one small set of nodes: which locked nodes lead to a target, and how
 * the open and openable lists change when one is unlocked.
 */
namespace Drellix.Game.Tests.UI.Garage;

public class MapTests
{
    /// <summary>0 opens 1 and 2; 1 opens 3, which opens 4; 2 opens 4; 4 opens 5.</summary>
    static readonly Node[] _nodes = [Node(0, 1, 2), Node(1, 3), Node(2, 4), Node(3, 4), Node(4, 5), Node(5)];

    /// <summary>
    /// The way runs back from the target: with nothing open, 5 4 2 0 takes four nodes where the
    /// branch through 3 and 1 would take five.
    /// </summary>
    [Theory]
    [InlineData("", 0, "0")]
    [InlineData("", 5, "5 4 2 0")]
    [InlineData("0", 4, "4 2")]
    [InlineData("0 1 3", 4, "4")]
    [InlineData("0 1", 5, "5 4 2")]
    [InlineData("0 2", 2, "")]
    public void The_way_to_a_node_is_the_shortest_and_ends_at_the_first_open_one(string unlocked, int node, string way) =>
        Assert.Equal(way, string.Join(' ', new Map(_nodes, Numbers(unlocked)).GetNearestListLockedNodeToUnlockNodeID(node)));

    [Fact]
    public void A_node_that_is_unlocked_can_no_longer_be_unlocked()
    {
        var map = new Map(_nodes, [0]);
        Assert.Equal([1, 2], map.canUnlockNodes);
        map.MoveNodeToUnlockList(1);
        // Node 1 is open by now, so offering it again must change nothing.
        map.AddCanUnlockNode(1);
        map.AddCanUnlockNode(3);
        Assert.Equal([0, 1], map.unlockNodes);
        Assert.Equal([2, 3], map.canUnlockNodes);
    }

    static Node Node(int id, params int[] outgoing) => new(0, id, outgoing, 0);

    static List<int> Numbers(string text) => [.. text.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(int.Parse)];
}
