namespace Drellix.Game.App.Util;

public static class StackExtensions
{
    /// <summary>The last one ends on top.</summary>
    public static void PushRange<T>(this Stack<T> source, IEnumerable<T> elements)
    {
        foreach (var each in elements) source.Push(each);
    }
}
