namespace Drellix.Engine.Audio;

public enum Impact { Light, Medium, Heavy }

/// <summary>A desktop has nothing to shake: impacts are only recorded.</summary>
public sealed class Haptics
{
    const int Kept = 64;

    readonly Queue<Impact> _recorded = new(Kept);

    /// <summary>The latest ones, oldest first.</summary>
    public IReadOnlyCollection<Impact> Recorded => _recorded;

    public void Play(Impact impact)
    {
        if (_recorded.Count == Kept) _recorded.Dequeue();
        _recorded.Enqueue(impact);
    }
}
