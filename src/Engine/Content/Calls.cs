namespace Drellix.Engine.Content;

/// <summary>
/// An ordered list of operations that content wires, such as <c>#Door.Open; #Siren.PlaySound boss_warning</c>. Code may
/// listen too. An empty one does nothing.
/// </summary>
public sealed class Calls
{
    readonly Call[] _bound;
    Action[] _listeners = [];

    public Calls() => _bound = [];

    internal Calls(Call[] bound) => _bound = bound;

    public bool IsEmpty => _bound.Length == 0 && _listeners.Length == 0;

    public void Add(Action listener) => _listeners = [.. _listeners, listener];

    /// <summary>Removes what code added; what content wired stays.</summary>
    public void RemoveAll() => _listeners = [];

    /// <summary>A listener added meanwhile is not called, nor is one removed meanwhile.</summary>
    public void Run()
    {
        foreach (var call in _bound) Guard.Run(call, static each => each.Run());
        var now = _listeners;
        foreach (var listener in now)
            if (now == _listeners || Array.IndexOf(_listeners, listener) >= 0) Guard.Run(listener);
    }

    /// <summary>The same calls with their targets replaced, for copies of the tree.</summary>
    internal Calls Aim(Func<object, object> replace) => new(Array.ConvertAll(_bound, call => call.Aim(replace)));
}
