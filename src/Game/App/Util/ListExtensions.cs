using System.Collections;

namespace Drellix.Game.App.Util;

/// <summary>Small questions to lists and sequences. -1 stands for "not found". What gives a sequence reads its source only while it is read itself.</summary>
public static class ListExtensions
{
    /// <summary>For sequences whose type is unknown.</summary>
    public static int Count(this IEnumerable source) => source is ICollection all ? all.Count : Enumerable.Count(source.Cast<object?>());

    /// <summary>The first one that has the key. Other than a search that captures it, this leaves no garbage.</summary>
    public static T? FindBy<T, TKey>(this List<T> list, TKey key, Func<T, TKey, bool> hasKey) where T : class
    {
        foreach (var each in list)
            if (hasKey(each, key)) return each;
        return null;
    }

    public static T? GetAtIndexOrDefault<T>(this IReadOnlyList<T> list, int index) => index >= 0 && index < list.Count ? list[index] : default;

    public static int IndexOf<T>(this IEnumerable<T> list, Func<T, bool> test)
    {
        int index = 0;
        foreach (var each in list)
        {
            if (test(each)) return index;
            index++;
        }
        return -1;
    }

    public static int FirstIndex<T>(this IEnumerable<T> list, Func<T, bool> func) => list.IndexOf(func);

    public static int FirstIndexOf<T>(this IEnumerable<T> self, T t)
    {
        int index = 0;
        foreach (var each in self)
        {
            if (EqualityComparer<T>.Default.Equals(each, t)) return index;
            index++;
        }
        return -1;
    }

    public static T? FirstOfTypeOrDefault<TElement, T>(this IEnumerable<TElement> list) where T : TElement => list.OfType<T>().FirstOrDefault();

    /// <summary>A missing key has no value.</summary>
    public static T? GetOrDefault<TKey, T>(this IDictionary<TKey, T> dictionary, TKey? key) =>
        key is not null && dictionary.TryGetValue(key, out var value) ? value : default;

    public static T Random<T>(this IReadOnlyList<T> list, RandomSource random) => random.Pick(list);

    /// <summary>The first element with the smallest value.</summary>
    public static T? MinObj<T>(this IReadOnlyList<T> list, Func<T, float> distanceFunc) => Best(list, distanceFunc, float.MaxValue, -1);

    /// <summary>The first element with the largest value.</summary>
    public static T? MaxObj<T>(this IReadOnlyList<T> list, Func<T, float> distanceFunc) => Best(list, distanceFunc, float.MinValue, 1);

    /// <inheritdoc cref="MaxObj{T}(IReadOnlyList{T}, Func{T, float})"/>
    public static T? MaxObj<T>(this IReadOnlyList<T> list, Func<T, double> distanceFunc) => Best(list, distanceFunc, double.MinValue, 1);

    /// <summary>The smallest element itself, not its position.</summary>
    public static T? MinIndex<T>(this IReadOnlyList<T> list) where T : IComparable
    {
        int index = list.MinIndex(static (a, b) => a.CompareTo(b));
        return index < 0 ? default : list[index];
    }

    /// <summary>The position of the smallest element.</summary>
    public static int MinIndex<T>(this IReadOnlyList<T> list, Comparison<T> comparer)
    {
        int best = list.Count > 0 ? 0 : -1;
        for (int i = 1; i < list.Count; i++)
            if (comparer(list[i], list[best]) < 0) best = i;
        return best;
    }

    /// <summary>Whether there are elements and all are equal, and which one it is.</summary>
    public static (bool, T?) AllSame<T>(this IEnumerable<T> set)
    {
        var all = set as T[] ?? [.. set];
        return all.Length > 0 && all.All(each => EqualityComparer<T>.Default.Equals(each, all[0])) ? (true, all[0]) : (false, default);
    }

    public static void ForEach<T>(this IReadOnlyList<T> list, Action<T> action)
    {
        foreach (var each in list) action(each);
    }

