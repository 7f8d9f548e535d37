namespace Drellix.Desktop.Drawing.Flat;

/// <summary>A fog as two flat layers of squares, whose corners carry how thick it is there.</summary>
readonly struct GasField(Fog fog)
{
    /// <summary>Squares along one side.</summary>
    public const int Cells = 14;

    public const int Layers = 2;

    /// <summary>World units from the foot of the fog up to its lower layer, and from there to the upper one.</summary>
    const float Lowest = 0.3f, Apart = 1.1f;

    /// <summary>World units in which it gets thick around the place that it leaves free.</summary>
    const float HoleRim = 1.5f;

    readonly Fog _fog = fog;
    readonly Vector2 _size = fog.Transform.Scale.Flat(), _corner = fog.Transform.Position.Flat() - fog.Transform.Scale.Flat() / 2;
    readonly Vector2 _clear = fog.Transform.Position.Flat() + fog.ClearAt;
    readonly float _foot = fog.BaseHeight + fog.Transform.Position.Z;

    /// <param name="share">Of its width and length.</param>
    public FlatVertex At(Vector2 share, int layer)
    {
        var at = _corner + _size * share;
        // The layers show different parts of the clouds.
        var clouds = at + new Vector2(layer * 31.7f);
        uint paint = FlatVertex.Pack(_fog.Colour.WithAlpha(ThicknessAt(share, at)));
        return new FlatVertex(at.At(_foot - Lowest - layer * Apart), clouds, paint, FlatVertex.Pack(FlatForm.Gas));
    }

    float ThicknessAt(Vector2 share, Vector2 at)
    {
        float toRim = MathF.Min(MathF.Min(share.X, 1 - share.X), MathF.Min(share.Y, 1 - share.Y));
        float rim = MathF.Min(1, 6 * toRim);
        float hole = _fog.ClearRadius > 0 ? Math.Clamp((Vector2.Distance(at, _clear) - _fog.ClearRadius) / HoleRim, 0, 1) : 1;
        return Math.Clamp(_fog.Density * 0.45f * rim * hole, 0, 0.9f);
    }
}
