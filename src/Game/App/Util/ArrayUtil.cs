/*
 * Reads or fills one line of a two-dimensional array, with x as first index and y as second, and
 * has two small helpers for plain arrays.
 */
namespace Drellix.Game.App.Util;

public static class ArrayUtil
{
    /// <summary>
    /// Cells are read only while the result is, so later writes to the array show in it.
    /// </summary>
    public static IEnumerable<T> ValuesAtX<T>(T[,] array, int x) => Enumerable.Range(0, array.GetLength(1)).Select(y => array[x, y]);

    public static IEnumerable<T> ValuesAtY<T>(T[,] array, int y) => Enumerable.Range(0, array.GetLength(0)).Select(x => array[x, y]);

    public static void SetValuesAtX<T>(T[,] array, int x, T val)
    {
        for (int y = 0; y < array.GetLength(1); y++) array[x, y] = val;
    }

    public static void SetValuesAtY<T>(T[,] array, int y, T val)
    {
        for (int x = 0; x < array.GetLength(0); x++) array[x, y] = val;
    }

    /// <summary>
    /// Throws for fewer than two elements.
    /// </summary>
    public static T SecondLast<T>(T[] array) => array[^2];

    public static T[] MakeNew<T>(int count) where T : new() => [.. Enumerable.Range(0, count).Select(_ => new T())];
}
