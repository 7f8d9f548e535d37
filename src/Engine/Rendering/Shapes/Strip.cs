namespace Drellix.Engine.Rendering.Shapes;

/// <summary>A flat band through points: roads, tracks, rivers. Its height above the ground decides what covers what.</summary>
public sealed class Strip : Shape
{
    [Setting("Across and along, one point after another.", Required = true)] public Vector2[] Points { get; set; } = [];

    [Setting("In world units.")] public float Width { get; set; } = 4;

    [Setting("Length of a piece and of the gap after it; 0 for a whole band.")] public float Dash { get; set; }

    [Setting("It begins with a piece in place of a gap, so that two bands side by side take turns.")] public bool PieceFirst { get; set; }

    [Setting("Paves it: how wide the joints between its stones are, in world units. They lie in courses as long as a piece.")] public float Joint { get; set; }

    [Setting("Which of those stones it has, from one share to another: 0 0.8 leaves every fifth to a band of another colour.")]
    public Between Stones { get; set; } = new(0, 1);

    [Setting("How far to the right of its points it runs, in world units.")] public float Beside { get; set; }

    [Setting("How uneven the rim is, in world units.")] public float Ragged { get; set; }

    [Setting("About how far apart it narrows to nothing, as water in a rut does, in world units; 0 for a band without gaps.")] public float Ebb { get; set; }

    [Setting("About how far before its ends it begins to narrow to a point, as cracks and scratches do, in world units; 0 for ends cut off straight.")]
    public float Taper { get; set; }

    [Setting("About how far before its ends it begins to break up into ever shorter pieces of its full width, as tracks of wheels do, in world units.")]
    public float Fray { get; set; }

    [Setting("It ends where it begins, as a ring.")] public bool Closed { get; set; }

    [Setting("Further bands that leave it, such as side roads: points like its own, with \";\" between two bands.")] public PointRows Branches { get; set; }

    protected override bool HasDents => true;

    protected override void AddSettings(ref ulong key)
    {
        foreach (var way in Branches.Rows.Prepend(Points))
        {
            Mix(ref key, way.Length);
            foreach (var point in way)
            {
                Mix(ref key, point.X);
                Mix(ref key, point.Y);
            }
        }
        Mix(ref key, Closed ? 1 : 0);
        Mix(ref key, Width);
        Mix(ref key, Dash);
        Mix(ref key, PieceFirst ? 1 : 0);
        Mix(ref key, Joint);
        Mix(ref key, Stones.Low);
        Mix(ref key, Stones.High);
        Mix(ref key, Beside);
        Mix(ref key, Ragged);
        Mix(ref key, Ebb);
        Mix(ref key, Taper);
        Mix(ref key, Fray);
    }

    protected override void Build(MeshBuilder builder)
    {
        Build(builder, Points, Closed && Points.Length > 2);
        foreach (var way in Branches.Rows) Build(builder, way, isClosed: false);
    }

