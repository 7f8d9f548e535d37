using Raylib_cs;

namespace Drellix.Desktop.Drawing;

/// <summary>Quads of one vertex format, filled anew each frame and drawn in pieces. Its memory is taken once.</summary>
public sealed unsafe class QuadBuffer<TVertex> : IDisposable where TVertex : unmanaged
{
    /// <summary>Indices have 16 bits.</summary>
    const int MostQuads = 65_536 / 4;

    readonly TVertex[] _vertices = new TVertex[MostQuads * 4];
    readonly uint _array, _buffer, _indices;

    /// <param name="layout">Number and type of the parts of each field, in order; bytes are shares of 255.</param>
    public QuadBuffer(params ReadOnlySpan<(int Parts, int Type)> layout)
    {
        _array = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(_array);
        _buffer = Rlgl.LoadVertexBuffer(null, _vertices.Length * sizeof(TVertex), true);
        int at = 0;
        for (int i = 0; i < layout.Length; i++)
        {
            var (parts, type) = layout[i];
            bool isByte = type == Rlgl.UNSIGNED_BYTE;
            Rlgl.SetVertexAttribute((uint)i, parts, type, isByte, sizeof(TVertex), at);
            Rlgl.EnableVertexAttribute((uint)i);
            at += parts * (isByte ? 1 : sizeof(float));
        }
        var indices = new ushort[MostQuads * 6];
        for (int quad = 0, next = 0; quad < MostQuads; quad++)
            foreach (int corner in (ReadOnlySpan<int>)[0, 1, 2, 0, 2, 3]) indices[next++] = (ushort)(quad * 4 + corner);
        fixed (ushort* first = indices) _indices = Rlgl.LoadVertexBufferElement(first, indices.Length * sizeof(ushort), false);
        Rlgl.DisableVertexArray();
    }

    /// <summary>In quads.</summary>
    public int Count { get; private set; }

    public bool IsFull => Count == MostQuads;

    /// <summary>The four corners of one more quad, one after the other around it.</summary>
    public Span<TVertex> Take() => new(_vertices, Count++ * 4, 4);

    public void Upload()
    {
        fixed (TVertex* first = _vertices) Rlgl.UpdateVertexBuffer(_buffer, first, Count * 4 * sizeof(TVertex), 0);
    }

    /// <summary>Draws some of what was uploaded, with the shader and texture in use.</summary>
    public void Draw(int from, int count)
    {
        Rlgl.EnableVertexArray(_array);
        Rlgl.DrawVertexArrayElements(from * 6, count * 6, null);
        Rlgl.DisableVertexArray();
    }

    /// <summary>Draws everything at once and begins anew.</summary>
    public void Flush()
    {
        if (Count == 0) return;
        Upload();
        Draw(0, Count);
        Clear();
    }

    public void Clear() => Count = 0;

    public void Dispose()
    {
        Rlgl.UnloadVertexArray(_array);
        Rlgl.UnloadVertexBuffer(_buffer);
        Rlgl.UnloadVertexBuffer(_indices);
    }
}
