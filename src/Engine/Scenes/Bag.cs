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

    /// <summary>Ends what is inside; the bag can be filled again.</summary>
    public void End()
    {
        if (_things is not { Count: > 0 } things) return;
        _things = null;
        foreach (var thing in things) Guard.Run(thing, static one => one.Dispose());
        things.Clear();
        _things ??= things;
    }

    public void Close()
    {
        _isClosed = true;
        End();
    }
}