    public static void ForEachIndex<T>(this IReadOnlyList<T> list, Action<T, int> handler)
    {
        for (int i = 0; i < list.Count; i++) handler(list[i], i);
    }

    /// <summary>False when the list already holds it.</summary>
    public static bool AddOnce<T>(this IList<T> list, T entry) => list.AddUnique(entry);

    public static bool RemoveFirst<T>(this IList<T> list, Func<T, bool> matcher)
    {
        int index = list.IndexOf(matcher);
        if (index >= 0) list.RemoveAt(index);
        return index >= 0;
    }

    public static void AddOrReplace<T>(this IList<T> list, T item, Func<T, bool> matcher)
    {
        int index = list.IndexOf(matcher);
        if (index >= 0) list[index] = item;
        else list.Add(item);
    }

    /// <summary>The first match, or a new element at the end. A match that is null counts as none.</summary>
    public static T GetOrAdd<T>(this IList<T> list, Func<T, bool> match, Func<T> create)
    {
        if (list.FirstOrDefault(match) is { } found) return found;
        var made = create();
        list.Add(made);
        return made;
    }

    public static T GetOrAdd<T>(this IList<T> list, Func<T, bool> match) where T : new() => list.GetOrAdd(match, static () => new T());

    public static void AddNonNull<T>(this ISet<T> set, T? val)
    {
        if (val is not null) set.Add(val);
    }

    public static void AddNonNullKey<TKey, T>(this IDictionary<TKey, T> dict, TKey? key, T val)
    {
        if (key is not null) dict.Add(key, val);
    }

    /// <summary>A new list with a clone of each element.</summary>
    public static List<T> Clone<T>(this IReadOnlyList<T> listToClone) where T : ICloneable => [.. listToClone.Select(each => (T)each.Clone())];

    /// <summary>Those that pass, and the others.</summary>
    public static (List<T>, List<T>) SplitOnPredicate<T>(this IEnumerable<T> list, Func<T, bool> predicate)
    {
        var (passed, others) = (new List<T>(), new List<T>());
        foreach (var each in list) (predicate(each) ? passed : others).Add(each);
        return (passed, others);
    }

    /// <summary>Pairs what stands at the same place in both, as far as the shorter one goes.</summary>
    public static void ZipApply<T>(this IEnumerable<T> left, IEnumerable<T> right, Action<T, T> zipFunc)
    {
        foreach (var (first, second) in left.Zip(right)) zipFunc(first, second);
    }

    /// <summary>Begins with the first element; for 0 that is all.</summary>
    public static IEnumerable<T> EveryNthElement<T>(this IEnumerable<T> list, int n) => list.Where((_, index) => n == 0 ? index == 0 : index % n == 0);

    public static IEnumerable<Type> Types<T>(this IEnumerable<T> set) where T : notnull => set.Select(each => each.GetType());

    /// <summary>Filled up with zero values.</summary>
    public static IEnumerable<T> EnsureMinLength<T>(this IEnumerable<T> list, int len) where T : struct
    {
        int count = 0;
        foreach (var each in list)
        {
            count++;
            yield return each;
        }
        for (; count < len; count++) yield return default;
    }

    /// <summary>Where elements are missing.</summary>
    public static IEnumerable<int> NullIndices<T>(this IEnumerable<T> list) => list.Index().Where(each => each.Item is null).Select(each => each.Index);

    /// <param name="sign">1 looks for the largest value, -1 for the smallest.</param>
    static T? Best<T, TValue>(IReadOnlyList<T> list, Func<T, TValue> value, TValue start, TValue sign) where TValue : INumber<TValue>
    {
        T? best = default;
        for (int i = 0; i < list.Count; i++)
        {
            var now = value(list[i]);
            if (best is null || now * sign > start * sign) (best, start) = (list[i], now);
        }
        return best;
    }
}
