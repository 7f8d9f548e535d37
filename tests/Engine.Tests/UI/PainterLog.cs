/*
 * Records drawing calls as short text that tests can compare. Draw clears the list, lets the
 * world's UI call back into the IPainter methods, and returns the lines joined by "; ", which Last
 * gives again until the next Draw.
 */
using System.Globalization;

namespace Drellix.Engine.Tests.UI;

/// <summary>Writes down what is drawn, in canvas units.</summary>
sealed class PainterLog : IPainter
{
    Matrix3x2 _transform = Matrix3x2.Identity;
    /// <summary>
    /// Clips open at the moment. It may never fall below zero and must be zero when Draw ends, so
    /// an unmatched push or pop fails the test.
    /// </summary>
    int _cuts;

    public List<string> Lines { get; } = [];

    public string Last => string.Join("; ", Lines);

    public Matrix3x2 Transform { set => _transform = value; }

    public float Alpha { get; set; }

    public float Grey { get; set; }

    public void Plate(Vector2 min, Vector2 size, in PlateLook look) => Write("plate", min, size);

    public void Icon(Vector2 min, Vector2 size, string name, Paint first, Paint? second = null) => Write(name, min, size);

    public void Sector(Vector2 centre, float radius, float inner, float fromDegrees, float toDegrees, Paint fill) =>
        Write("sector", centre, new Vector2(radius));

    public void Text(Vector2 baseline, ReadOnlySpan<char> text, in FontLook font) => Write($"\"{text}\" {font.Size:0}", baseline, null);

    public void Picture(Vector2 min, Vector2 size, object source, Colour tint) => Write("picture", min, size);

    public void PushClip(Vector2 min, Vector2 size)
    {
        _cuts++;
        Write("cut", min, size);
    }

    public void PopClip() => Assert.True(--_cuts >= 0);

    public string Draw(World world)
    {
        Lines.Clear();
        world.UI.Draw(this);
        Assert.Equal(0, _cuts);
        return Last;
    }

    /// <summary>
    /// Only the position goes through the current transform; the size is written as given. Text
    /// passes no size, so its line ends after the position.
    /// </summary>
    void Write(string what, Vector2 min, Vector2? size)
    {
        min = Vector2.Transform(min, _transform);
        Lines.Add(string.Create(CultureInfo.InvariantCulture, $"{what} {min.X:0} {min.Y:0}")
            + (size is { } s ? string.Create(CultureInfo.InvariantCulture, $" {s.X:0}x{s.Y:0}") : ""));
    }
}
