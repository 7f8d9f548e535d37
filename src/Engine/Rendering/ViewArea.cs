namespace Drellix.Engine.Rendering;

/// <summary>What must be on screen for an object without a look to count as seen.</summary>
public sealed class ViewArea : Visual
{
    [Setting("Width, height and depth, around the object.")] public Vector3 Size { get; set; } = Vector3.One;

    public override Sphere Bounds => new(Transform.Position, (Size * Transform.Scale).Length() / 2);

    protected override void Join(Scenery scenery) => scenery.ViewAreas.Add(this);

    protected override void Leave(Scenery scenery) => scenery.ViewAreas.Remove(this);
}
