namespace Drellix.Desktop.Drawing.Flat;

/// <summary>How a line changes from its beginning to its end.</summary>
/// <param name="pieces">From one of its points to the next.</param>
/// <param name="wider">World units on each side.</param>
readonly struct StrokeLook(Stroke stroke, Colour from, Colour to, int pieces, Picture picture, float wider = 0)
{
    readonly Colour _from = from * stroke.Material.Colour, _to = to * stroke.Material.Colour;
    readonly float _half = stroke.Width / 2 + wider, _endHalf = (stroke.EndWidth ?? stroke.Width) / 2 + wider;

    /// <summary>A cut through the line.</summary>
    public Picture Picture => picture;

    /// <param name="place">Pieces from the beginning.</param>
    public float ShareAt(float place) => place / pieces;

    public float HalfWidthAt(float share) => _half + (_endHalf - _half) * share;

    public uint PaintAt(float share) => FlatVertex.Pack(Colour.Mix(_from, _to, share));
}
