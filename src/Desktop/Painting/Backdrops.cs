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

    const string Fragment = """
        #version 330
        in vec2 fragTexCoord;
        uniform sampler2D texture0;
        uniform vec2 way;
        out vec4 colour;
        void main()
        {
            vec3 sum = texture(texture0, fragTexCoord).rgb * 0.227;
            sum += (texture(texture0, fragTexCoord + way * 1.385).rgb + texture(texture0, fragTexCoord - way * 1.385).rgb) * 0.3162;
            sum += (texture(texture0, fragTexCoord + way * 3.231).rgb + texture(texture0, fragTexCoord - way * 3.231).rgb) * 0.0703;
            colour = vec4(sum, 1.0);
        }
        """;

    sealed class Copy
    {
        public required RenderTexture2D Target;
        public required Viewport Viewport;
        public long LastShown;
    }

    readonly Shader _shader = Raylib.LoadShaderFromMemory(null!, Fragment);
    readonly int _way;
    readonly Dictionary<Backdrop, Copy> _copies = [];
    long _frame;

    public Backdrops() => _way = Raylib.GetShaderLocation(_shader, "way");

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
        var whole = WindowCopy.Take(viewport);
        // Its smaller levels keep fine lines from flickering when it shrinks.
        Raylib.GenTextureMipmaps(ref whole.Texture);
        Smooth(whole.Texture, TextureFilter.Trilinear);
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
        Raylib.UnloadShader(_shader);
    }

    void Free(Backdrop backdrop)
    {
        if (_copies.Remove(backdrop, out var copy)) Raylib.UnloadRenderTexture(copy.Target);
    }

    void Pass(Texture2D from, RenderTexture2D to, Vector2 way)
    {
        Raylib.BeginTextureMode(to);
        Raylib.BeginShaderMode(_shader);
        Raylib.SetShaderValue(_shader, _way, way, ShaderUniformDataType.Vec2);
        Raylib.DrawTexturePro(from, new Rectangle(0, 0, from.Width, -from.Height), new Rectangle(0, 0, to.Texture.Width, to.Texture.Height), default, 0, Color.White);
        Raylib.EndShaderMode();
        Raylib.EndTextureMode();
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
