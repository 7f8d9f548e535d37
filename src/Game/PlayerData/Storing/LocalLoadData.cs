namespace Drellix.Game.PlayerData.Storing;

public interface ILoadData
{
    /// <summary>Settings, player and base, in this order.</summary>
    void Load();

    /// <summary>There was no saved player.</summary>
    bool IsFirstLoad();
}

/// <summary>Reads the saved records into the instances that the whole game shares, mends them and registers them for saving.</summary>
public sealed class LocalLoadData(UserRecord user, GameSettings settings, BasementRecord basement, ILocalDataServices store) : ILoadData
{
    public const string UserKey = "user_record", BasementKey = "basement_data", SettingsKey = "game_settings";

    static readonly Lazy<Task> _practice = new(static () => Task.Run(ReadAndWriteOnce));

    bool _isFirstLoad;

    public bool IsFirstLoad() => _isFirstLoad;

    public void Load()
    {
        LoadGameSettings();
        LoadUserRecord();
        LoadBasementData();
        Practise();
    }

    /// <summary>
    /// The first reading and writing of each class takes long. A worker does it while the first scene is made, so that neither
    /// the start nor a save has to wait.
    /// </summary>
    public static void Practise() => _ = _practice.Value;

    static void ReadAndWriteOnce()
    {
        Json.Copy(Json.Example<GameSettings>());
        Json.Copy(Json.Example<UserRecord>());
        Json.Copy(Json.Example<BasementRecord>());
        Json.Copy(Json.Example<OpenTrades>());
        // The preferences.
        Json.Copy(Json.Example<Dictionary<string, string>>());
    }

    void LoadGameSettings()
    {
        settings.Init(store.LoadWithoutAddToCached<GameSettings>(SettingsKey));
        store.AddToCached(SettingsKey, settings);
    }

    void LoadUserRecord()
    {
        var stored = store.LoadWithoutAddToCached<UserRecord>(UserKey);
        _isFirstLoad = stored.Data is null;
        stored.InitMissing();
        (user.Info, user.Data, user.AuthInfo, user.Other) = (stored.Info!, stored.Data!, stored.AuthInfo!, stored.Other!);
        user.Validate();
        store.AddToCached(UserKey, user);
    }

    void LoadBasementData()
    {
        var stored = store.LoadWithoutAddToCached<BasementRecord>(BasementKey);
        stored.InitMissing();
        stored.ToLocal(basement);
        store.AddToCached(BasementKey, basement);
    }
}
