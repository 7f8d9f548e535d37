namespace Drellix.Desktop.Drawing.Flat;

/// <summary>How a line changes from its beginning to its end.</summary>
/// <param name="pieces">From one of its points to the next.</param>
readonly struct StrokeLook(Stroke stroke, int pieces, Picture picture)
{
    readonly Colour _from = stroke.Colour * stroke.Material.Colour, _to = (stroke.EndColour ?? stroke.Colour) * stroke.Material.Colour;
    readonly float _half = stroke.Width / 2, _endHalf = (stroke.EndWidth ?? stroke.Width) / 2;

    /// <summary>A cut through the line.</summary>
    public Picture Picture => picture;

    /// <param name="place">Pieces from the beginning.</param>
    public float ShareAt(float place) => place / pieces;

    public float HalfWidthAt(float share) => _half + (_endHalf - _half) * share;

    public uint PaintAt(float share) => FlatVertex.Pack(Colour.Mix(_from, _to, share));
}
