/*
 * Describes a circle to its base class as one piece without corners and a radius.
 */
namespace Drellix.Engine.Physics;

public sealed class CircleCollider : Collider, IChecked
{
    /// <summary>
    /// One array for all circles, since Place builds new pieces whenever the outline's reference
    /// changes.
    /// </summary>
    static readonly Vector2[][] _circle = [[]];

    [Setting("In world units.")]
    public float Radius
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Touch();
        }
    } = 0.5f;

    public IEnumerable<string> Check()
    {
        if (Radius <= 0) yield return $"radius is {Radius}; nothing would touch it.";
    }

    private protected override Vector2[][] Outline => _circle;

    private protected override float Reach => Radius;
}
