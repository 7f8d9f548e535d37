using System.Collections.Concurrent;

namespace Drellix.Engine.Content;

/// <summary>
/// Reads content files again as soon as they change. The world then has a new library; what was made from the old one stays
/// until someone makes it anew.
/// </summary>
public sealed class ContentWatch : IDisposable
{
    /// <summary>Editors write a file in several steps, in real seconds.</summary>
    const float Calm = 0.15f;

    readonly FileSystemWatcher _watcher;
    readonly ConcurrentDictionary<string, bool> _changed = new();
    readonly World _world;
    readonly ContentIndex _index;
    readonly Action _reloaded;
    int _isWaiting;

    /// <param name="reloaded">Called on the loop after each reload.</param>
    public ContentWatch(World world, ContentIndex index, Action reloaded)
    {
        (_world, _index, _reloaded) = (world, index, reloaded);
        _watcher = new FileSystemWatcher(index.Folder ?? throw new ArgumentException("Only a folder can be watched.")) { IncludeSubdirectories = true };
        _watcher.Changed += (_, change) => Note(change.FullPath);
        _watcher.Created += (_, change) => Note(change.FullPath);
        _watcher.Deleted += (_, change) => Note(change.FullPath);
        _watcher.Renamed += (_, change) =>
        {
            Note(change.OldFullPath);
            Note(change.FullPath);
        };
        _watcher.EnableRaisingEvents = true;
    }

    public void Dispose() => _watcher.Dispose();

    void Note(string file)
    {
        _changed[file] = true;
        if (Interlocked.Exchange(ref _isWaiting, 1) == 0) _world.Queue.Post(() => Reload().Forget("content"));
    }

    async Task Reload()
    {
        await Delay.RealSeconds(Calm, _world.LifeToken);
        // What changes from here on asks for another turn.
        _isWaiting = 0;
        foreach (var file in _changed.Keys)
            if (_changed.TryRemove(file, out _)) _index.Reload(file);
        _world.UseContent(_index, _world.Content.Classes);
        _reloaded();
    }
}
