using Drellix.Desktop.Windowing;
using Raylib_cs;

namespace Drellix.Desktop.Painting;

/// <summary>
/// Collects quads and draws them in the order of their coming, with one call for each change of texture or cut. Its arrays
/// are made once.
/// </summary>
public sealed unsafe class QuadBatch : IDisposable
{
    /// <summary>Indices have 16 bits.</summary>
    const int MostVertices = 65_536;

    struct Call
    {
        public uint Texture;
        public Cut Cut;
        public int To;
    }

    readonly QuadVertex[] _vertices = new QuadVertex[MostVertices];
    readonly QuadShader _shader = new();
    readonly uint _array, _buffer, _indices;
    Call[] _calls = new Call[64];
    int _count, _callCount;
    Viewport _viewport;

    public QuadBatch()
    {
        _array = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(_array);
        _buffer = Rlgl.LoadVertexBuffer(null, MostVertices * QuadVertex.Size, true);
        ReadOnlySpan<(int Parts, int Type, int At)> layout =
            [(2, Rlgl.FLOAT, 0), (2, Rlgl.FLOAT, 8), (4, Rlgl.FLOAT, 16), (2, Rlgl.FLOAT, 32), (4, Rlgl.UNSIGNED_BYTE, 40), (4, Rlgl.UNSIGNED_BYTE, 44), (4, Rlgl.UNSIGNED_BYTE, 48)];
        for (int i = 0; i < layout.Length; i++)
        {
            var (parts, type, at) = layout[i];
            Rlgl.SetVertexAttribute((uint)i, parts, type, type != Rlgl.FLOAT, QuadVertex.Size, at);
            Rlgl.EnableVertexAttribute((uint)i);
        }
        var indices = new ushort[MostVertices / 4 * 6];
        for (int quad = 0, at = 0; at < indices.Length; quad += 4)
            foreach (int corner in (ReadOnlySpan<int>)[0, 1, 2, 0, 2, 3])
                indices[at++] = (ushort)(quad + corner);
        fixed (ushort* first = indices) _indices = Rlgl.LoadVertexBufferElement(first, indices.Length * sizeof(ushort), false);
        Rlgl.DisableVertexArray();
    }

    /// <summary>Calls to the graphics library since <see cref="Begin"/>.</summary>
    public int CallCount { get; private set; }

    /// <summary>What follows is cut to these pixels.</summary>
    public Cut Cut { get; set; }

    public void Begin(in Viewport viewport)
    {
        _viewport = viewport;
        Cut = new Cut(0, 0, viewport.Width, viewport.Height);
        _count = _callCount = CallCount = 0;
    }

    /// <summary>Room for the four corners of a quad: upper left, upper right, lower right, lower left.</summary>
    /// <param name="texture">0 for shapes, which look at none and so join whatever call is open.</param>
    public Span<QuadVertex> Add(uint texture)
    {
        if (_count == MostVertices) Flush();
        if (_callCount == 0 || !Continues(_calls[_callCount - 1], texture))
        {
            if (_callCount == _calls.Length) Array.Resize(ref _calls, _callCount * 2);
            _calls[_callCount++] = new Call { Cut = Cut };
        }
        ref var call = ref _calls[_callCount - 1];
        if (texture != 0) call.Texture = texture;
        call.To = _count += 4;
        return _vertices.AsSpan(_count - 4, 4);
    }

    /// <summary>Draws what has come so far.</summary>
    public void Flush()
    {
        if (_count == 0) return;
        Rlgl.DrawRenderBatchActive();
        Rlgl.Viewport(_viewport.X, _viewport.Foot, _viewport.Width, _viewport.Height);
        Rlgl.DisableDepthTest();
        Rlgl.DisableBackfaceCulling();
        Rlgl.EnableColorBlend();
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        Rlgl.EnableScissorTest();
        fixed (QuadVertex* first = _vertices) Rlgl.UpdateVertexBuffer(_buffer, first, _count * QuadVertex.Size, 0);
        _shader.Enable(_viewport.Width, _viewport.Height);
        Rlgl.EnableVertexArray(_array);
        Rlgl.ActiveTextureSlot(0);
        int from = 0;
        for (int i = 0; i < _callCount; i++)
        {
            ref var call = ref _calls[i];
            Rlgl.EnableTexture(call.Texture);
            Rlgl.Scissor(_viewport.X + call.Cut.Left, _viewport.Foot + _viewport.Height - call.Cut.Foot, call.Cut.Width, call.Cut.Height);
            Rlgl.DrawVertexArrayElements(from / 4 * 6, (call.To - from) / 4 * 6, null);
            from = call.To;
        }
        CallCount += _callCount;
        _count = _callCount = 0;
        Rlgl.DisableVertexArray();
        Rlgl.DisableTexture();
        Rlgl.DisableShader();
        Rlgl.DisableScissorTest();
        Rlgl.SetBlendMode(BlendMode.Alpha);
    }

    public void Dispose()
    {
        Rlgl.UnloadVertexArray(_array);
        Rlgl.UnloadVertexBuffer(_buffer);
        Rlgl.UnloadVertexBuffer(_indices);
        _shader.Dispose();
    }

    bool Continues(in Call call, uint texture) => (call.Texture == texture || texture == 0 || call.Texture == 0) && call.Cut == Cut;
}
