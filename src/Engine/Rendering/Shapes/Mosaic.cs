/*
 * Covers a flat rectangle with uneven triangles, each painted in its own tone, in one of two ways.
 * Alone, Build lays a grid fitted to the size and draws its chances in sequence from a Scatter.
 * Joined, BuildJoined takes cells of an endless pattern around the object's place, gets each
 * chance from the cell's numbers, and trims the triangles with Cut. Both ways colour through Tone
 * and set the builder's Paint just before the face it is meant for.
 */
namespace Drellix.Engine.Rendering.Shapes;

/// <summary>Flat ground of uneven triangles in slightly different tones; its width and depth are its size.</summary>
public sealed class Mosaic : Shape
{
    [Setting("Length of a side of the triangles in world units.")] public float Cell { get; set; } = 1.7f;

    [Setting("How much the tones differ, as a share.")] public float Vary { get; set; } = 0.035f;

    [Setting("Share of the ground that takes the second colour, in patches.")] public float Patches { get; set; } = 0.25f;

    [Setting("Another number makes another pattern.")] public int Seed { get; set; } = 1;

    [Setting("Its pattern is that of the whole map, so that pieces side by side join without a seam. For ground that is turned up, at its full scale.")]
    public bool Joined { get; set; }

    Vector2 Place
    {
        // World x and y, so local depth is taken to run along world y, as on ground that is turned
        // up.
        get
        {
            var place = Object.Transform.ToWorld(At);
            return new Vector2(place.X, place.Y);
        }
    }

    protected override void AddSettings(ref ulong key)
    {
        // The place shapes the mesh only when joined. Left out otherwise, it lets equal fields at
        // different places share one mesh.
        if (Joined)
        {
            Mix(ref key, Place.X);
            Mix(ref key, Place.Y);
        }
        Mix(ref key, Cell);
        Mix(ref key, Vary);
        Mix(ref key, Patches);
        Mix(ref key, Seed);
    }

    protected override void Build(MeshBuilder builder)
    {
        if (Joined)
        {
            BuildJoined(builder, Place);
            return;
        }
        // Rounding up makes the cells fit the size exactly: 10 wide with cells of 1.7 gives 6
        // columns of about 1.67. Beyond the upper limits the cells grow instead.
        int columns = Math.Clamp((int)MathF.Ceiling(Size.X / Cell), 1, 200), rows = Math.Clamp((int)MathF.Ceiling(Size.Z / Cell), 1, 400);
        var scatter = new Scatter((uint)Seed);
        var corners = new Vector3[(columns + 1) * (rows + 1)];
        for (int row = 0; row <= rows; row++)
            for (int column = 0; column <= columns; column++)
            {
                // The rim stays straight, so that fields can join.
                float x = column + (column == 0 || column == columns ? 0 : scatter.Range(-0.27f, 0.27f));
                // A corner on a side rim may still slide along that rim. Moves of up to 0.27 of a
                // cell leave neighbours in a row or column at least 0.46 apart, so they cannot
                // swap places.
                float z = row + (row == 0 || row == rows ? 0 : scatter.Range(-0.27f, 0.27f));
                corners[row * (columns + 1) + column] = new Vector3((x / columns - 0.5f) * Size.X, 0, (z / rows - 0.5f) * Size.Z);
            }
        for (int row = 0; row < rows; row++)
            for (int column = 0; column < columns; column++)
            {
                int at = row * (columns + 1) + column;
                var (a, b, c, d) = (corners[at], corners[at + 1], corners[at + columns + 2], corners[at + columns + 1]);
                // The diagonal changes direction from cell to cell like the colours of a
                // chessboard, which avoids long parallel lines.
                if ((row + column) % 2 == 0)
                {
                    Add(builder, scatter, a, b, c);
                    Add(builder, scatter, a, c, d);
                }
                else
                {
                    Add(builder, scatter, a, b, d);
                    Add(builder, scatter, b, c, d);
                }
            }
    }

    void Add(MeshBuilder builder, Scatter scatter, Vector3 a, Vector3 b, Vector3 c)
    {
        var middle = (a + b + c) / 3;
        builder.Paint = Tone(middle, scatter.Range(-Vary, Vary));
        builder.Face(middle - Vector3.UnitY, a, b, c);
    }

