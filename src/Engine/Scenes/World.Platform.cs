namespace Drellix.Engine.Scenes;

public sealed partial class World
{
    /// <summary>Shows a page in the program that the system has for it; set by the host.</summary>
    public Action<Uri> OpenAddress { get; set; } = static _ => { };
}
