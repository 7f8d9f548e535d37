namespace Drellix.Game.PlayerData.Storing;

/// <summary>The saved records by key. They are the live objects that the game changes in place; writing happens at fixed points.</summary>
public interface ILocalDataServices
{
    /// <summary>While there is one, the game runs on new records and nothing is written over the old ones.</summary>
    SavedStateFault Fault { get; }

    /// <summary>Saves a last time. What changes from now on is forgotten at the end of the run.</summary>
    void BeginTrial();

    /// <summary>Opens the store.</summary>
    void Init();

    /// <summary>Looks whether the disk would take a save.</summary>
    bool CanSave();

    /// <summary>The last save did not reach the disk. Known a moment after it, since a worker writes.</summary>
    bool HasFailed { get; }

    /// <summary>Ends when everything saved so far is on the disk, or could not get there.</summary>
    Task WhenWritten();

    /// <summary>Copies the saved state beside itself, before another one takes its place.</summary>
    void KeepBackup();

    /// <summary>Keeps a copy of the player that has never been the one here.</summary>
    /// <param name="basement">None for a new one.</param>
    void KeepBackupOf(UserRecord player, BasementRecord? basement);

    /// <summary>The player goes on without the state that cannot be read.</summary>
    void StartAnew();

    /// <summary>Registers a record; with <paramref name="force"/> its text is put into the store at once.</summary>
    void Save<T>(string key, T data, bool force = false) where T : class;

    void Save<T>(T data, bool force = false) where T : class;

    /// <summary>The registered record, else the stored one or a new one, which is then registered.</summary>
    T Load<T>(string key) where T : class, new();

    T Load<T>() where T : class, new();

    T LoadWithoutAddToCached<T>(string key) where T : class, new();

    T LoadWithoutAddToCached<T>() where T : class, new();

    void AddToCached<T>(string key, T inst) where T : class;

    void AddToCached<T>(T inst) where T : class;

    void Delete(string key);

    void Delete<T>();

    /// <summary>Writes every registered record and saves the file.</summary>
    void StoreAllToLocal();

    /// <summary>The same, but only if a record has changed since the last save.</summary>
    void StoreChanges();

    /// <summary>Gives the disk the last save once more, as it was then.</summary>
    void TryAgain();
}