    Colour Tone(Vector3 middle, float change)
    {
        // The wave stays within -1.6 and 1.6, and a larger Patches lowers the limit it must pass:
        // 0.25 sets it at 0.5. Being smooth, it gives neighbouring triangles mostly the same
        // colour, hence patches.
        float wave = MathF.Sin(middle.X * 0.31f + Seed) * MathF.Sin(middle.Z * 0.23f + Seed * 2) + MathF.Sin(middle.X * 0.13f - middle.Z * 0.17f) * 0.6f;
        return (wave > 1 - Patches * 2 ? Colour.Foot : Colour.Top).Times(1 + change);
    }

    /// <summary>Cuts its own part out of a pattern that has no end.</summary>
    void BuildJoined(MeshBuilder builder, Vector2 place)
    {
        var half = new Vector2(Size.X, Size.Z) / 2;
        var (low, high) = ((place - half) / Cell, (place + half) / Cell);
        // Corners stray up to 0.27 of a cell, so one more cell on each side is visited, lest a
        // triangle reaching in from outside be missed.
        for (int row = (int)MathF.Floor(low.Y) - 1; row <= high.Y + 1; row++)
            for (int column = (int)MathF.Floor(low.X) - 1; column <= high.X + 1; column++)
            {
                var (a, b, c, d) = (Corner(column, row), Corner(column + 1, row), Corner(column + 1, row + 1), Corner(column, row + 1));
                bool isRising = (row + column) % 2 == 0;
                AddCut(Chance(column, row, 3), a, b, isRising ? c : d);
                AddCut(Chance(column, row, 4), isRising ? a : b, c, d);
            }

        // Corners are placed in the pattern first and only then moved into the object's own space.
        // Pieces side by side thus get the same corners, provided their Cell and Seed agree.
        Vector3 Corner(int column, int row) =>
            new((column + Chance(column, row, 1) * 0.27f) * Cell - place.X, 0, (row + Chance(column, row, 2) * 0.27f) * Cell - place.Y);

        void AddCut(float chance, Vector3 a, Vector3 b, Vector3 c)
        {
            // Each of the four cuts adds at most one corner to a convex outline, so a triangle
            // ends with no more than 7 and 8 places are enough. The two buffers swap roles with
            // each cut, and the fourth result lands back in corners.
            Span<Vector3> corners = stackalloc Vector3[8], cut = stackalloc Vector3[8];
            (corners[0], corners[1], corners[2]) = (a, b, c);
            int count = Cut(corners[..3], cut, Vector3.UnitX, half.X);
            count = Cut(cut[..count], corners, -Vector3.UnitX, half.X);
            count = Cut(corners[..count], cut, Vector3.UnitZ, half.Y);
            count = Cut(cut[..count], corners, -Vector3.UnitZ, half.Y);
            if (count < 3) return;
            // Taken from the whole triangle, not from what is left of it, so that both parts of
            // one split between two pieces get the same tone.
            var middle = (a + b + c) / 3;
            builder.Paint = Tone(middle + new Vector3(place.X, 0, place.Y), chance * Vary);
            builder.Face(middle - Vector3.UnitY, corners[..count]);
        }
    }

    /// <summary>Keeps what lies no further than the limit along an axis; returns how many corners that has.</summary>
    static int Cut(ReadOnlySpan<Vector3> corners, Span<Vector3> kept, Vector3 axis, float limit)
    {
        int count = 0;
        for (int i = 0; i < corners.Length; i++)
        {
            // Walks the edges in order and adds a corner where one crosses the limit. With a limit
            // of 5, an edge from 4 to 6 has 1 and -1 left, so it is cut halfway, at 5. An empty
            // outline gives 0.
            var (from, to) = (corners[i], corners[(i + 1) % corners.Length]);
            float left = limit - Vector3.Dot(from, axis), next = limit - Vector3.Dot(to, axis);
            if (left >= 0) kept[count++] = from;
            if (left >= 0 != next >= 0) kept[count++] = Vector3.Lerp(from, to, left / (left - next));
        }
        return count;
    }

    /// <summary>From -1 to 1, always the same for a place of the pattern.</summary>
    float Chance(int column, int row, int use)
    {
        // Mixed from the place alone, unlike a Scatter, whose values depend on how many were drawn
        // before. The uses 1 to 4 stay below 8, so no use of one seed falls on that of another.
        uint mixed = (uint)(column * 73856093 ^ row * 19349663 ^ (Seed * 8 + use) * 83492791);
        mixed = (mixed ^ mixed >> 15) * 0x85EBCA6B;
        mixed = (mixed ^ mixed >> 13) * 0xC2B2AE35;
        return (mixed ^ mixed >> 16) * (2f / uint.MaxValue) - 1;
    }
}
