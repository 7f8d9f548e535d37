namespace Drellix.Engine.Physics.Contacts;

/// <summary>Two colliders that touch, the older one first.</summary>
struct Pair
{
    public ulong Key;
    public Collider A, B;

    /// <summary>Of both colliders when the contact began: a change of life ends it.</summary>
    public int LifeA, LifeB;

    /// <summary>Towards the first collider.</summary>
    public Vector2 Normal;

    /// <summary>Share of the step after which they met.</summary>
    public float Moment;

    /// <summary>Solids that only graze: enough for a contact to go on, not to begin.</summary>
    public bool IsWeak;

    public bool IsTrigger;

    public bool IsNew;

    /// <summary>Its beginning was dropped, so nobody hears of its end.</summary>
    public bool IsUntold;

    public readonly bool IsCurrent => A.Life == LifeA && B.Life == LifeB;

    public static Pair Of(Collider a, Collider b, Vector2 normal)
    {
        if (a.Number > b.Number) (a, b, normal) = (b, a, -normal);
        return new Pair
        {
            Key = ((ulong)(uint)a.Number << 32) | (uint)b.Number,
            A = a, B = b, LifeA = a.Life, LifeB = b.Life, Normal = normal, IsTrigger = a.Trigger || b.Trigger,
        };
    }
}
