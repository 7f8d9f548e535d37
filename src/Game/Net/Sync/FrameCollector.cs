namespace Drellix.Game.Net.Sync;

/// <summary>
/// Collects the changes of a frame, each once, and hands them on late in it in their order. They count at once, so that a save in between
/// is no older than what the server then hears.
/// </summary>
sealed class FrameCollector<T> where T : notnull
{
    readonly World _world;
    readonly NetworkMessageManager _server;
    readonly Action<T> _handOn;
    readonly List<T> _waiting = [];

    public FrameCollector(World world, NetworkMessageManager server, Action<T> handOn) => (_world, _server, _handOn) = (world, server, handOn);

    public void Add(T change)
    {
        if (_waiting.Contains(change) || !_server.AddClientSequence()) return;
        _waiting.Add(change);
        if (_waiting.Count == 1) Flush().Forget(this);
    }

    async Task Flush()
    {
        await Delay.For(Wait.UntilLate(static () => true), _world.LifeToken);
        var due = _waiting.ToArray();
        _waiting.Clear();
        foreach (var change in due) Guard.Run(() => _handOn(change));
    }
}
