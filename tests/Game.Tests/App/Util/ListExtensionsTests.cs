/*
 * Checks extension methods for searching, choosing, filling and splitting sequences, above all
 * their edges: empty input, missing items, ties and nulls. Most tests put several calls into one
 * tuple, which is evaluated from left to right, so later entries can see what earlier ones
 * changed.
 */
namespace Drellix.Game.Tests.App.Util;

public class ListExtensionsTests
{
    /// <summary>
    /// An iterator has no length or index, so it makes the helpers work through plain enumeration
    /// and not through a list.
    /// </summary>
    static IEnumerable<int> Once(params int[] numbers)
    {
        foreach (int number in numbers) yield return number;
    }

    [Fact]
    public void Searches_stop_at_the_first_match()
    {
        int asked = 0;
        bool IsTwo(int number)
        {
            asked++;
            return number == 2;
        }
        int[] numbers = [0, 1, 2, 3, 2];
        // The predicate is asked about 0, 1 and 2 and then no more. The counter is read after the
        // search, as it stands second in the tuple.
        Assert.Equal((2, 3), (numbers.IndexOf(IsTwo), asked));
        Assert.Equal((2, -1, -1), (numbers.FirstIndexOf(2), numbers.FirstIndexOf(9), Once().FirstIndex(IsTwo)));
        // Places -1 and 2 lie outside an array of two and give null instead of throwing.
        Assert.Equal(["b", null, null], new[] { 1, -1, 2 }.Select(index => new[] { "a", "b" }.GetAtIndexOrDefault(index)));
        // The cast picks the method for untyped sequences, tried once with an iterator and once
        // with a list.
        Assert.Equal((3, 3), (((System.Collections.IEnumerable)Once(1, 2, 3)).Count(), ((System.Collections.IEnumerable)new List<int> { 1, 2, 3 }).Count()));
        Assert.Equal("b", new object[] { 1, "b", "c" }.FirstOfTypeOrDefault<object, string>());
    }

    [Fact]
    public void The_first_of_equally_good_ones_wins()
    {
        (string Name, float Size)[] things = [("a", 2), ("b", 1), ("c", 1), ("d", 2)];
        // b and c tie for the smallest and a and d for the largest; the earlier one is kept.
        Assert.Equal(("b", "a"), (things.MinObj(each => each.Size).Name, things.MaxObj(each => each.Size).Name));
        // NaN is neither larger nor smaller than anything, so no comparison finds a winner. With
        // float keys the first item comes back, with double keys the default, here 0.
        Assert.Equal("a", new[] { "a", "b" }.MaxObj(_ => float.NaN));
        Assert.Equal(0, new[] { 1, 2 }.MaxObj(_ => double.NaN));
        Assert.Null(Array.Empty<string>().MinObj(_ => 1f));

        int[] numbers = [3, 1, 1];
        // For an empty array the plain form gives 0 and the form with a comparer -1, so callers
        // cannot test both alike.
        Assert.Equal((1, 1, 0, -1),
            (numbers.MinIndex(), numbers.MinIndex((a, b) => a - b), Array.Empty<int>().MinIndex(), Array.Empty<int>().MinIndex((a, b) => a - b)));
    }

    [Fact]
    public void Lists_take_each_thing_once()
    {
        var list = new List<string> { "a", "b", "b" };
        Assert.Equal((true, false), (list.AddOnce("c"), list.AddOnce("c")));
        // Only the first "b" goes, so one is left for the next line to replace in its place.
        Assert.True(list.RemoveFirst(each => each == "b"));
        list.AddOrReplace("B", each => each == "b");
        // Nothing matches "x", so "d" is added at the end.
        list.AddOrReplace("d", each => each == "x");
        Assert.Equal(["a", "B", "c", "d"], list);

        int made = 0;
        string Make() => $"new{++made}";
        // The first call makes and stores "new1"; the second finds it, so Make runs once.
        Assert.Equal(("new1", "new1"), (list.GetOrAdd(each => each.StartsWith('n'), Make), list.GetOrAdd(each => each.StartsWith('n'), Make)));
        Assert.Equal((1, 5), (made, list.Count));
    }

    [Fact]
    public void Missing_things_are_passed_over()
    {
        var set = new HashSet<string>();
        set.AddNonNull(null);
        var ages = new Dictionary<string, int> { ["a"] = 1 };
        ages.AddNonNullKey(null, 2);
        // A null key is ignored when added and reads as the default when looked up.
        Assert.Equal((0, 1, 1, 0, 0), (set.Count, ages.Count, ages.GetOrDefault("a"), ages.GetOrDefault("b"), ages.GetOrDefault(null)));
        Assert.Equal([1, 3], new[] { "a", null, "b", null }.NullIndices());
    }

    [Fact]
    public void Sequences_are_compared_split_and_filled_up()
    {
        // An empty sequence does not count as all the same, whereas two nulls do. The value is
        // only meaningful when the flag is true.
        Assert.Equal((false, 0), Once().AllSame());
        Assert.Equal((true, 4), Once(4, 4).AllSame());
        Assert.Equal((false, 0), Once(4, 4, 5).AllSame());
        Assert.Equal((true, null), new string?[] { null, null }.AllSame());

        var (even, odd) = Once(1, 2, 3, 4).SplitOnPredicate(each => each % 2 == 0);
        Assert.Equal([2, 4], even);
        Assert.Equal([1, 3], odd);
        int calls = 0;
        // Stops with the shorter sequence, so the 4 and 5 are never paired.
        Once(1, 2, 3).ZipApply(Once(1, 2, 3, 4, 5), (_, _) => calls++);
        Assert.Equal(3, calls);

        // The sign of the step is ignored, so -2 acts like 2, and a step of 0 yields only the
        // first element.
        foreach (var (n, expected) in new (int, int[])[] { (2, [0, 2, 4]), (1, [0, 1, 2, 3, 4]), (-2, [0, 2, 4]), (0, [0]) })
            Assert.Equal(expected, Once(0, 1, 2, 3, 4).EveryNthElement(n));
        var filled = new[] { 5, 7 }.EnsureMinLength(4);
        Assert.Equal([5, 7, 0, 0], filled);
        // Checked a second time on purpose: the result must survive being enumerated more than
        // once.
        Assert.Equal([5, 7, 0, 0], filled);
        // A sequence that is already long enough is not cut down.
        Assert.Equal([5, 7], new[] { 5, 7 }.EnsureMinLength(1));
    }
}
