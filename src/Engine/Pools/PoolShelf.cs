namespace Drellix.Engine.Pools;

/// <summary>The idle objects of one template.</summary>
sealed class PoolShelf(SceneObject template)
{
    public SceneObject Template { get; } = template;

    public Stack<SceneObject> Idle { get; } = new();

    public int Made { get; set; }
}
