namespace Drellix.Engine.Scenes;

public sealed partial class World
{
    /// <summary>The way round obstacles.</summary>
    public PathFinder Paths => field ??= new PathFinder(this);
}
