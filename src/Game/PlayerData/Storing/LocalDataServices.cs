/*
 * Holds the game's live records by key and, at a save, writes each as text into an EncryptedStore,
 * which brings it to the disk. Init comes first: it takes hold of the folder, makes the key and
 * opens the store. Loading prefers the registered instance to the stored text, and falls back on
 * an older text or a new record. Fault is shared by all of this: unless it is None, Save only
 * registers, and StoreAllToLocal and StoreChanges do nothing. Backups are files of their own in
 * the same folder.
 */
using System.Buffers;
using System.Text.Json;

namespace Drellix.Game.PlayerData.Storing;

/// <summary>Keeps the saved records in the encrypted file "game_state" of the player's folder.</summary>
public sealed class LocalDataServices(PlayerFolder folder) : ILocalDataServices, IDisposable
{
    public const string FileName = "game_state";

    const string BackupFileName = "game_state.backup", KeyFileName = "store.key", PasswordSetting = "DRELLIX_STORE_PASSWORD";

    /// <summary>Bytes, more than the state of any player takes.</summary>
    const int RoomForState = 256 * 1024;

    /// <summary>The first half stays: a server that goes wrong again must not take away what was kept before.</summary>
    const int MostBackups = 99;

    /// <summary>
    /// 99 names: game_state.backup, then game_state.backup2 to game_state.backup99. Their order
    /// counts, since MakeRoomForBackup takes the first free one and spares the first 49.
    /// </summary>
    static readonly string[] _backups = [BackupFileName, .. Enumerable.Range(2, MostBackups - 1).Select(static number => $"{BackupFileName}{number}")];

    readonly Dictionary<string, object> _cache = [];

    /// <summary>Each record is written here first, without garbage, and goes into the store if it has changed.</summary>
    readonly ArrayBufferWriter<byte> _text = new();

    EncryptedStore? _store;
    StoreKey? _key;

    public SavedStateFault Fault { get; private set; }

    public bool HasFailed => _store is { HasFailed: true };

    EncryptedStore Store => _store ?? throw new InvalidOperationException("The store is not open yet.");

    public void Init()
    {
        // Only an open store ends it here. After a failure _store is still null, so a later call
        // tries again.
        if (_store is not null) return;
        if (!folder.TryHold())
        {
            Log.Error($"The game is already running on {folder.Path}, so this one saves nothing.");
            Fault = SavedStateFault.Locked;
            return;
        }
        try
        {
            folder.Enter();
            _key ??= new StoreKey(folder[KeyFileName], Environment.GetEnvironmentVariable(PasswordSetting));
            var store = new EncryptedStore(folder[FileName], _key);
            if (store.IsLost) Fault = SavedStateFault.Damaged;
            _store = store;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Error($"The saved state cannot be opened: {error.Message}");
            // UnauthorizedAccessException is not an IOException, so the two cases cannot mix.
            Fault = error is IOException ? SavedStateFault.Locked : SavedStateFault.Forbidden;
        }
    }

    public Task WhenWritten() => _store is null ? Task.CompletedTask : Workers.Follow(_store.WhenWritten());

    /// <summary>Waits for the disk.</summary>
    public void Flush() => _store?.Flush();

    public bool CanSave() => folder.CanTake(RoomForState);

    public void KeepBackup()
    {
        // A worker may still be writing, and both the comparison and the copy need the finished
        // file.
        _store?.Flush();
        if (!File.Exists(folder[FileName]) || _backups.Any(IsKeptAs)) return;
        string backup = MakeRoomForBackup();
        File.Copy(folder[FileName], folder[backup]);
        Log.Warning($"The saved copy of the player is kept as {backup}, since another one takes its place.");
    }

    public void KeepBackupOf(UserRecord player, BasementRecord? basement)
    {
        // Init makes the key, and the copy is encrypted with the same one as the live file.
        if (_key is null) return;
        string backup = MakeRoomForBackup();
        using var store = new EncryptedStore(folder[backup], _key);
        Put(store, LocalLoadData.UserKey, player);
        if (basement is not null) Put(store, LocalLoadData.BasementKey, basement);
        store.Save();
        if (store.Flush()) Log.Warning($"The server's copy of the player is kept as {backup}, since he goes on with the one here.");
    }

    public void BeginTrial()
    {
        // Comes before the fault is set, since afterwards StoreAllToLocal would return at once. An
        // earlier fault is kept.
        StoreAllToLocal();
        if (Fault == SavedStateFault.None) Fault = SavedStateFault.Trial;
    }

    public void StartAnew()
    {
        Fault = SavedStateFault.None;
        StoreAllToLocal();
    }

