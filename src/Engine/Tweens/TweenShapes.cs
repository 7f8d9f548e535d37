namespace Drellix.Engine.Tweens;

/// <summary>Movements that come back to where they began. All shares are of the whole time, 0 to 1.</summary>
static class TweenShapes
{
    /// <summary>So many equal arcs, 1 high.</summary>
    public static float Jump(float share, int count)
    {
        float way = share * Math.Max(1, count) % 1;
        return share >= 1 ? 0 : 4 * way * (1 - way);
    }

    /// <summary>
    /// Out at once to about 1, then to and fro, dying away. <paramref name="swings"/> counts half swings, at least two;
    /// <paramref name="elasticity"/> is how far it goes to the other side.
    /// </summary>
    public static float Punch(float share, float swings, float elasticity)
    {
        if (share is <= 0 or >= 1) return 0;
        float value = MathF.Sin(MathF.PI * MathF.Max(2, MathF.Truncate(swings)) * share) * (1 - share);
        return value < 0 ? value * elasticity : value;
    }

    /// <summary>
    /// Throws from side to side, dying away. It draws its own chance, so that a shake never changes the course of a seeded run.
    /// </summary>
    /// <param name="randomness">Degrees by which a throw may miss the opposite side.</param>
    public static TweenValue Shake(in TweenValue strength, float share, float throws, float randomness, int seed)
    {
        if (share is <= 0 or >= 1) return default;
        float at = share * MathF.Max(2, MathF.Truncate(throws));
        int last = (int)at;
        float way = at - last;
        way = way * way * (3 - 2 * way);
        var (from, to) = (Throw(last, randomness, seed), Throw(last + 1, randomness, seed));
        var value = from + (to - from) * way;
        float fade = 1 - share;
        return new TweenValue(strength.X * value.X * fade, strength.Y * value.Y * fade, strength.Z * value.Z * fade);
    }

    static Vector3 Throw(int number, float randomness, int seed)
    {
        if (number == 0) return default;
        float angle = Chance(seed) * 180 + number * 180 + Chance(seed + number * 31) * randomness;
        return Angles.DirectionFromRight(angle).At(Chance(seed + number * 57));
    }

    /// <summary>From -1 to 1, always the same for one number.</summary>
    static float Chance(int number)
    {
        uint bits = (uint)number * 0x9E3779B9u;
        bits = (bits ^ bits >> 15) * 0x85EBCA6Bu;
        return (bits ^ bits >> 13) / (float)uint.MaxValue * 2 - 1;
    }
}
