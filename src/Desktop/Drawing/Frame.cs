using Mesh = Drellix.Engine.Rendering.Models.Mesh;

namespace Drellix.Desktop.Drawing;

/// <summary>One picture of a scenery: who looks, from where, how large.</summary>
public readonly struct Frame(Scenery scenery, Camera camera, View view, Vector2 size, float scale, float time)
{
    public Scenery Scenery { get; } = scenery;

    public View View { get; } = view;

    /// <summary>In pixels.</summary>
    public Vector2 Size { get; } = size;

    /// <summary>Pixels for one canvas unit.</summary>
    public float Scale { get; } = scale;

    /// <summary>Seconds, for what drifts and sways.</summary>
    public float Time { get; } = time;

    /// <summary>Shadows fall on a ground that was drawn; else the picture stays see-through.</summary>
    public bool HasGround { get; } = camera.Background.A > 0;

    /// <summary>Where the middle of the picture meets the ground.</summary>
    public Vector2 Middle { get; } = (Vectors.MeetPlane(view.Position, view.Forward, 0) ?? view.Position).Flat();

    /// <summary>Pixels that one unit takes at a place.</summary>
    public float PixelsAt(Vector3 place) => Size.X / View.WidthAt(place);

    public bool Sees(Visual look) => (camera.Sees & Layers.Bit(look.Object.Layer)) != 0;

    /// <summary>False when the box around it lies outside the picture for sure. The ball around a long piece of ground reaches far beyond that.</summary>
    public bool Reaches(Mesh mesh)
    {
        var (low, high) = mesh.Data.Box;
        int outside = 0b1111;
        for (int corner = 0; corner < 8 && outside != 0; corner++)
        {
            var place = new Vector3((corner & 1) == 0 ? low.X : high.X, (corner & 2) == 0 ? low.Y : high.Y, (corner & 4) == 0 ? low.Z : high.Z);
            var at = Vector4.Transform(mesh.Transform.ToWorld(place) + mesh.Behind, View.Matrix);
            outside &= (at.X < -at.W ? 1 : 0) | (at.X > at.W ? 2 : 0) | (at.Y < -at.W ? 4 : 0) | (at.Y > at.W ? 8 : 0);
        }
        return outside == 0;
    }
}
