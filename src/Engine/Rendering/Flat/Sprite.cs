namespace Drellix.Engine.Rendering.Flat;

public enum SpriteFacing
{
    /// <summary>Lies in the object's own plane, its right and up: on the map for an object without a turn.</summary>
    Plane,
    /// <summary>Always shows its whole face and stays upright in the picture.</summary>
    Camera,
    /// <summary>Points along the object's forward axis and turns about it to show its face; for long shots.</summary>
    Heading,
}

/// <summary>A flat picture in the world, such as a bullet, a mark on the ground or a bar.</summary>
public sealed class Sprite : FlatVisual
{
    [Setting("Name of the picture; \"fx/bar\" and \"fx/arc\" show the material's health and arc, \"fx/zone\", \"fx/pool\" and \"fx/range\" a danger.",
        Names = DrawnPictures.Kind)]
    public string Icon { get; set; } = "fx/disc";

    [Setting("Width and height in world units.")] public Vector2 Size { get; set; } = Vector2.One;

    [Setting("Plane, Camera or Heading.")] public SpriteFacing Facing { get; set; }

    [Setting("Columns and rows of a picture that holds several; the material's offset says which one is shown.")]
    public Vector2 Tiles { get; set; } = Vector2.One;

    [Setting("Width of the picture \"fx/arc\", as a share of its radius.")] public float Rim { get; set; } = 0.15f;

    public override Sphere Bounds
    {
        get
        {
            var scale = Transform.Scale;
            return new Sphere(Transform.Position, Size.Length() / 2 * MathF.Max(MathF.Abs(scale.X), MathF.Abs(scale.Y)));
        }
    }

    protected override void Join(Scenery scenery) => scenery.Sprites.Add(this);

    protected override void Leave(Scenery scenery) => scenery.Sprites.Remove(this);
}
