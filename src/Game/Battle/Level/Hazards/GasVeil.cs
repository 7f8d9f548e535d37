namespace Drellix.Game.Battle.Level;

/// <summary>
/// Shows a square of gas as a thin veil, so that the ground stays visible below it. Squares beside each other flow into one cloud,
/// which ends in puffs with a bright rim and a softer band inside it. Paler swirls lie in it, each of which may cross many squares.
/// </summary>
public sealed class GasVeil : Component
{
    /// <summary>World units: a square, and the pieces of which its end is made.</summary>
    const float Side = 4, Piece = 0.4f;

    /// <summary>Pieces along a square, and how many of them lie beyond it at most.</summary>
    const int Pieces = 10, Beyond = 5;

    /// <summary>World units: how wide the rim is, and how softly two squares flow together.</summary>
    const float Rim = 0.2f, Flow = 0.6f;

    /// <summary>How far the softer band reaches into the gas, and how much of it the swirls leave free.</summary>
    const float Band = 0.8f, Calm = 0.5f;

    /// <summary>World units from the middle of a shelter to its ring. There gas gets deep so steeply that it shows no rim of its own.</summary>
    const float Shelter = 4, Steep = 20;

    [Setting("All but the rim.")] Patch _inside;
    [Setting("The bright end.")] Patch _rim;
    [Setting("What lies next to it.")] Patch _band;
    [Setting("Paler, large and with hard edges.")] Patch _swirls;

    /// <summary>Middles of all squares that are near enough to count, as seen from this one, which comes first.</summary>
    readonly List<Vector2> _near = [Vector2.Zero];

    /// <summary>The same of shelters for which squares were left out.</summary>
    readonly List<Vector2> _shelters = [];

    /// <summary>The same of squares around this one that have neither gas nor a shelter.</summary>
    readonly List<Vector2> _clean = [];

    bool _isDrawn;

    /// <summary>The first one draws all, for each depends on the others.</summary>
    protected override void OnStarted()
    {
        if (_isDrawn) return;
        var veils = World.Scenes.FindAll<GasVeil>();
        var shelters = World.Scenes.FindAll<ShelterInToxicGas>().ConvertAll(static shelter => shelter.Transform.Position.Flat());
        var squares = veils.ConvertAll(static veil => veil.Transform.Position.Flat());
        foreach (var veil in veils)
            if (!veil._isDrawn) veil.Draw(squares, shelters);
    }

    void Draw(List<Vector2> squares, List<Vector2> shelters)
    {
        _isDrawn = true;
        var here = Transform.Position.Flat();
        foreach (var square in squares)
            if (square - here is var way && way != Vector2.Zero && IsWithin(way, 2.5f * Side)) _near.Add(way);
        foreach (var shelter in shelters)
        {
            var way = shelter - here;
            if (IsWithin(way, 2.5f * Side) && !_near.Exists(square => IsWithin(way - square, Shelter + Side / 2 - 0.01f))) _shelters.Add(way);
        }
        for (int y = -1; y <= 1; y++)
            for (int x = -1; x <= 1; x++)
            {
                var square = new Vector2(x, y) * Side;
                if (!_near.Exists(other => IsWithin(other - square, Side / 2)) && !_shelters.Exists(other => IsWithin(other - square, Shelter)))
                    _clean.Add(square);
            }
        var low = new Vector2(-Side / 2);
        List<Vector3> inside = [], rim = [], band = [], swirls = [];
        AddFace(inside, [low.At(0), new(-low.X, low.Y, 0), (-low).At(0), new(low.X, -low.Y, 0)]);
        for (int y = -Beyond; y < Pieces + Beyond; y++)
            for (int x = -Beyond; x < Pieces + Beyond; x++)
            {
                var corner = low + new Vector2(x, y) * Piece;
                bool isInside = x is >= 0 and < Pieces && y is >= 0 and < Pieces;
                if (!isInside && !IsMine(corner + new Vector2(Piece / 2))) continue;
                Vector3[] face = [Measure(corner, here), Measure(corner + new Vector2(Piece, 0), here),
                    Measure(corner + new Vector2(Piece), here), Measure(corner + new Vector2(0, Piece), here)];
                var gas = Cut(face, Rim, 1);
                AddFace(band, Cut(gas, Band, -1));
                AddFace(swirls, Cut([.. gas.Select(at => at with { Z = Swirl(at.Flat() + here) })], Calm, 1));
                if (isInside) continue;
                AddFace(inside, gas);
                AddFace(rim, Cut(Cut(face, 0, 1), Rim, -1));
            }
        Show(_inside, inside);
        Show(_rim, rim);
        Show(_band, band);
        Show(_swirls, swirls);
    }

