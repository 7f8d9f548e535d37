namespace Drellix.Engine.Rendering;

/// <summary>Something that can be seen. It joins its scenery while it is switched on, and knows whether a camera sees it.</summary>
public abstract class Visual : Component
{
    /// <summary>Values of its own; give several looks the same material to change them as one.</summary>
    [Setting("Colour, dissolveAmount, health, arc and the like of this one alone.")]
    public Material Material
    {
        get => field ??= new Material();
        set;
    }

    /// <summary>Some camera's picture holds a part of it.</summary>
    public bool IsInView { get; private set; }

    /// <summary>What it is drawn with: that of the stage above it, else the world's.</summary>
    public Scenery Scenery { get; private set; } = null!;

    /// <summary>By how much it is drawn beside its place. Rules never see it.</summary>
    public Vector3 Aside { get; set; }

    /// <summary>The same for a moment, as it is shaken; both add up.</summary>
    public Vector3 Shake { get; set; }

    /// <summary>Where it is drawn, as seen from its place; see <see cref="Rendering.Glide"/>.</summary>
    public Vector3 Behind => Glide.Behind(World.Loop.StepShare) + Aside + Shake;

    /// <summary>Place in its registry.</summary>
    internal int Slot;

    internal Glide Glide;

    /// <summary>A ball around all that is drawn, in the world.</summary>
    public abstract Sphere Bounds { get; }

    protected internal override void OnEnabled()
    {
        Scenery = Object.GetAbove<Stage>(withInactive: true)?.Scenery ?? World.Scenery;
        Glide = default;
        Join(Scenery);
    }

    protected internal override void OnDisabled()
    {
        Leave(Scenery);
        if (IsInView) SetInView(false);
    }

    protected abstract void Join(Scenery scenery);

    protected abstract void Leave(Scenery scenery);

    /// <summary>The object has come into view with its first look, and has left it with its last.</summary>
    internal void SetInView(bool isSeen)
    {
        bool wasSeen = IsObjectSeen();
        IsInView = isSeen;
        if (IsObjectSeen() == wasSeen) return;
        var components = Object.Components;
        for (int i = 0; i < components.Count; i++)
        {
            if (components[i] is not IViewListener listener || !listener.IsAlive()) continue;
            if (isSeen) Guard.Run(components[i], static each => ((IViewListener)each).OnCameIntoView());
            else Guard.Run(components[i], static each => ((IViewListener)each).OnLeftView());
        }
    }

    bool IsObjectSeen()
    {
        var components = Object.Components;
        for (int i = 0; i < components.Count; i++)
            if (components[i] is Visual { IsInView: true }) return true;
        return false;
    }
}
