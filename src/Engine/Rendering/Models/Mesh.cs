namespace Drellix.Engine.Rendering.Models;

public enum MeshRole
{
    /// <summary>Casts a shadow and has an outline.</summary>
    Figure,
    /// <summary>Walls, rocks and houses: casts a shadow, has no outline.</summary>
    Wall,
    /// <summary>Flat tiles that take the shadows of all others.</summary>
    Ground,
}

/// <summary>
/// A low-poly model at the object's place. The shapes of an object make one by themselves; write it out to set more than
/// they do, or to show another template's model as one piece.
/// </summary>
public sealed class Mesh : Visual
{
    [Setting("Template whose shapes it shows, all in one; nothing takes the shapes of its own object.")]
    public SceneObject? Of
    {
        get;
        set
        {
            field = value;
            KnownData = null;
        }
    }

    [Setting("Figure, Wall or Ground.")] public MeshRole Role { get; set; }

    [Setting("Casts a shadow on the ground.")] public bool Casts { get; set; } = true;

    [Setting("Nothing but its shadow is drawn, as of what lies below the ground.")] public bool Unseen { get; set; }

    [Setting("Width of the dark line around a figure, in canvas units.")] public float Outline { get; set; } = 2;

    [Setting("A figure that opens before what has to be kept in sight, as walls always do; a wall that also opens above it.")] public bool Opens { get; set; }

    /// <summary>Belongs to what has to be <see cref="KeptInSight"/>: whoever drives into it does not cover it.</summary>
    public bool IsKept { get; private set; }

    [Setting("How far the wind bends it, 0 for things that stand still.")] public float Sway { get; set; }

    /// <summary>What is drawn; give it another one to swap the mesh.</summary>
    public MeshData Data
    {
        get => KnownData ??= Of is not null ? World.Meshes.OfTree(Of, Detail) : World.Meshes.OfShapes(Object, Detail);
        set => KnownData = value;
    }

    /// <summary>Null until it was first asked for.</summary>
    internal MeshData? KnownData { get; private set; }

    MeshDetail Detail
    {
        get
        {
            bool isClose = Scenery is not null && (Scenery != World.Scenery || Scenery.MainCamera is { CloseUp: true });
            if (isClose) return MeshDetail.Near;
            return Role == MeshRole.Figure ? MeshDetail.Free : MeshDetail.Standing;
        }
    }

    public override Sphere Bounds
    {
        get
        {
            var (ball, scale) = (Data.Bounds, Transform.Scale);
            return new Sphere(Transform.ToWorld(ball.Centre), ball.Radius * MathF.Max(MathF.Abs(scale.X), MathF.Max(MathF.Abs(scale.Y), MathF.Abs(scale.Z))));
        }
    }

    protected override void Join(Scenery scenery)
    {
        IsKept = Object.GetAbove<KeptInSight>(withInactive: true) is not null;
        scenery.Meshes.Add(this);
    }

    protected override void Leave(Scenery scenery) => scenery.Meshes.Remove(this);
}