    public void Save<T>(string key, T data, bool force = false) where T : class
    {
        _cache.TryAdd(key, data);
        if (!force || Fault != SavedStateFault.None) return;
        // All records are written together: coins spent on staff must not be gone without the staff.
        PutCached();
        // TryAdd may have kept an earlier instance, whose text PutCached has just put. The text of
        // the given one replaces it for this save.
        if (_cache[key] != data) Put(key, data);
        Store.Save();
    }

    public void Save<T>(T data, bool force = false) where T : class => Save(KeyOf<T>(), data, force);

    public T Load<T>(string key) where T : class, new()
    {
        var record = LoadWithoutAddToCached<T>(key);
        AddToCached(key, record);
        return record;
    }

    public T Load<T>() where T : class, new() => Load<T>(KeyOf<T>());

    public T LoadWithoutAddToCached<T>(string key) where T : class, new()
    {
        if (_cache.TryGetValue(key, out var cached)) return (T)cached;
        // With these faults the store may not be open, and Store would throw.
        if (Fault is SavedStateFault.Locked or SavedStateFault.Forbidden) return new T();
        string text = Store.Get(key);
        if (text.Length == 0) return new T();
        if (TryRead<T>(key, text) is { } stored) return stored;
        Log.Error($"The saved state is kept aside as {Store.KeepAside()}, since \"{key}\" in it cannot be used.");
        // Success leaves Fault as it is, so a readable older text does not stop later saves.
        if (TryRead<T>(key, Store.GetOlder(key)) is { } older) return older;
        // Options and notes begin anew, which is no reason to ask for another player or to save nothing any more.
        if (key is LocalLoadData.UserKey or LocalLoadData.BasementKey) Fault = SavedStateFault.Damaged;
        return new T();
    }

    public T LoadWithoutAddToCached<T>() where T : class, new() => LoadWithoutAddToCached<T>(KeyOf<T>());

    /// <summary>
    /// The first instance under a key stays and a later one is ignored, so changes must be made to
    /// the registered object to be saved.
    /// </summary>
    public void AddToCached<T>(string key, T inst) where T : class => _cache.TryAdd(key, inst);

    public void AddToCached<T>(T inst) where T : class => AddToCached(KeyOf<T>(), inst);

    public void Delete(string key)
    {
        // Otherwise the next PutCached would put the record back into the store.
        _cache.Remove(key);
        Store.Delete(key);
    }

    public void Delete<T>() => Delete(KeyOf<T>());

    public void StoreAllToLocal()
    {
        if (_store is null || Fault != SavedStateFault.None) return;
        PutCached();
        _store.Save();
    }

    public void StoreChanges()
    {
        if (_store is null || Fault != SavedStateFault.None) return;
        PutCached();
        _store.SaveChanges();
    }

    /// <summary>
    /// Without PutCached, changes made to the records since the last save stay out of it.
    /// </summary>
    public void TryAgain() => _store?.SaveChanges();

    public void Dispose() => Flush();

    /// <summary>When all names are taken, the oldest of the second half goes: the last ones may soon be wanted.</summary>
    string MakeRoomForBackup()
    {
        if (Array.Find(_backups, name => !File.Exists(folder[name])) is { } free) return free;
        // 99 / 2 is 49, so game_state.backup to game_state.backup49 stay, and of the other 50 the
        // one written longest ago is deleted.
        string oldest = _backups.Skip(MostBackups / 2).MinBy(name => File.GetLastWriteTimeUtc(folder[name]))!;
        File.Delete(folder[oldest]);
        return oldest;
    }

    bool IsKeptAs(string backup) =>
        File.Exists(folder[backup]) && File.ReadAllBytes(folder[backup]).AsSpan().SequenceEqual(File.ReadAllBytes(folder[FileName]));

    void PutCached()
    {
        foreach (var (key, record) in _cache) Put(key, record);
    }

    void Put(string key, object record) => Put(Store, key, record);

    void Put(EncryptedStore store, string key, object record)
    {
        // One buffer serves all records, so the text of the one before must go first.
        _text.ResetWrittenCount();
        Json.Write(record, _text);
        store.Set(key, _text.WrittenSpan);
    }

    /// <summary>
    /// Gives null for an empty text, and also, with an error in the log, for one that cannot be
    /// read as T. The caller can then turn to its next source.
    /// </summary>
    static T? TryRead<T>(string key, string text) where T : class
    {
        if (text.Length == 0) return null;
        try
        {
            return Json.Read<T>(text);
        }
        catch (Exception error) when (error is JsonException or NotSupportedException)
        {
            Log.Error($"The saved \"{key}\" cannot be read: {error.Message}");
            return null;
        }
    }

    /// <summary>
    /// Uses the name without namespace or type arguments: List&lt;int&gt; and List&lt;string&gt;
    /// would share one key. Renaming a class changes its key, so what was stored under the old name
    /// is no longer found.
    /// </summary>
    static string KeyOf<T>() => "LD_" + typeof(T).Name;
}
