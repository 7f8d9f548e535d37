using Drellix.Desktop.Drawing;
using Drellix.Desktop.Drawing.Shaders;
using Drellix.Desktop.Windowing;
using Raylib_cs;

namespace Drellix.Desktop.Painting;

/// <summary>
/// Collects quads and draws them in the order of their coming, with one call for each change of texture or cut. Its arrays
/// are made once.
/// </summary>
public sealed class QuadBatch : IDisposable
{
    /// <summary>In pixels: a smaller one costs less in the shader of all shapes than in a call of its own.</summary>
    const float SmallArea = 4000;

    struct Call
    {
        public uint Texture;
        public QuadFill Fill;
        public Cut Cut;
        public int To;
        /// <summary>In pixels.</summary>
        public float Area;
    }

    readonly QuadBuffer<QuadVertex> _quads =
        new((2, Rlgl.FLOAT), (2, Rlgl.FLOAT), (4, Rlgl.FLOAT), (2, Rlgl.FLOAT), (4, Rlgl.UNSIGNED_BYTE), (4, Rlgl.UNSIGNED_BYTE), (4, Rlgl.UNSIGNED_BYTE));
    readonly ShaderProgram _shader = new("quad.frag", "quad.vert");
    /// <summary>These know less. Where no graphics card draws they take a small part of the time.</summary>
    readonly ShaderProgram _plainShader = new("plain.frag", "quad.vert"), _textureShader = new("texture.frag", "quad.vert");
    Call[] _calls = new Call[64];
    int _callCount;
    Viewport _viewport;

    /// <summary>Calls to the graphics library since <see cref="Begin"/>.</summary>
    public int CallCount { get; private set; }

    /// <summary>Counts the pictures of the window.</summary>
    public long Frame { get; private set; }

    /// <summary>What follows is cut to these pixels.</summary>
    public Cut Cut { get; set; }

    public void Begin(in Viewport viewport)
    {
        _viewport = viewport;
        Frame++;
        Cut = new Cut(0, 0, viewport.Width, viewport.Height);
        _quads.Clear();
        _callCount = CallCount = 0;
    }

    /// <summary>Room for the four corners of a quad: upper left, upper right, lower right, lower left.</summary>
    /// <param name="texture">0 for shapes, which look at none and so join whatever call is open.</param>
    /// <param name="area">In pixels.</param>
    public Span<QuadVertex> Add(uint texture, QuadFill fill, float area)
    {
        if (_quads.IsFull) Flush();
        if (_callCount > 0 && !Continues(_calls[_callCount - 1], texture, fill)) JoinSmall();
        if (_callCount == 0 || !Continues(_calls[_callCount - 1], texture, fill))
        {
            if (_callCount == _calls.Length) Array.Resize(ref _calls, _callCount * 2);
            _calls[_callCount++] = new Call { Cut = Cut, Fill = fill };
        }
        ref var call = ref _calls[_callCount - 1];
        if (texture != 0) call.Texture = texture;
        call.Area += area;
        call.To = _quads.Count + 1;
        return _quads.Take();
    }

    /// <summary>Draws what has come so far.</summary>
    public void Flush()
    {
        if (_quads.Count == 0) return;
        Rlgl.DrawRenderBatchActive();
        Rlgl.Viewport(_viewport.X, _viewport.Foot, _viewport.Width, _viewport.Height);
        Rlgl.DisableDepthTest();
        Rlgl.DisableBackfaceCulling();
        Rlgl.EnableColorBlend();
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        Rlgl.EnableScissorTest();
        _quads.Upload();
        Rlgl.ActiveTextureSlot(0);
        int from = 0;
        for (int i = 0; i < _callCount; i++)
        {
            ref var call = ref _calls[i];
            if (i == 0 || call.Fill != _calls[i - 1].Fill) Use(ShaderOf(call.Fill));
            Rlgl.EnableTexture(call.Texture);
            Rlgl.Scissor(_viewport.X + call.Cut.Left, _viewport.Foot + _viewport.Height - call.Cut.Foot, call.Cut.Width, call.Cut.Height);
            _quads.Draw(from, call.To - from);
            from = call.To;
        }
        CallCount += _callCount;
        _callCount = 0;
        _quads.Clear();
        Rlgl.DisableTexture();
        Rlgl.DisableShader();
        Rlgl.DisableScissorTest();
        Rlgl.SetBlendMode(BlendMode.Alpha);
    }

    public void Dispose()
    {
        _quads.Dispose();
        _shader.Dispose();
        _plainShader.Dispose();
        _textureShader.Dispose();
    }

    void Use(ShaderProgram shader)
    {
        shader.Use();
        shader.Set("canvas", Matrix4x4.CreateOrthographicOffCenter(0, _viewport.Width, _viewport.Height, 0, -1, 1));
    }

    ShaderProgram ShaderOf(QuadFill fill) => fill switch
    {
        QuadFill.Plain => _plainShader,
        QuadFill.Texture => _textureShader,
        _ => _shader,
    };

    bool Continues(in Call call, uint texture, QuadFill fill) =>
        call.Fill == fill && (call.Texture == texture || texture == 0 || call.Texture == 0) && call.Cut == Cut;

    /// <summary>A few letters on a plate are drawn together with it.</summary>
    void JoinSmall()
    {
        if (_callCount < 2) return;
        ref var last = ref _calls[_callCount - 1];
        ref var before = ref _calls[_callCount - 2];
        bool fits = before.Fill == QuadFill.Any && before.Cut == last.Cut && (before.Texture == last.Texture || before.Texture == 0);
        if (last.Fill != QuadFill.Texture || last.Area > SmallArea || !fits) return;
        (before.Texture, before.To) = (last.Texture, last.To);
        _callCount--;
    }
}
