namespace Drellix.Engine.Scenes;

/// <summary>How a game begins; the content holds one.</summary>
public sealed class GameStart
{
    /// <summary>Of the one thing of this class in the content.</summary>
    public const string Name = "game";

    [Setting("The first scene.", Required = true)] public string Scene { get; private set; } = "";

    [Setting("Fills the container that all scenes share.")] public IInstaller? Project { get; private set; }
}
