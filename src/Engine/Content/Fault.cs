namespace Drellix.Engine.Content;

/// <summary>A mistake in a content file.</summary>
/// <param name="File">Path below the content folder.</param>
/// <param name="Chain">The copies that led to the line, innermost first; empty for a line that is read by itself.</param>
public readonly record struct Fault(string File, int Line, string Message, string Chain = "")
{
    public override string ToString() => $"{File}:{Line}: {Message}{(Chain.Length > 0 ? $" ({Chain})" : "")}";
}

/// <summary>Gathers faults from all threads, each once.</summary>
sealed class FaultList
{
    readonly HashSet<Fault> _seen = [];
    readonly Lock _lock = new();

    /// <summary>Hears each new fault at once.</summary>
    public Action<Fault>? Heard { get; set; }

    public void Add(Fault fault)
    {
        lock (_lock)
            if (!_seen.Add(fault)) return;
        Heard?.Invoke(fault);
    }

    public IReadOnlyList<Fault> All
    {
        get { lock (_lock) return [.. _seen.OrderBy(fault => fault.File, StringComparer.Ordinal).ThenBy(fault => fault.Line)]; }
    }

    public void Clear()
    {
        lock (_lock) _seen.Clear();
    }
}
