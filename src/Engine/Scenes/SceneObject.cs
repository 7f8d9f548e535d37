namespace Drellix.Engine.Scenes;

/// <summary>
/// A named thing in a scene: a transform, a layer, a tag and components. It counts as active while it and all above it
/// are switched on and its scene is awake.
/// </summary>
public sealed class SceneObject
{
    Container? _ownContainer;
    int _layer;

    /// <summary>Makes an empty object among the top objects of the active scene, or below a parent.</summary>
    public SceneObject(string name, Transform? parent = null) : this(World.Current, name, new Transform())
    {
        Transform.SetParent(parent ?? World.Scenes.Active.Root.Transform, keepWorld: false);
    }

    /// <summary>An object outside every scene, asleep until it gets a parent.</summary>
    internal SceneObject(World world, string name, Transform transform)
    {
        World = world;
        Name = name;
        Transform = transform;
        transform.Object = this;
        Id = world.NextObjectId();
    }

    public World World { get; }

    /// <summary>Stable for the life of the object, and the same in each run that makes the same objects in the same order.</summary>
    public int Id { get; }

    public string Name { get; set; }

    public string Tag { get; set; } = "";

    public Transform Transform { get; }

    public Scene? Scene => Transform.Root.Object.RootOf;

    public IReadOnlyList<Component> Components => ComponentList;

    internal List<Component> ComponentList { get; } = [];

    /// <summary>The object's own switch.</summary>
    public bool IsSwitchedOn { get; private set; } = true;

    /// <summary>Switched on together with all above it, in an awake scene.</summary>
    public bool IsActive { get; internal set; }

    public bool IsGone { get; private set; }

    /// <summary>Names from the top object down, for messages.</summary>
    public string Path => Transform.Parent is { Parent: not null } parent ? $"{parent.Object.Path}/{Name}" : Name;

    public int Layer
    {
        get => _layer;
        set
        {
            if (_layer == value) return;
            _layer = value;
            foreach (var component in ComponentList) component.OnLayerChanged();
        }
    }

    /// <summary>The nearest container: the object's own, that of an object above, the scene's or the project's.</summary>
    public Container Container
    {
        get
        {
            for (var at = Transform; at is not null; at = at.Parent!)
            {
                if (at.Object._ownContainer is { } container) return container;
                if (at.Parent is null) break;
            }
            return World.Project;
        }
    }

    /// <summary>Raised each time a pool hands the object out; 0 for one that no pool made.</summary>
    public int Generation => PoolPlace?.Generation ?? 0;

    internal PoolPlace? PoolPlace { get; set; }

    /// <summary>Set on the root object of a scene.</summary>
    internal Scene? RootOf { get; set; }

    internal bool IsSceneRoot => RootOf is not null;

    internal Container? OwnContainer
    {
        get => _ownContainer;
        set => _ownContainer = value;
    }

    public void SetActive(bool isOn)
    {
        if (IsSwitchedOn == isOn) return;
        IsSwitchedOn = isOn;
        Refresh();
    }

    public T Add<T>() where T : Component, new() => (T)Add(new T());

    public Component Add(Type type) => Add((Component)Activator.CreateInstance(type)!);

    /// <summary>Adds a new component, injects it and, on an active object, creates and enables it at once.</summary>
    public Component Add(Component component)
    {
        Attach(component);
        Container.Inject(component);
        if (!IsActive) return component;
        component.Create();
        component.SwitchOn();
        return component;
    }

    public T? Get<T>() where T : class
    {
        foreach (var component in ComponentList)
            if (component is T found && !component.IsGone) return found;
        return null;
    }

    public Component? Get(Type type)
    {
        foreach (var component in ComponentList)
            if (!component.IsGone && type.IsInstanceOfType(component)) return component;
        return null;
    }

    /// <summary>The component on this object, made when there is none.</summary>
    public T GetOrAdd<T>() where T : Component, new() => Get<T>() ?? Add<T>();

