namespace Drellix.Engine.Rendering.Flat;

/// <summary>A soft dark spot on the ground below the object; it shrinks and pales with height. Models cast their own shadows besides.</summary>
public sealed class Shadow : Visual
{
    [Setting("Width and length in world units.")] public Vector2 Size { get; set; } = Vector2.One;

    [Setting("How dark it is, 0 to 1.")] public float Strength { get; set; } = 0.35f;

    public override Sphere Bounds => new(Transform.Position.WithZ(0), Size.Length() / 2 * MathF.Abs(Transform.Scale.X));

    protected override void Join(Scenery scenery) => scenery.Shadows.Add(this);

    protected override void Leave(Scenery scenery) => scenery.Shadows.Remove(this);
}
