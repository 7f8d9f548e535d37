namespace Drellix.Game.Net.Sync;

/// <summary>Collects the changes of a frame, each once, and hands them on in the next one in their order.</summary>
sealed class FrameCollector<T>(World world, Action<T> handOn) where T : notnull
{
    readonly List<T> _waiting = [];

    public void Add(T change)
    {
        if (_waiting.Contains(change)) return;
        _waiting.Add(change);
        if (_waiting.Count == 1) Flush().Forget(this);
    }

    async Task Flush()
    {
        await Delay.NextFrame(world.LifeToken);
        var due = _waiting.ToArray();
        _waiting.Clear();
        foreach (var change in due) Guard.Run(() => handOn(change));
    }
}