    void Build(MeshBuilder builder, Vector2[] points, bool isClosed)
    {
        if (points.Length < 2) return;
        int parts = isClosed ? points.Length : points.Length - 1;
        var scatter = new Scatter(7);
        float step = Dash > 0 ? Dash : Ebb > 0 ? 0.5f : 1.5f;
        int steps = 0;
        for (int i = 0; i < parts; i++) steps += Math.Max(1, (int)MathF.Round(Vector2.Distance(points[i], points[(i + 1) % points.Length]) / step));
        if (Joint > 0 && Dash > 0)
        {
            for (int i = 0; i < steps; i++) Course(i);
            return;
        }
        int frayed = Fray > 0 && !isClosed ? Math.Clamp((int)MathF.Ceiling(Fray / step), 1, steps / 2) : 0;
        var (left, right) = Cut(0);
        var (firstLeft, firstRight) = (left, right);
        for (int i = 1; i <= steps; i++)
        {
            var (nextLeft, nextRight) = isClosed && i == steps ? (firstLeft, firstRight) : Cut((float)i / steps);
            int toEnd = Math.Min(i, steps + 1 - i);
            if (toEnd <= frayed)
            {
                if (Dash > 0 && i % 2 == (PieceFirst ? 1 : 0)) Crumb((i - 1) * step, (i - 1 + (float)toEnd / (frayed + 1)) * step, 1);
            }
            else if (Dash <= 0 || i % 2 == (PieceFirst ? 1 : 0)) Face(left, right, nextLeft, nextRight);
            (left, right) = (nextLeft, nextRight);
        }
        if (frayed > 0 && Dash <= 0)
        {
            Crumble(frayed * step, -1);
            Crumble((steps - frayed) * step, 1);
        }

        void Face(Vector3 left, Vector3 right, Vector3 nextLeft, Vector3 nextRight) =>
            builder.Face((left + right) / 2 - Vector3.UnitY, left, right, nextRight, nextLeft);

        /// <summary>Stones side by side, broader than long, so that no joint runs on from course to course for long.</summary>
        void Course(int course)
        {
            float gap = Joint / 2 / step, stone = step / Width;
            var (left, right) = Cut((course + gap) / steps);
            var (nextLeft, nextRight) = Cut((course + 1 - gap) / steps);
            for (float from = 0, to; from < 1; from = to + Joint / Width)
            {
                to = from + stone * scatter.Range(0.9f, 2);
                if (to > 1 - 0.7f * stone) to = 1;
                if (scatter.Next() is var share && share >= Stones.Low && share < Stones.High)
                    Face(Vector3.Lerp(left, right, from), Vector3.Lerp(left, right, to), Vector3.Lerp(nextLeft, nextRight, from), Vector3.Lerp(nextLeft, nextRight, to));
            }
        }

        /// <summary>From where the band is still whole to its end: the pieces grow shorter, the gaps longer. None is broader than long, like a slab.</summary>
        void Crumble(float from, int heading)
        {
            float length = frayed * step, at = -Width * 0.3f; // The first piece lies over the whole band, which so ends as bluntly.
            var chance = new Scatter((uint)MathF.Abs(100 * Beside + 10 * points[0].X) + 11); // Else bands side by side would have their gaps in rows.
            while (true)
            {
                float whole = 1 - at / length;
                float next = Math.Min(length, at + length * (0.05f + 0.2f * whole) * chance.Range(0.75f, 1.25f));
                if (next - at < Width) return;
                var (start, end) = (from + heading * at, from + heading * next);
                Crumb(Math.Min(start, end), Math.Max(start, end), 0.6f);
                at = next + length * (0.16f - 0.1f * whole) * chance.Range(0.75f, 1.25f);
            }
        }

        /// <summary>A piece between two places along the way, with blunt ends.</summary>
        void Crumb(float from, float to, float end)
        {
            float blunt = Math.Min(Width * 0.3f, (to - from) / 3);
            int middles = Math.Max(1, (int)MathF.Ceiling((to - from) / 1.5f));
            var (left, right) = Cut(from / (steps * step), end);
            for (int i = 0; i <= middles + 1; i++)
            {
                float at = i > middles ? to : from + blunt + (to - from - 2 * blunt) * i / middles;
                var (nextLeft, nextRight) = Cut(at / (steps * step), i > middles ? end : 1);
                Face(left, right, nextLeft, nextRight);
                (left, right) = (nextLeft, nextRight);
            }
        }

        /// <summary>Both rims at a share of the way, which bends smoothly through the points.</summary>
        (Vector3 Left, Vector3 Right) Cut(float share, float part = 1)
        {
            float at = share * parts;
            int from = Math.Min((int)at, parts - 1);
            Vector2 a = At(from - 1), b = At(from), c = At(from + 1), d = At(from + 2);
            float t = at - from;
            var place = 0.5f * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * (t * t) + (3 * b - a - 3 * c + d) * (t * t * t));
            var way = (0.5f * (c - a + 2 * (2 * a - 5 * b + 4 * c - d) * t + 3 * (3 * b - a - 3 * c + d) * (t * t))).Normal();
            var across = new Vector2(way.Y, -way.X);
            place += across * Beside;
            var side = across * (Width / 2 * Fullness(share * steps * step) * Tip(share) * part);
            var (left, right) = (place - side * (1 + Jag()), place + side * (1 + Jag()));
            return (new Vector3(left.X, 0, left.Y), new Vector3(right.X, 0, right.Y));
        }

        Vector2 At(int index) => isClosed ? points[(index + points.Length) % points.Length] : points[Math.Clamp(index, 0, points.Length - 1)];

        /// <summary>Two waves that seldom agree, so that no two pools are alike; bands side by side begin at places of their own.</summary>
        float Fullness(float way)
        {
            if (Ebb <= 0) return 1;
            float turn = MathF.Tau * (way / Ebb + Beside);
            float level = Math.Clamp(1.8f * MathF.Sin(turn) + 1.3f * MathF.Sin(turn * 0.38f), 0, 1);
            return MathF.Pow(level, 0.25f); // Round ends: pointed ones look like blades.
        }

        float Tip(float share) => Taper <= 0 || isClosed ? 1 : Math.Min(1, Math.Min(share, 1 - share) * steps * step / Taper);

        float Jag() => Ragged > 0 ? scatter.Range(-1, 1) * Ragged * 2 / Width : 0;
    }
}
