namespace Drellix.Engine.Scenes;

/// <summary>Things that end together, in the order in which they came. A closed bag ends late additions at once.</summary>
struct Bag
{
    List<IDisposable>? _things;
    bool _isClosed;

    public void Add(IDisposable thing)
    {
        if (_isClosed) thing.Dispose();
        else (_things ??= []).Add(thing);
    }

    public void Close()
    {
        _isClosed = true;
        foreach (var thing in _things ?? []) Guard.Run(thing, static one => one.Dispose());
        _things = null;
    }
}
