namespace Drellix.Engine.Rendering.Shapes;

/// <summary>A flat band through points: roads, tracks, rivers.</summary>
public sealed class Strip : Band
{
    /// <summary>How far a band runs on below another one that hides it, in world units.</summary>
    const float Overlap = 0.2f;

    [Setting("Length of a piece and of the gap after it; 0 for a whole band.")] public float Dash { get; set; }

    [Setting("It begins with a piece in place of a gap, so that two bands side by side take turns.")] public bool PieceFirst { get; set; }

    [Setting("How uneven the rim is, in world units.")] public float Ragged { get; set; }

    [Setting("About how far apart it narrows to nothing, as water in a rut does, in world units; 0 for a band without gaps.")] public float Ebb { get; set; }

    [Setting("About how far before its ends it begins to narrow to a point, as cracks and scratches do, in world units; 0 for ends cut off straight.")]
    public float Taper { get; set; }

    [Setting("About how far before its ends it begins to break up into ever shorter pieces of its full width, as tracks of wheels do, in world units.")]
    public float Fray { get; set; }

    protected override void AddSettings(ref ulong key)
    {
        base.AddSettings(ref key);
        Mix(ref key, Dash);
        Mix(ref key, PieceFirst ? 1 : 0);
        Mix(ref key, Ragged);
        Mix(ref key, Ebb);
        Mix(ref key, Taper);
        Mix(ref key, Fray);
    }

    /// <summary>Whole all along, so that nothing shows through it.</summary>
    bool IsPlain => Dash <= 0 && Ebb <= 0 && Taper <= 0 && Fray <= 0;

    /// <summary>From its middle to where its rim lies at most.</summary>
    float Reach => Width / 2 + Ragged;

    private protected override void Build(MeshBuilder builder, SmoothWay way)
    {
        var hidden = builder.Detail == MeshDetail.Standing && Ebb <= 0 && Taper <= 0 ? Hidden() : default;
        var scatter = new Scatter(7);
        float step = Dash > 0 ? Dash : Ebb > 0 ? 0.5f : 1.5f;
        int steps = way.StepsOf(step);
        float length = steps * step;
        int frayed = Fray > 0 && !way.IsClosed ? Math.Min((int)MathF.Ceiling(Fray / step), steps / 2) : 0;
        var (left, right) = Cut(0);
        var (firstLeft, firstRight) = (left, right);
        for (int i = 1; i <= steps; i++)
        {
            var (nextLeft, nextRight) = way.IsClosed && i == steps ? (firstLeft, firstRight) : Cut(i * step);
            int toEnd = Math.Min(i, steps + 1 - i);
            bool isPiece = Dash <= 0 || i % 2 == (PieceFirst ? 1 : 0);
            if (toEnd > frayed)
            {
                // Others may end a little earlier.
                if (isPiece && hidden.High > hidden.Low && i > 1 && i < steps) AddRims((i - 1) * step, i * step, left, right, nextLeft, nextRight);
                else if (isPiece) Face(builder, left, right, nextLeft, nextRight);
            }
            else if (isPiece && Dash > 0) Crumb((i - 1) * step, (i - 1 + (float)toEnd / (frayed + 1)) * step, 1);
            (left, right) = (nextLeft, nextRight);
        }
        if (frayed > 0 && Dash <= 0)
        {
            Crumble(frayed * step, -1);
            Crumble(length - frayed * step, 1);
        }

        /// <summary>What of a piece lies beside the band that hides its middle.</summary>
        void AddRims(float from, float to, Vector3 left, Vector3 right, Vector3 nextLeft, Vector3 nextRight)
        {
            var (low, high) = hidden;
            if (low > Beside - Reach) Face(builder, left, Across(way, from / length, low), nextLeft, Across(way, to / length, low));
            if (high < Beside + Reach) Face(builder, Across(way, from / length, high), right, Across(way, to / length, high), nextRight);
        }

        /// <summary>From where the band is still whole to its end: the pieces grow shorter, the gaps longer. None is broader than long, like a slab.</summary>
        void Crumble(float from, int heading)
        {
            float end = frayed * step, at = -Width * 0.3f; // The first piece lies over the whole band, which so ends as bluntly.
            var chance = new Scatter((uint)MathF.Abs(100 * Beside + 10 * way.Start.X) + 11); // Else bands side by side would have their gaps in rows.
            while (true)
            {
                float whole = 1 - at / end;
                float next = Math.Min(end, at + end * (0.05f + 0.2f * whole) * chance.Range(0.75f, 1.25f));
                if (next - at < Width) return;
                var (near, far) = (from + heading * at, from + heading * next);
                Crumb(Math.Min(near, far), Math.Max(near, far), 0.6f);
                at = next + end * (0.16f - 0.1f * whole) * chance.Range(0.75f, 1.25f);
            }
        }

        /// <summary>A piece between two places along the way, with blunt ends.</summary>
        void Crumb(float from, float to, float end)
        {
            float blunt = Math.Min(Width * 0.3f, (to - from) / 3);
            int middles = Math.Max(1, (int)MathF.Ceiling((to - from) / 1.5f));
            var (left, right) = Cut(from, end);
            for (int i = 0; i <= middles + 1; i++)
            {
                var (nextLeft, nextRight) = i > middles ? Cut(to, end) : Cut(from + blunt + (to - from - 2 * blunt) * i / middles);
                Face(builder, left, right, nextLeft, nextRight);
                (left, right) = (nextLeft, nextRight);
            }
        }

        (Vector3 Left, Vector3 Right) Cut(float at, float part = 1)
        {
            part *= Fullness(at) * Tip(at);
            return Rims(way, at / length, part * (1 + Jag()), part * (1 + Jag()));
        }

        float Tip(float at) => Taper <= 0 || way.IsClosed ? 1 : Math.Min(1, Math.Min(at, length - at) / Taper);

        float Jag() => Ragged > 0 ? scatter.Range(-1, 1) * Ragged * 2 / Width : 0;
    }

    /// <summary>Between which places across the way it lies below another band of the same object.</summary>
    (float Low, float High) Hidden()
    {
        (float Low, float High) widest = default;
        foreach (var component in Object.Components)
        {
            if (component is not Strip { Enabled: true, IsPlain: true } above || above.At.Y <= At.Y || !RunsAlong(above)) continue;
            float half = above.Width / 2 - above.Ragged - Overlap;
            float low = MathF.Max(above.Beside - half, Beside - Reach), high = MathF.Min(above.Beside + half, Beside + Reach);
            if (high - low > widest.High - widest.Low) widest = (low, high);
        }
        return widest;
    }

    bool RunsAlong(Strip other) =>
        other.Closed == Closed && other.Turn == Turn && other.Mirror == Mirror && Vector2.Distance(new(other.At.X, other.At.Z), new(At.X, At.Z)) < Overlap
        && other.Points.AsSpan().SequenceEqual(Points) && other.Branches.Rows.Length == Branches.Rows.Length
        && other.Branches.Rows.Zip(Branches.Rows).All(static both => both.First.AsSpan().SequenceEqual(both.Second));

    /// <summary>Two waves that seldom agree, so that no two pools are alike; bands side by side begin at places of their own.</summary>
    float Fullness(float at)
    {
        if (Ebb <= 0) return 1;
        float turn = MathF.Tau * (at / Ebb + Beside);
        float level = Math.Clamp(1.8f * MathF.Sin(turn) + 1.3f * MathF.Sin(turn * 0.38f), 0, 1);
        return MathF.Pow(level, 0.25f); // Round ends: pointed ones look like blades.
    }
}
