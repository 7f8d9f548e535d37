using Drellix.Desktop.Drawing.Shaders;
using Drellix.Desktop.Windowing;
using Raylib_cs;

namespace Drellix.Desktop.Painting;

/// <summary>Blurred copies of the window, each taken once and kept while its popup shows it.</summary>
sealed class Backdrops : IDisposable
{
    /// <summary>Copies are this much smaller than the window.</summary>
    const int Shrink = 4;

    /// <summary>Sigma of one pass of the shader to each side, in its own pixels.</summary>
    const float PassBlur = 1.75f;

    const int Rounds = 2;

    sealed class Copy
    {
        public required RenderTexture2D Target;
        public required Viewport Viewport;
        public long LastShown;
    }

    readonly ShaderProgram _shader = new("blur.frag", "whole.vert");
    readonly uint _noVertices = Rlgl.LoadVertexArray();
    readonly Dictionary<Backdrop, Copy> _copies = [];
    long _frame;

    /// <summary>Frees the copies that the last frame did not show.</summary>
    public void BeginFrame()
    {
        _frame++;
        foreach (var (backdrop, copy) in _copies)
            if (copy.LastShown < _frame - 1) Free(backdrop);
    }

    /// <summary>The texture of a copy of this window, if there is one.</summary>
    public uint? Find(Backdrop backdrop, in Viewport viewport)
    {
        if (!_copies.TryGetValue(backdrop, out var copy)) return null;
        if (copy.Viewport != viewport)
        {
            Free(backdrop);
            return null;
        }
        copy.LastShown = _frame;
        return copy.Target.Texture.Id;
    }

    /// <summary>Copies the window as it is now.</summary>
    public uint Take(Backdrop backdrop, in Viewport viewport)
    {
        Free(backdrop);
        var whole = WindowCopy.Take(viewport);
        // Its smaller levels keep fine lines from flickering when it shrinks.
        Raylib.GenTextureMipmaps(ref whole.Texture);
        // A single pixel has none.
        Smooth(whole.Texture, whole.Texture.Mipmaps > 1 ? TextureFilter.Trilinear : TextureFilter.Bilinear);
        var shown = MakeTarget(viewport);
        var other = MakeTarget(viewport);
        float step = backdrop.Blur * viewport.Scale / Shrink / PassBlur / MathF.Sqrt(Rounds);
        Pass(whole.Texture, shown, new Vector2(1f / viewport.Width, 0));
        for (int i = 0; i < Rounds; i++)
        {
            Pass(shown.Texture, other, new Vector2(0, step / other.Texture.Height));
            Pass(other.Texture, shown, new Vector2(step / other.Texture.Width, 0));
        }
        Raylib.UnloadRenderTexture(whole);
        Raylib.UnloadRenderTexture(other);
        _copies[backdrop] = new Copy { Target = shown, Viewport = viewport, LastShown = _frame };
        return shown.Texture.Id;
    }

    public void Dispose()
    {
        foreach (var copy in _copies.Values) Raylib.UnloadRenderTexture(copy.Target);
        _shader.Dispose();
        Rlgl.UnloadVertexArray(_noVertices);
    }

    void Free(Backdrop backdrop)
    {
        if (_copies.Remove(backdrop, out var copy)) Raylib.UnloadRenderTexture(copy.Target);
    }

    void Pass(Texture2D from, RenderTexture2D to, Vector2 way)
    {
        Rlgl.EnableFramebuffer(to.Id);
        Rlgl.Viewport(0, 0, to.Texture.Width, to.Texture.Height);
        Rlgl.DisableColorBlend();
        _shader.Use();
        _shader.Set("way", way);
        Rlgl.ActiveTextureSlot(0);
        Rlgl.EnableTexture(from.Id);
        Rlgl.EnableVertexArray(_noVertices);
        Rlgl.DrawVertexArray(0, 3);
        Rlgl.DisableVertexArray();
        Rlgl.DisableTexture();
        Rlgl.DisableShader();
        Rlgl.EnableColorBlend();
        Rlgl.DisableFramebuffer();
    }

    static RenderTexture2D MakeTarget(in Viewport viewport)
    {
        var target = Raylib.LoadRenderTexture(Math.Max(1, viewport.Width / Shrink), Math.Max(1, viewport.Height / Shrink));
        Smooth(target.Texture);
        return target;
    }

    static void Smooth(Texture2D texture, TextureFilter filter = TextureFilter.Bilinear)
    {
        Raylib.SetTextureFilter(texture, filter);
        Raylib.SetTextureWrap(texture, TextureWrap.Clamp);
    }
}
