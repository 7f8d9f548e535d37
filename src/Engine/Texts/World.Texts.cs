namespace Drellix.Engine.Scenes;

public sealed partial class World
{
    /// <summary>The texts of the content files.</summary>
    public TextBook Texts { get; } = new();
}
