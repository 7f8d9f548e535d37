/*
 * Checks small helpers for sequences, queues, trees and two-dimensional arrays against results
 * worked out by hand, with no state shared between the tests.
 */
namespace Drellix.Game.Tests.App.Util;

public sealed class SequenceTests
{
    [Theory]
    [InlineData("a a b b a", "a b a")]
    [InlineData("a", "a")]
    public void Repeats_are_left_out(string letters, string shown) => Assert.Equal(shown, string.Join(' ', letters.Split(' ').IgnoreRepeats()));

    /// <summary>
    /// The order takes every second element going forward and the skipped ones coming back. Places
    /// 0 2 4 then 5 3 1 turn abcdef into acefdb, and with five letters the way back begins at place
    /// 3.
    /// </summary>
    [Theory]
    [InlineData("abcdef", "acefdb")]
    [InlineData("abcde", "acedb")]
    [InlineData("a", "a")]
    public void A_curve_goes_there_and_back(string letters, string order) => Assert.Equal(order, string.Concat(letters.ToCharArray().CurveOrder()));

    [Theory]
    [InlineData(new[] { 1, 2, 2 }, true)]
    [InlineData(new[] { 3, 1 }, false)]
    [InlineData(new int[0], true)]
    public void Order_is_recognised(int[] numbers, bool isSorted) => Assert.Equal(isSorted, numbers.IsSortedAscending());

    [Fact]
    public void A_queue_is_filled_and_emptied_in_its_order()
    {
        var queue = new Queue<int>([1]);
        queue.AddRange([2, 3]);
        Assert.Equal([1, 2], queue.DequeueIntoList(2));
        Assert.Equal([3], queue);
    }

    [Fact]
    public void A_tree_is_walked_child_by_child()
    {
        var children = new Dictionary<string, string[]> { ["R"] = ["A", "B"], ["A"] = ["C"] };
        // B and C have no entry, so the lookup gives null, which the walk has to take as a node
        // without children.
        var walk = ListUtil.DepthFirstTraversal("R", node => children.GetValueOrDefault(node));
        Assert.Equal("R0 A1 C2 B1", string.Join(' ', walk.Select(at => $"{at.Node}{at.Level}")));
    }

    [Fact]
    public void A_table_keeps_what_still_fits()
    {
        int[,] table = { { 1, 2 }, { 3, 4 } };
        Assert.True(ArrayExtensions.ResizeArray(ref table, 3, 1));
        // Three by one keeps the first column, 1 and 3, and the new third row begins at 0.
        Assert.Equal([1, 3, 0], table.XYIter());
        // The table already has this size, so the answer is false.
        Assert.False(ArrayExtensions.ResizeArray(ref table, 3, 1));
        ArrayUtil.SetValuesAtY(table, 0, 7);
        Assert.Equal([7], ArrayUtil.ValuesAtX(table, 1));
        Assert.Equal([7, 7, 7], ArrayUtil.ValuesAtY(table, 0));
    }
}
