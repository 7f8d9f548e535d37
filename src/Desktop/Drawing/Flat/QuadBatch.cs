using Raylib_cs;

namespace Drellix.Desktop.Drawing.Flat;

/// <summary>Collects flat quads and draws them in as few calls as 16-bit indices allow.</summary>
public sealed unsafe class QuadBatch : IDisposable
{
    const int MostQuads = 65536 / 4;

    readonly FlatVertex[] _vertices = new FlatVertex[MostQuads * 4];
    readonly uint _array, _buffer, _indices;
    int _count;

    public QuadBatch()
    {
        _array = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(_array);
        int size = sizeof(FlatVertex);
        _buffer = Rlgl.LoadVertexBuffer(null, _vertices.Length * size, true);
        Rlgl.SetVertexAttribute(0, 3, Rlgl.FLOAT, false, size, 0);
        Rlgl.SetVertexAttribute(1, 2, Rlgl.FLOAT, false, size, 12);
        Rlgl.SetVertexAttribute(2, 4, Rlgl.UNSIGNED_BYTE, true, size, 20);
        Rlgl.SetVertexAttribute(3, 4, Rlgl.UNSIGNED_BYTE, true, size, 24);
        for (uint i = 0; i < 4; i++) Rlgl.EnableVertexAttribute(i);
        var indices = new ushort[MostQuads * 6];
        for (int quad = 0, at = 0; quad < MostQuads; quad++)
            foreach (int corner in (ReadOnlySpan<int>)[0, 1, 2, 0, 2, 3]) indices[at++] = (ushort)(quad * 4 + corner);
        fixed (ushort* first = indices) _indices = Rlgl.LoadVertexBufferElement(first, indices.Length * sizeof(ushort), false);
        Rlgl.DisableVertexArray();
    }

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
        if (_count == _vertices.Length) WhenFull!();
        _count += 4;
        return new Span<FlatVertex>(_vertices, _count - 4, 4);
    }

    /// <summary>Draws what was collected, with the shader and texture in use.</summary>
    public void Flush()
    {
        if (_count == 0) return;
        Rlgl.EnableVertexArray(_array);
        fixed (FlatVertex* vertices = _vertices) Rlgl.UpdateVertexBuffer(_buffer, vertices, _count * sizeof(FlatVertex), 0);
        Rlgl.DrawVertexArrayElements(0, _count / 4 * 6, null);
        Rlgl.DisableVertexArray();
        _count = 0;
    }

    public void Dispose()
    {
        Rlgl.UnloadVertexArray(_array);
        Rlgl.UnloadVertexBuffer(_buffer);
        Rlgl.UnloadVertexBuffer(_indices);
    }
}
