/*
 * Keeps texts by key in memory, reads them from the file at first use and turns numbers into text
 * and back without regard to the system's culture. Changes only set a mark; SaveSoon and Save do
 * the writing, the first on a pool thread, the second before it returns. A write that fails sets
 * the mark again, so a later call retries.
 */
using System.Globalization;
using System.Text;
using System.Text.Json;

namespace Drellix.Engine.Storage;

/// <summary>Small plain values by key, in a readable file of their own.</summary>
/// <param name="isReadOnly">The file belongs to another run of the game: changes hold until this one ends.</param>
public sealed class Preferences(string path, bool isReadOnly = false)
{
    readonly LogBook _log = Log.Book;
    Dictionary<string, string>? _values;
    bool _isChanged;
    /// <summary>
    /// Completed from the start, so the first SaveSoon may write and Save has nothing to wait for.
    /// </summary>
    Task _writing = Task.CompletedTask;

    Dictionary<string, string> Values => _values ??= Read();

    public bool Has(string key) => Values.ContainsKey(key);

    public string Get(string key, string otherwise) => Values.GetValueOrDefault(key, otherwise);

    /// <summary>
    /// Text that is no whole number, such as "2.5", gives the fallback just as a missing key does.
    /// </summary>
    public int Get(string key, int otherwise) =>
        Values.TryGetValue(key, out var text) && int.TryParse(text, CultureInfo.InvariantCulture, out int number) ? number : otherwise;

    public float Get(string key, float otherwise) =>
        Values.TryGetValue(key, out var text) && float.TryParse(text, CultureInfo.InvariantCulture, out float number) ? number : otherwise;

    public void Set(string key, string value)
    {
        // An equal value leaves the mark alone and so costs no write.
        if (Values.TryGetValue(key, out var old) && old == value) return;
        Values[key] = value;
        _isChanged = true;
    }

    public void Set(string key, int value) => Set(key, value.ToString(CultureInfo.InvariantCulture));

    public void Set(string key, float value) => Set(key, value.ToString("R", CultureInfo.InvariantCulture));

    public void Delete(string key) => _isChanged |= Values.Remove(key);

    /// <summary>Writes what has changed beside the game, which waits for no disk.</summary>
    public void SaveSoon()
    {
        // While a write is under way the mark stays set, and a later call picks the change up.
        if (!_isChanged || isReadOnly || !_writing.IsCompleted) return;
        // Turned into bytes before the task starts, as the dictionary may change while the task
        // runs.
        byte[] text = Take();
        _writing = Task.Run(() => Write(text));
    }

    /// <summary>Writes what has changed before the player may be gone.</summary>
    public void Save()
    {
        // Two writes at once would share the same new file. A failed one has also set the mark
        // again by now, so it is retried here.
        _writing.Wait();
        if (_isChanged && !isReadOnly) Write(Take());
    }

    byte[] Take()
    {
        // Cleared before the writing, so that a change made meanwhile sets it anew and is not
        // lost.
        _isChanged = false;
        return Encoding.UTF8.GetBytes(Json.Write(Values));
    }

    void Write(byte[] text)
    {
        try
        {
            SafeFile.Write(path, text);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            _isChanged = true;
            _log.Write(LogLevel.Error, $"The preferences could not be saved: {error.Message}");
        }
    }

    Dictionary<string, string> Read()
    {
        // The file itself comes first, then the new copy, then the previous one; the first that
        // can be read wins.
        foreach (string copy in SafeFile.CopiesOf(path).ToArray())
        {
            try
            {
                return Json.Read<Dictionary<string, string>>(File.ReadAllText(copy));
            }
            catch (Exception error) when (error is JsonException or IOException or UnauthorizedAccessException)
            {
                Log.Warning($"{Path.GetFileName(copy)} cannot be read: {error.Message}");
            }
        }
        return [];
    }
}
