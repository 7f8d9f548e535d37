namespace Drellix.Engine.Storage;

/// <summary>Where a player's saved state, settings and log are kept.</summary>
public sealed class PlayerFolder
{
    public PlayerFolder(string path)
    {
        Path = path;
        Directory.CreateDirectory(path);
    }

    public string Path { get; }

    /// <summary>The usual place on this system. Without Create a fresh home directory gives an empty path.</summary>
    public static PlayerFolder OfGame(string game) =>
        new(System.IO.Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create), game));

    public string this[string file] => System.IO.Path.Combine(Path, file);
}
