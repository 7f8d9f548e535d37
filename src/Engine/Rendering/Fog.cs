namespace Drellix.Engine.Rendering;

/// <summary>A field of drifting gas or dust, as large as the object's scale, with a clear circle in it.</summary>
public sealed class Fog : Visual
{
    [Setting("How thick it is; 1 hides about half of the ground.")] public float Density { get; set; } = 1;

    [Setting("Height of its foot, as z in the object's own space.")] public float BaseHeight { get; set; }

    [Setting("Radius of the clear circle in world units; 0 for none.")] public float ClearRadius { get; set; }

    [Setting("Middle of the clear circle, as seen from the object, in world units.")] public Vector2 ClearAt { get; set; }

    [Setting("Of the gas.")] public Colour Colour { get; set; } = new(0.55f, 0.75f, 0.35f);

    public override Sphere Bounds => new(Transform.Position, Transform.Scale.Length() / 2);

    protected override void Join(Scenery scenery) => scenery.Fogs.Add(this);

    protected override void Leave(Scenery scenery) => scenery.Fogs.Remove(this);
}
