namespace Drellix.Engine.Rendering;

/// <summary>
/// What the player must never lose from sight: a wall or a large machine in front of it turns see-through there, and the models below
/// this object are drawn over whoever drives into them.
/// </summary>
public sealed class KeptInSight : Visual
{
    [Setting("How wide they open, from its middle to its rim, in world units.")] public float Radius { get; set; } = 2;

    public override Sphere Bounds => new(Transform.Position, Radius);

    protected override void Join(Scenery scenery) => scenery.Kept.Add(this);

    protected override void Leave(Scenery scenery) => scenery.Kept.Remove(this);
}
