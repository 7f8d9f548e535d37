/*
 * Moves several elements into or out of a queue in one call, first in, first out.
 */
namespace Drellix.Game.App.Util;

public static class QueueExtensions
{
    /// <summary>Takes the next elements out, in their order.</summary>
    public static List<T> DequeueIntoList<T>(this Queue<T> queue, int count)
    {
        var taken = new List<T>();
        // Throws when the queue runs empty early; what was taken by then is lost.
        for (int i = 0; i < count; i++) taken.Add(queue.Dequeue());
        return taken;
    }

    public static void AddRange<T>(this Queue<T> queue, IEnumerable<T> elements)
    {
        foreach (var each in elements) queue.Enqueue(each);
    }
}
