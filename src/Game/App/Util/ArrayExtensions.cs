namespace Drellix.Game.App.Util;

/// <summary>What arrays need beyond <see cref="ListExtensions"/>.</summary>
public static class ArrayExtensions
{
    /// <summary>Column after column.</summary>
    public static IEnumerable<T> XYIter<T>(this T[,] array) => array.Cast<T>();

    /// <summary>There on the even places, back on the odd ones: neighbours stay close, also around the end.</summary>
    public static IEnumerable<T> CurveOrder<T>(this T[] listToOrder)
    {
        for (int i = 0; i < listToOrder.Length; i += 2) yield return listToOrder[i];
        for (int i = listToOrder.Length - listToOrder.Length % 2 - 1; i >= 0; i -= 2) yield return listToOrder[i];
    }

    public static int GetArrayHashCode<T>(this T[] array) =>
        array.Aggregate(array.Length, (hash, each) => unchecked(hash * 314159 + (each?.GetHashCode() ?? 0)));

    public static bool ArrayEquals<T>(this T[] array, T[] otherArray) => array.AsSpan().SequenceEqual(otherArray);

    /// <summary>False when it has this length already.</summary>
    public static bool ResizeArray<T>(ref T[] original, int newCount)
    {
        if (original.Length == newCount) return false;
        Array.Resize(ref original, newCount);
        return true;
    }

    /// <inheritdoc cref="ResizeArray{T}(ref T[], int)"/>
    public static bool ResizeArray<T>(ref T[,] original, int newCoNum, int newRoNum)
    {
        int columns = original.GetLength(0), rows = original.GetLength(1);
        if (columns == newCoNum && rows == newRoNum) return false;
        var resized = new T[newCoNum, newRoNum];
        for (int x = 0; x < Math.Min(columns, newCoNum); x++)
            for (int y = 0; y < Math.Min(rows, newRoNum); y++)
                resized[x, y] = original[x, y];
        original = resized;
        return true;
    }
}
