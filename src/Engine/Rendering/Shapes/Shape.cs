using System.Runtime.InteropServices;

namespace Drellix.Engine.Rendering.Shapes;

/// <summary>
/// A solid of a model. All shapes of one object are drawn as one mesh; what moves is an object of its own. Models are
/// built standing: x right, y height, z forward.
/// </summary>
[Several]
public abstract class Shape : Component
{
    [Setting("Width, height and depth in world units.")] public Vector3 Size { get; set; } = Vector3.One;

    [Setting("Its middle.")] public Vector3 At { get; set; }

    [Setting("Angles in degrees.")] public Vector3 Turn { get; set; }

    [Setting("Of two colours the first is for faces that look up.")] public Paint Colour { get; set; } = new Colour(0.55f, 0.62f, 0.66f);

    [Setting("Adds the same on the other side.")] public bool Mirror { get; set; }

    [Setting("Shines by itself: 0 not at all, 1 for lamps.")] public float Shine { get; set; }

    /// <summary>Its shadow is smaller than the outline around all its corners.</summary>
    protected virtual bool HasDents => false;

    /// <summary>Around its own middle, of its full size.</summary>
    protected abstract void Build(MeshBuilder builder);

    /// <summary>Folds what a derived class sets besides into the key of its mesh.</summary>
    protected virtual void AddSettings(ref ulong key)
    {
    }

    protected internal override void OnCreated()
    {
        if (Object.Get<Mesh>() is null) Object.Add<Mesh>();
    }

    internal void Build(MeshBuilder builder, in Matrix4x4 place)
    {
        var turn = Rotations.FromEuler(Turn);
        if (!builder.IsWorth(Size, turn, Shine)) return;
        (builder.Paint, builder.Shine) = (Colour, Shine);
        var own = Matrix4x4.CreateFromQuaternion(turn) * Matrix4x4.CreateTranslation(At);
        builder.Place = own * place;
        builder.Up = Vector3.TransformNormal(Vector3.UnitY, place).Normal();
        builder.Begin(HasDents);
        Build(builder);
        if (!Mirror) return;
        builder.Place = own * Matrix4x4.CreateScale(-1, 1, 1) * place;
        builder.Begin(HasDents);
        Build(builder);
    }

    internal void AddTo(ref ulong key)
    {
        var values = new Values(Size, At, Turn, Colour, Mirror ? 1 : 0, Shine, GetType().Name.GetHashCode());
        MeshLibrary.Mix(ref key, MemoryMarshal.AsBytes(new ReadOnlySpan<Values>(in values)));
        AddSettings(ref key);
    }

    protected static void Mix(ref ulong key, float value) => MeshLibrary.Mix(ref key, MemoryMarshal.AsBytes(new ReadOnlySpan<float>(in value)));

    readonly record struct Values(Vector3 Size, Vector3 At, Vector3 Turn, Paint Colour, int Mirror, float Shine, int Class);
}
