/*
 * Flips IsActive through a tree while gathering its components, then sorts them by class order and
 * runs their hooks from that list. Hooks therefore find the whole tree in its new state already. A
 * hook may switch another tree in turn, because each call takes a list of its own from the spares
 * and gives it back emptied.
 */
namespace Drellix.Engine.Scenes;

/// <summary>Switches whole trees on and off: all created hooks of a tree run before its first enabled hook.</summary>
static class Activation
{
    [ThreadStatic] static Stack<List<Component>>? _spare;

    public static void SwitchOn(SceneObject top)
    {
        var components = Take();
        Collect(top, components);
        ByOrder.Sort(components);
        // A created hook may switch part of the tree off again, so activity is asked anew for each
        // component; SwitchOn asks for itself.
        foreach (var component in components)
            if (component.Object.IsActive) component.Create();
        foreach (var component in components) component.SwitchOn();
        GiveBack(components);
    }

    public static void SwitchOff(SceneObject top)
    {
        if (!top.IsActive) return;
        var components = Take();
        CollectActive(top, components);
        ByOrder.Sort(components);
        foreach (var component in components)
        {
            // Routines stop after the disabled hook, so one started in that hook ends too.
            component.SwitchOff();
            component.StopRoutines();
        }
        GiveBack(components);
    }

    static void Collect(SceneObject scene, List<Component> into)
    {
        // A child whose own switch is off keeps its whole branch asleep.
        if (scene.IsActive || !scene.IsSwitchedOn || scene.IsGone) return;
        scene.IsActive = true;
        foreach (var component in scene.ComponentList) into.Add(component);
        foreach (var child in scene.Transform.ChildList) Collect(child.Object, into);
    }

    static void CollectActive(SceneObject scene, List<Component> into)
    {
        if (!scene.IsActive) return;
        scene.IsActive = false;
        foreach (var component in scene.ComponentList) into.Add(component);
        foreach (var child in scene.Transform.ChildList) CollectActive(child.Object, into);
    }

    static List<Component> Take() => (_spare ??= new()).TryPop(out var list) ? list : new List<Component>(32);

    static void GiveBack(List<Component> list)
    {
        list.Clear();
        _spare!.Push(list);
    }
}
