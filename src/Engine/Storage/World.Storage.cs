using Drellix.Engine.Storage;

namespace Drellix.Engine.Scenes;

public sealed partial class World
{
    /// <summary>Where the player's state is kept; the host sets it before the first scene. Tests get a folder of their own.</summary>
    [field: AllowNull]
    public PlayerFolder Folder
    {
        get => field ??= new PlayerFolder(Directory.CreateTempSubdirectory("drellix").FullName);
        set;
    }

    [field: AllowNull]
    public Preferences Preferences => field ??= new Preferences(Folder["preferences.json"]);
}
