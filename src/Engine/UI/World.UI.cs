namespace Drellix.Engine.Scenes;

public sealed partial class World
{
    /// <summary>All canvases.</summary>
    public UITree UI => field ??= new UITree(this);
}