    static bool IsWithin(Vector2 way, float reach) => MathF.Max(MathF.Abs(way.X), MathF.Abs(way.Y)) < reach;

    static void Show(Patch patch, List<Vector3> corners) => patch.Set([.. corners], [.. Enumerable.Range(0, corners.Count)]);

    /// <summary>In triangles.</summary>
    static void AddFace(List<Vector3> into, ReadOnlySpan<Vector3> face)
    {
        for (int i = 2; i < face.Length; i++)
            foreach (var corner in (ReadOnlySpan<Vector3>)[face[0], face[i - 1], face[i]]) into.Add(corner with { Z = 0 });
    }

    /// <summary>The part of a face that lies deeper in the gas than a limit, or with -1 the other part.</summary>
    static Vector3[] Cut(Vector3[] face, float limit, int side)
    {
        List<Vector3> left = [];
        for (int i = 0; i < face.Length; i++)
        {
            var (from, to) = (face[i], face[(i + 1) % face.Length]);
            float start = (from.Z - limit) * side, end = (to.Z - limit) * side;
            if (start >= 0) left.Add(from);
            if (start >= 0 != end >= 0) left.Add(Vector3.Lerp(from, to, start / (start - end)));
        }
        return [.. left];
    }

    static float DistanceTo(Vector2 square, Vector2 at) => Vector2.Max(Vector2.Abs(at - square) - new Vector2(Side / 2), Vector2.Zero).Length();

    /// <summary>What lies between the squares is drawn by the nearest, and by the lower left one of two.</summary>
    bool IsMine(Vector2 at)
    {
        const float Same = 0.01f;
        float mine = DistanceTo(Vector2.Zero, at);
        if (mine == 0) return false;
        foreach (var square in _near)
        {
            float other = DistanceTo(square, at) - mine;
            if (other < -Same || other < Same && (square.Y < -Same || square.Y < Same && square.X < -Same)) return false;
        }
        return true;
    }

    /// <summary>A place with how deep in the gas it lies, as its third part.</summary>
    Vector3 Measure(Vector2 at, Vector2 here)
    {
        foreach (var shelter in _shelters)
            if (IsWithin(at - shelter, Shelter + 0.01f)) return at.At(Rim + Steep * (Vector2.Distance(at, shelter) - Shelter));
        float all = 0;
        foreach (var square in _near) all += MathF.Exp(-DistanceTo(square, at) / Flow);
        var place = here + at;
        float puffs = 0.2f + 0.32f * (MathF.Abs(MathF.Sin(1.1f * place.X + 0.8f)) + MathF.Abs(MathF.Sin(1.3f * place.Y)));
        return at.At(puffs + Flow * MathF.Log(all) + DepthInside(at));
    }

    /// <summary>How far a place in this square is from the next clean square; 0 beyond this square.</summary>
    float DepthInside(Vector2 at)
    {
        if (DistanceTo(Vector2.Zero, at) > 0) return 0;
        float depth = Side;
        foreach (var square in _clean) depth = MathF.Min(depth, DistanceTo(square, at));
        return depth;
    }

    /// <summary>Long bent streaks that begin and end in points, from -1 to 1.</summary>
    static float Swirl(Vector2 at)
    {
        var bent = at + 1.7f * new Vector2(MathF.Sin(0.52f * at.Y + 0.6f), MathF.Sin(0.47f * at.X + 0.3f * at.Y));
        return MathF.Sin(0.95f * bent.Y + 0.25f * bent.X) * (0.62f + 0.38f * MathF.Sin(0.42f * bent.X - 0.21f * bent.Y));
    }
}