    /// <summary>The nearest one on this object or those above it.</summary>
    public T? GetAbove<T>(bool withInactive = false) where T : class
    {
        for (var at = Transform; at is not null; at = at.Parent)
            if ((withInactive || at.Object.IsActive) && at.Object.Get<T>() is { } found) return found;
        return null;
    }

    /// <summary>The first one on this object or below it, in hierarchy order.</summary>
    public T? GetBelow<T>(bool withInactive = false) where T : class
    {
        if (IsGone || (!withInactive && !IsActive)) return null;
        if (Get<T>() is { } found) return found;
        foreach (var child in Transform.ChildList)
            if (child.Object.GetBelow<T>(withInactive) is { } deeper) return deeper;
        return null;
    }

    public List<T> GetAllBelow<T>(bool withInactive = false) where T : class
    {
        var all = new List<T>();
        GetAllBelow(all, withInactive);
        return all;
    }

    /// <summary>Adds all on this object and below it to the list, in hierarchy order.</summary>
    public void GetAllBelow<T>(List<T> into, bool withInactive = false) where T : class
    {
        if (IsGone || (!withInactive && !IsActive)) return;
        foreach (var component in ComponentList)
            if (component is T found && !component.IsGone) into.Add(found);
        foreach (var child in Transform.ChildList) child.Object.GetAllBelow(into, withInactive);
    }

    /// <summary>Reads as missing at once; its last hooks run at the end of the frame.</summary>
    public void Destroy()
    {
        if (IsGone) return;
        MarkGone();
        World.Graves.Add(this);
    }

    /// <summary>Keeps the object through single scene loads.</summary>
    public void Survive() => Transform.SetParent(World.Scenes.Survivors.Root.Transform);

    /// <summary>Operations that every object offers to content.</summary>
    public void Show() => SetActive(true);

    public void Hide() => SetActive(false);

    /// <summary>Heard from the object's place; things on the canvas have none.</summary>
    public void PlaySound([Names("Sound")] string name)
    {
        if (Transform.GetType() == typeof(Transform)) World.Audio.PlayAt(name, Transform);
        else World.Audio.Play(name);
    }

    internal void Destroy(Component component)
    {
        if (component.IsGone) return;
        component.MarkGone();
        World.Graves.Add(component);
    }

    /// <summary>Adds a component without injection or hooks; they follow when the tree is complete.</summary>
    internal void Attach(Component component)
    {
        component.Object = this;
        ComponentList.Add(component);
    }

    internal void Drop(Component component)
    {
        component.End();
        ComponentList.Remove(component);
    }

    internal void OnComponentSwitched(Component component)
    {
        if (!IsActive || component.IsGone || !component.IsCreated) return;
        if (component.Enabled) component.SwitchOn();
        else component.SwitchOff();
    }

    /// <summary>Brings activity in line with the switches above and here.</summary>
    internal void Refresh()
    {
        bool isActive = IsSwitchedOn && !IsGone && (Transform.Parent is { } parent ? parent.Object.IsActive : RootOf is { IsAwake: true });
        if (isActive == IsActive) return;
        if (isActive) Activation.SwitchOn(this);
        else Activation.SwitchOff(this);
    }

    /// <summary>Ends the tree: disabled and destroyed hooks, then everything that its components own.</summary>
    internal void End()
    {
        Activation.SwitchOff(this);
        EndTree();
        Transform.Detach();
        FallApart();
    }

    void EndTree()
    {
        IsGone = true;
        foreach (var child in Transform.ChildList.ToArray()) child.Object.EndTree();
        foreach (var component in ComponentList.ToArray()) component.End();
        _ownContainer?.Dispose();
    }

    /// <summary>Whoever still knows one part of an ended tree, or of a whole scene, no longer holds all the others.</summary>
    void FallApart()
    {
        foreach (var child in Transform.ChildList) child.Object.FallApart();
        Transform.ChildList.Clear();
        ComponentList.Clear();
    }

    void MarkGone()
    {
        IsGone = true;
        foreach (var component in ComponentList) component.MarkGone();
        foreach (var child in Transform.ChildList) child.Object.MarkGone();
    }

    public override string ToString() => Path;
}
