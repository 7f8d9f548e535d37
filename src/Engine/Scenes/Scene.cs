namespace Drellix.Engine.Scenes;

/// <summary>One loaded scene: a root object, whose children are the scene's top objects, and a container.</summary>
public sealed class Scene
{
    readonly CancellationTokenSource _life = new();

    internal Scene(string name, SceneObject root)
    {
        (Name, Root) = (name, root);
        root.RootOf = this;
    }

    public string Name { get; }

    public SceneObject Root { get; }

    public Container Container => Root.Container;

    /// <summary>Fires when the scene is unloaded; tasks without a token of their own end with it.</summary>
    public CancellationToken LifeToken => _life.Token;

    public bool IsLoaded { get; private set; } = true;

    internal bool IsAwake { get; private set; }

    internal void Wake()
    {
        IsAwake = true;
        Root.Refresh();
    }

    internal void End()
    {
        IsLoaded = false;
        _life.Cancel();
        Root.End();
    }
}
