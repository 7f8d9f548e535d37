namespace Drellix.Engine.Injection;

/// <summary>
/// Gives a finished, sleeping tree its services: installers are injected and run first, then every component, then what is
/// bound at start is made. An object with installers has a container of its own for everything below it.
/// </summary>
public static class Assembly
{
    public static void Inject(SceneObject top, Container around)
    {
        if (top.OwnContainer is null && (top.IsSceneRoot || HasInstaller(top))) top.OwnContainer = around.MakeChild(top.Name, top);
        var container = top.OwnContainer ?? around;

        foreach (var component in top.Components.ToArray())
            if (component is IInstaller && !component.IsInjected)
                Guard.Run(component, container, static (each, services) => services.Install((IInstaller)each));
        foreach (var component in top.Components.ToArray())
            if (!component.IsInjected) Guard.Run(component, container, static (each, services) => services.Inject(each));
        foreach (var child in top.Transform.ChildList.ToArray()) Inject(child.Object, container);
        top.OwnContainer?.MakeAtStart();
    }

    /// <summary>Runs the start hooks of all containers of a tree, outer ones first.</summary>
    public static void Start(SceneObject top)
    {
        top.OwnContainer?.Start();
        foreach (var child in top.Transform.ChildList.ToArray()) Start(child.Object);
    }

    static bool HasInstaller(SceneObject top)
    {
        foreach (var component in top.ComponentList)
            if (component is IInstaller) return true;
        return false;
    }
}
