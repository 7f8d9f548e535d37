namespace Drellix.Game.Battle.Texts;

/// <summary>
/// Lets hits that follow each other on one spot or one body count on in one number, and so does what repairs the squad. A quick gun would else
/// raise a cloud of them.
/// </summary>
sealed class HitSums
{
    /// <summary>
    /// Seconds for which a number counts on. That of repairs hides nobody; that of a body counts on until it fades, for the next one would stand
    /// beside it where the body has driven on.
    /// </summary>
    const float Patience = 0.35f, PatienceOfRepairs = 0.6f, PatienceOfBodies = 0.5f;

    /// <summary>World units around the place of a number.</summary>
    const float Reach = 1.2f;

    readonly Number[] _last = new Number[12];
    int _next;

    /// <param name="body">Who was hit; null for a thing, and for what the squad repairs.</param>
    public void Begin(UITextDamage text, DamageType type, Vector3 place, float damage, double now, Component? body = null)
    {
        var held = body is null ? default : new Held<Component>(body);
        _last[_next] = new Number { Text = new Held<UITextDamage>(text), Type = type, Place = place, Body = held, Sum = damage, Since = now };
        _next = (_next + 1) % _last.Length;
    }

    /// <summary>A body has one number at a time, whatever hits it. A critical hit takes over what the plain ones before have done.</summary>
    /// <param name="damage">Becomes that of all hits together.</param>
    /// <param name="replaced">An older number of the same body, which has to go for the new one.</param>
    /// <returns>The number that counts on; null where a new one has to begin.</returns>
    public UITextDamage? Find(DamageType type, Vector3 place, ref float damage, double now, Component body, out UITextDamage? replaced)
    {
        replaced = null;
        foreach (ref var last in _last.AsSpan())
        {
            if (last.Body.Value != body || last.Text.Value is not { Object.IsActive: true } text) continue;
            bool isRecent = now - last.Since <= PatienceOfBodies;
            if (isRecent) damage = last.Sum += damage;
            if (isRecent && (type == last.Type || type != DamageType.Critical)) return text;
            replaced = text;
            last = default;
            return null;
        }
        return Find(type, place, ref damage, now);
    }

    /// <param name="damage">Becomes that of all hits together.</param>
    /// <returns>The number that counts on; null where a new one has to begin.</returns>
    public UITextDamage? Find(DamageType type, Vector3 place, ref float damage, double now)
    {
        foreach (ref var last in _last.AsSpan())
        {
            float patience = type == DamageType.PlayerHealing ? PatienceOfRepairs : Patience;
            if (last.Type != type || now - last.Since > patience) continue;
            if (Vector3.DistanceSquared(last.Place, place) > Reach * Reach) continue;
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
        public Held<Component> Body;
        public float Sum;
        public double Since;
    }
}
