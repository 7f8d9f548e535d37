namespace Drellix.Engine.Physics;

public sealed class CircleCollider : Collider
{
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

    private protected override Vector2[][] Outline => _circle;

    private protected override float Reach => Radius;
}
