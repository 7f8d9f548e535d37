using System.Text;
using System.Text.Json;

namespace Drellix.Game.Sdk;

/// <summary>Small values that outlive the run, apart from what the player owns. Only the game's own thread uses it.</summary>
public sealed class ZData(PlayerFolder folder) : IDisposable
{
    readonly string _path = folder[Path.Combine("data", "Sdk", "Data.txt")];
    Dictionary<string, string>? _cache;
    bool _isChanged;
    Task _writing = Task.CompletedTask;

    Dictionary<string, string> Cache => _cache ??= Load();

    public bool HasKey(string key) => Cache.ContainsKey(key);

    public T GetOrDefault<T>(string key, T otherwise) => TryGet(key, out T? value) ? value : otherwise;

    /// <summary>Keeps the given value when there is none that can be read.</summary>
    public T GetOrSet<T>(string key, T otherwise)
    {
        if (TryGet(key, out T? value)) return value;
        Save(key, otherwise);
        return otherwise;
    }

    public void Save<T>(string key, T value)
    {
        string text = Json.Write(value);
        if (Cache.TryGetValue(key, out var old) && old == text) return;
        Cache[key] = text;
        _isChanged = true;
    }

    public void Delete(string key) => _isChanged |= Cache.Remove(key);

    /// <summary>Writes what has changed beside the game.</summary>
    public void SaveSoon()
    {
        if (!_isChanged || !_writing.IsCompleted || !folder.TryHold()) return;
        byte[] text = Take();
        _writing = Task.Run(() => Write(text));
    }

    /// <summary>Writes what has changed before the player may be gone.</summary>
    public void SaveData()
    {
        _writing.Wait();
        if (_isChanged && folder.TryHold()) Write(Take());
    }

    /// <summary>Whoever comes next in the folder meets no writer.</summary>
    public void Dispose() => _writing.Wait();

    byte[] Take()
    {
        _isChanged = false;
        return Encoding.UTF8.GetBytes(Json.Write(Cache));
    }

    void Write(byte[] text)
    {
        try
        {
            SafeFile.Write(_path, text);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // What the player owns is saved elsewhere, and its watcher tells of a full disk.
            _isChanged = true;
        }
    }

    bool TryGet<T>(string key, [NotNullWhen(true)] out T? value)
    {
        value = default;
        if (!Cache.TryGetValue(key, out var text)) return false;
        try
        {
            value = Json.Read<T>(text);
            return value is not null;
        }
        catch (JsonException)
        {
            return false;
        }
    }

    Dictionary<string, string> Load()
    {
        foreach (string copy in SafeFile.CopiesOf(_path))
        {
            try
            {
                return Json.Read<Dictionary<string, string?>>(File.ReadAllText(copy)).Where(entry => entry.Value is not null)
                    .ToDictionary(entry => entry.Key, entry => entry.Value!);
            }
            catch (Exception error) when (error is JsonException or IOException or UnauthorizedAccessException)
            {
                Log.Warning($"{Path.GetFileName(copy)} of the analytics cannot be read: {error.Message}");
            }
        }
        return [];
    }
}
