using System.Collections;

namespace Drellix.Game.App.Util;

public static class SetExtensions
{
    public static void AddRange<T>(this ISet<T> set, IEnumerable<T> items) => set.UnionWith(items);

    public static void RemoveRange<T>(this ISet<T> set, IEnumerable<T> items) => set.ExceptWith(items);

    public static HashSet<T> MakeHashSet<T>(params IEnumerable<T>[] lists) => [.. lists.SelectMany(list => list)];

    /// <summary>Of equal neighbours only the first one.</summary>
    public static IEnumerable<T> IgnoreRepeats<T>(this IEnumerable<T> list)
    {
        bool isFirst = true;
        T? previous = default;
        foreach (var each in list)
        {
            if (isFirst || !EqualityComparer<T>.Default.Equals(previous, each)) yield return each;
            (isFirst, previous) = (false, each);
        }
    }

    /// <param name="getCountAllowed">How many of a group are left, by its first value.</param>
    public static IEnumerable<TValue> LimitGroups<TKey, TValue>(this IEnumerable<IGrouping<TKey, TValue>> groups, Func<TValue, int> getCountAllowed) =>
        groups.SelectMany(group => group.Take(getCountAllowed(group.First())));

    /// <summary>Null when there is no such place.</summary>
    public static object? EnumerableElementAt(this IEnumerable list, int index) => list.Cast<object?>().ElementAtOrDefault(index);

    /// <summary>The place of this very object, not of an equal one; -1 when it is not there.</summary>
    public static int EnumerableIndexOf(this IEnumerable list, object? obj) => list.Cast<object?>().IndexOf(each => ReferenceEquals(each, obj));
}
