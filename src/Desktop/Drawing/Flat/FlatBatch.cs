using Raylib_cs;

namespace Drellix.Desktop.Drawing.Flat;

/// <summary>Collects flat quads and draws them in as few calls as 16-bit indices allow.</summary>
public sealed class FlatBatch : IDisposable
{
    readonly QuadBuffer<FlatVertex> _quads = new((3, Rlgl.FLOAT), (2, Rlgl.FLOAT), (4, Rlgl.UNSIGNED_BYTE), (4, Rlgl.UNSIGNED_BYTE));

    /// <summary>Has to draw what was collected, to make room.</summary>
    public Action? WhenFull { get; set; }

    /// <summary>A parallelogram: its middle and the way from there to its right and its upper side.</summary>
    public void Add(Vector3 middle, Vector3 right, Vector3 up, in Picture picture, uint paint, uint form = 0)
    {
        var corners = Take();
        corners[0] = new FlatVertex(middle - right + up, picture.Low, paint, form);
        corners[1] = new FlatVertex(middle + right + up, new Vector2(picture.High.X, picture.Low.Y), paint, form);
        corners[2] = new FlatVertex(middle + right - up, picture.High, paint, form);
        corners[3] = new FlatVertex(middle - right - up, new Vector2(picture.Low.X, picture.High.Y), paint, form);
    }

    /// <summary>A piece of a ribbon between two cross-sections, each with its own colour.</summary>
    public void Add(Vector3 from, Vector3 fromSide, uint fromPaint, Vector3 to, Vector3 toSide, uint toPaint, in Picture picture)
    {
        var corners = Take();
        corners[0] = new FlatVertex(from - fromSide, picture.Low, fromPaint, 0);
        corners[1] = new FlatVertex(from + fromSide, new Vector2(picture.High.X, picture.Low.Y), fromPaint, 0);
        corners[2] = new FlatVertex(to + toSide, picture.High, toPaint, 0);
        corners[3] = new FlatVertex(to - toSide, new Vector2(picture.Low.X, picture.High.Y), toPaint, 0);
    }

    /// <summary>Four free corners, one after the other around the quad.</summary>
    public Span<FlatVertex> Take()
    {
        if (_quads.IsFull) WhenFull!();
        return _quads.Take();
    }

    /// <summary>Draws what was collected, with the shader and texture in use.</summary>
    public void Flush() => _quads.Flush();

    public void Dispose() => _quads.Dispose();
}
