using Drellix.Desktop.Drawing;
using Drellix.Desktop.Drawing.Shaders;
using Drellix.Desktop.Windowing;
using Raylib_cs;

namespace Drellix.Desktop.Painting;

/// <summary>Collects quads and draws them with few calls.</summary>
public sealed class QuadBatch : IDisposable
{
    /// <summary>Quads that wait at most.</summary>
    const int MostQuads = 8192;

    readonly QuadBuffer<QuadVertex> _quads =
        new((2, Rlgl.FLOAT), (2, Rlgl.FLOAT), (4, Rlgl.FLOAT), (2, Rlgl.FLOAT), (4, Rlgl.UNSIGNED_BYTE), (4, Rlgl.UNSIGNED_BYTE), (4, Rlgl.UNSIGNED_BYTE));
    /// <summary>By <see cref="QuadFill"/>. Where no graphics card draws, those that know less take a part of the time.</summary>
    readonly ShaderProgram[] _shaders =
        Array.ConvertAll(Enum.GetValues<QuadFill>(), fill => new ShaderProgram((int)fill, "quad.frag", "quad.vert"));
    readonly QuadOrder _order = new();
    Viewport _viewport, _keptViewport;
    bool _hasBegun, _isCovered;

    /// <summary>Counts the pictures of the window.</summary>
    public long Frame { get; private set; }

    /// <summary>Draws what lies below the quads: once a picture, and not where they hide it.</summary>
    public Action? DrawBelow { get; set; }

    /// <summary>The window shows just these quads already, with nothing else below them than before.</summary>
    /// <param name="isBelowStill">Nothing has to be drawn below them, unless they hide it anyway.</param>
    public bool IsShown(bool isBelowStill) => !_hasBegun && (_isCovered || isBelowStill) && _viewport == _keptViewport && _order.IsAsKept;

    /// <summary>What follows is cut to these pixels.</summary>
    public Cut Cut { get; set; }

    public void Begin(in Viewport viewport)
    {
        _viewport = viewport;
        Frame++;
        Cut = new Cut(0, 0, viewport.Width, viewport.Height);
        _order.Clear();
        (_hasBegun, _isCovered) = (false, false);
    }

    /// <summary>The next quad hides all that was added so far, and what lies below.</summary>
    public void Cover()
    {
        _isCovered = true;
        _order.Clear();
    }

    /// <summary>Draws the rest of a picture.</summary>
    public void End()
    {
        // What was drawn in several steps is not compared, but drawn again.
        if (!_hasBegun) _order.Keep();
        _keptViewport = _hasBegun ? default : _viewport;
        Flush();
    }

    /// <summary>Room for the four corners of a quad: upper left, upper right, lower right, lower left. Fill it before the next one.</summary>
    /// <param name="texture">0 for shapes, which look at none.</param>
    /// <param name="area">In pixels.</param>
    public Span<QuadVertex> Add(uint texture, QuadFill fill, float area)
    {
        if (_order.Count == MostQuads) Flush();
        return _order.Add(texture, fill, Cut, area);
    }

    /// <summary>Draws what has come so far.</summary>
    public void Flush()
    {
        if (!_hasBegun && !_isCovered) DrawBelow?.Invoke();
        _hasBegun = true;
        if (_order.Count == 0) return;
        Rlgl.DrawRenderBatchActive();
        Rlgl.Viewport(_viewport.X, _viewport.Foot, _viewport.Width, _viewport.Height);
        Rlgl.DisableDepthTest();
        Rlgl.DisableBackfaceCulling();
        Rlgl.EnableColorBlend();
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        Rlgl.EnableScissorTest();
        _order.Arrange();
        foreach (int quad in _order.Sorted) _order[quad].CopyTo(_quads.Take());
        _quads.Upload();
        Rlgl.ActiveTextureSlot(0);
        int from = 0;
        QuadFill? used = null;
        foreach (ref readonly var call in _order.Calls)
        {
            if (call.Fill != used) Use(_shaders[(int)call.Fill]);
            used = call.Fill;
            Rlgl.EnableTexture(call.Texture);
            Rlgl.Scissor(_viewport.X + call.Cut.Left, _viewport.Foot + _viewport.Height - call.Cut.Foot, call.Cut.Width, call.Cut.Height);
            _quads.Draw(from, call.Count);
            from += call.Count;
        }
        _order.Clear();
        _quads.Clear();
        Rlgl.DisableTexture();
        Rlgl.DisableShader();
        Rlgl.DisableScissorTest();
        Rlgl.SetBlendMode(BlendMode.Alpha);
    }

    public void Dispose()
    {
        _quads.Dispose();
        foreach (var shader in _shaders) shader.Dispose();
    }

    void Use(ShaderProgram shader)
    {
        shader.Use();
        shader.Set("canvas", Matrix4x4.CreateOrthographicOffCenter(0, _viewport.Width, _viewport.Height, 0, -1, 1));
    }
}
