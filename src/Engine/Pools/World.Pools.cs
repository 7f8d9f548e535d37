/*
 * Gives each world a PoolBook of its own, created with it.
 */
namespace Drellix.Engine.Scenes;

public sealed partial class World
{
    public PoolBook Pools { get; } = new();
}
