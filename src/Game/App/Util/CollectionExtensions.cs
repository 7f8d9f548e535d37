/*
 * Adds, tests and reads elements of a collection under a condition, so that callers need no check
 * of their own. Whether an element is already there is decided by the collection's own Contains.
 */
namespace Drellix.Game.App.Util;

public static class CollectionExtensions
{
    public static void AddNotNull<T>(this ICollection<T> collection, T? element)
    {
        if (element is not null) collection.Add(element);
    }

    /// <summary>False when the collection already holds it.</summary>
    public static bool AddUnique<T>(this ICollection<T> col, T item)
    {
        if (col.Contains(item)) return false;
        col.Add(item);
        return true;
    }

    /// <summary>
    /// With no values at all this is true, while ContainsAny is false.
    /// </summary>
    public static bool ContainsAll<T>(this ICollection<T> source, IEnumerable<T> values) => values.All(source.Contains);

    public static bool ContainsAny<T>(this ICollection<T> source, IEnumerable<T> values) => values.Any(source.Contains);

    public static bool HasIndex<T>(this ICollection<T> list, int index) => index >= 0 && index < list.Count;

    public static T? IndexOrDefault<T>(this ICollection<T> list, int index) => list.ElementAtOrDefault(index);

    /// <summary>
    /// The default stands in only for a place outside the collection; a null stored inside is
    /// returned as it is.
    /// </summary>
    public static T IndexOrDefault<T>(this ICollection<T> list, int index, T defaultVal) => list.HasIndex(index) ? list.ElementAt(index) : defaultVal;

    /// <summary>Replaces the element there; a list that is too short is filled up with default values first.</summary>
    public static void InsertAtIndex<T>(this IList<T> list, int index, T val)
    {
        while (index >= list.Count) list.Add(default!);
        // Nothing is shifted. With 2 elements and index 4 the loop has added places 2, 3 and 4, so
        // the write fits; a negative index skips the loop and throws here.
        list[index] = val;
    }
}
