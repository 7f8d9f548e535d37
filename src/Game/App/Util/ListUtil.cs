namespace Drellix.Game.App.Util;

/// <summary>Sequences made of others. They read their source only while they are read themselves.</summary>
public static class ListUtil
{
    /// <summary>The first elements, as long as they have the key of the very first one.</summary>
    public static IEnumerable<TEntry> TakeSame<TEntry, TVal>(this IEnumerable<TEntry> list, Func<TEntry, TVal> testSame)
    {
        bool isFirst = true;
        TVal? first = default;
        foreach (var each in list)
        {
            var key = testSame(each);
            if (isFirst) first = key;
            else if (first is null || !EqualityComparer<TVal>.Default.Equals(first, key)) yield break;
            isFirst = false;
            yield return each;
        }
    }

    /// <summary>No element is smaller than the one before it.</summary>
    public static bool IsSortedAscending<T>(this IEnumerable<T> list) where T : IComparable =>
        list.Zip(list.Skip(1)).All(pair => Comparer<T>.Default.Compare(pair.First, pair.Second) <= 0);

    /// <summary>Each element with the one before it; the first has none.</summary>
    public static IEnumerable<(T? Prev, T Current)> GetPrevAndCurrentPairs<T>(this IEnumerable<T> list)
    {
        T? previous = default;
        foreach (var each in list)
        {
            yield return (previous, each);
            previous = each;
        }
    }

    /// <summary>A node, then each child with all below it. The root has level 0.</summary>
    /// <param name="getChildren">May give null for a leaf.</param>
    public static IEnumerable<(T Node, int Level)> DepthFirstTraversal<T>(T root, Func<T, IEnumerable<T>?> getChildren)
    {
        var open = new Stack<(T Node, int Level)>([(root, 0)]);
        while (open.TryPop(out var at))
        {
            yield return at;
            open.PushRange((getChildren(at.Node) ?? []).Reverse().Select(child => (child, at.Level + 1)));
        }
    }

    public static IEnumerable<T> List<T>(params T[] list) => list;

    public static IEnumerable<T> NonNull<T>(params T?[] list) => list.Where(each => each is not null)!;
}
