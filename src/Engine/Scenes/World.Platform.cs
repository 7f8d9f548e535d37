namespace Drellix.Engine.Scenes;

public sealed partial class World
{
    /// <summary>Shows a page in the program that the system has for it; set by the host.</summary>
    public Action<Uri> OpenAddress { get; set; } = static _ => { };

    /// <summary>Puts a text where other programs can paste it from; set by the host.</summary>
    public Action<string> CopyText { get; set; } = static _ => { };

    public Notices Notices { get; } = new();

    public Pictures Pictures { get; } = new();
}
