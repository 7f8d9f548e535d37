namespace Drellix.Game.Battle.Texts;

/// <summary>
/// Lets hits that follow each other on one spot or one body count on in one number, and so does what repairs the squad. A quick gun would else
/// raise a cloud of them.
/// </summary>
sealed class HitSums
{
    /// <summary>
    /// Seconds for which a number counts on. That of repairs stands over the squad and hides nobody; that of a body counts on until it fades, for
    /// the next one would stand beside it where the body has driven on.
    /// </summary>
    const float Patience = 0.35f, PatienceOfRepairs = 0.6f, PatienceOfBodies = 0.5f;

    /// <summary>World units around the place of a number.</summary>
    const float Reach = 1.2f;

    readonly Number[] _last = new Number[12];
    int _next;

    /// <param name="body">Who was hit; null for a thing, and for what the squad repairs.</param>
    public void Begin(UITextDamage text, DamageType type, Vector3 place, float damage, double now, Component? body = null)
    {
        _last[_next] = new Number { Text = new Held<UITextDamage>(text), Type = type, Place = place, Body = body, Sum = damage, Since = now };
        _next = (_next + 1) % _last.Length;
    }

    /// <param name="damage">Becomes that of all hits together.</param>
    /// <returns>The number that counts on; null where a new one has to begin.</returns>
    public UITextDamage? Find(DamageType type, Vector3 place, ref float damage, double now, Component? body = null)
    {
        foreach (ref var last in _last.AsSpan())
        {
            bool isSameBody = body is not null && last.Body == body;
            float patience = type == DamageType.PlayerHealing ? PatienceOfRepairs : isSameBody ? PatienceOfBodies : Patience;
            if (last.Type != type || now - last.Since > patience) continue;
            if (!isSameBody && Vector3.DistanceSquared(last.Place, place) > Reach * Reach) continue;
            if (last.Text.Value is not { Object.IsActive: true } text) continue;
            damage = last.Sum += damage;
            return text;
        }
        return null;
    }

    struct Number
    {
        public Held<UITextDamage> Text;
        public DamageType Type;
        public Vector3 Place;
        public Component? Body;
        public float Sum;
        public double Since;
    }
}
