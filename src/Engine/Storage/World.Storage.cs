namespace Drellix.Engine.Scenes;

public sealed partial class World
{
    /// <summary>Where the player's state is kept; the host sets it before the first scene. Else it is a folder that ends with the world.</summary>
    [field: AllowNull]
    public PlayerFolder Folder
    {
        get => field ??= LetGoAtEnd(MakeTemporaryFolder());
        set => field = LetGoAtEnd(value);
    }

    [field: AllowNull]
    public Preferences Preferences => field ??= OpenPreferences();

    Preferences OpenPreferences()
    {
        var preferences = new Preferences(Folder["preferences.json"], isReadOnly: !Folder.TryHold());
        LifeToken.Register(preferences.Save);
        return preferences;
    }

    /// <summary>What is registered last runs first, so the last saves come before it.</summary>
    PlayerFolder LetGoAtEnd(PlayerFolder folder)
    {
        LifeToken.Register(folder.LetGo);
        return folder;
    }

    PlayerFolder MakeTemporaryFolder()
    {
        string path = Directory.CreateTempSubdirectory("drellix").FullName;
        LifeToken.Register(() => Directory.Delete(path, recursive: true));
        return new PlayerFolder(path);
    }
}
