namespace Drellix.Engine.Scenes;

public sealed partial class World
{
    /// <summary>Collisions and the queries on them.</summary>
    public PhysicsSpace Physics => field ??= new PhysicsSpace(Loop);
}
