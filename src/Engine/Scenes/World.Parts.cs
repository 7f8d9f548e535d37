namespace Drellix.Engine.Scenes;

public sealed partial class World
{
    object?[] _parts = [];

    /// <summary>
    /// The one object of a class that belongs to this world, made when it is first asked for. Static members keep their state
    /// in such parts, so that worlds run side by side. Components that have to know of each other join a list of their class.
    /// </summary>
    public T Part<T>() where T : class, new()
    {
        int index = PartIndex<T>.Value;
        if (index >= _parts.Length) Array.Resize(ref _parts, index + 8);
        return (T)(_parts[index] ??= new T());
    }

    static class PartCount
    {
        public static int Last = -1;
    }

    static class PartIndex<T>
    {
        public static readonly int Value = Interlocked.Increment(ref PartCount.Last);
    }
}
