using Raylib_cs;

namespace Drellix.Desktop.Drawing;

/// <summary>The pictures of stages: one texture each, drawn anew at most once a frame and thrown away when nobody asks any more.</summary>
sealed class StagePictures(World world) : IDisposable
{
    /// <summary>Drawn larger than shown, because these pictures have no smoothing of their own.</summary>
    const int Oversize = 2;

    /// <summary>Frames that a picture outlives its last use.</summary>
    const int Patience = 120;

    readonly Dictionary<Stage, Picture> _pictures = [];
    readonly List<Stage> _unused = [];

    /// <summary>The texture of a stage; <paramref name="draw"/> fills it when it is not up to date.</summary>
    public uint Get(Stage stage, int width, int height, Action<Stage, int, int> draw)
    {
        long now = world.Time.Frame;
        (width, height) = (width * Oversize, height * Oversize);
        if (!_pictures.TryGetValue(stage, out var picture) || picture.Target.Texture.Width < width || picture.Target.Texture.Height < height)
        {
            if (picture is not null) Raylib.UnloadRenderTexture(picture.Target);
            _pictures[stage] = picture = new Picture(Raylib.LoadRenderTexture(width, height));
            Raylib.SetTextureFilter(picture.Target.Texture, TextureFilter.Bilinear);
        }
        if (picture.DrawnIn != now)
        {
            picture.DrawnIn = now;
            Rlgl.EnableFramebuffer(picture.Target.Id);
            draw(stage, picture.Target.Texture.Width, picture.Target.Texture.Height);
            Rlgl.DisableFramebuffer();
        }
        return picture.Target.Texture.Id;
    }

    public void ForgetUnused()
    {
        foreach (var (stage, picture) in _pictures)
            if (world.Time.Frame - picture.DrawnIn > Patience || !stage.IsAlive()) _unused.Add(stage);
        foreach (var stage in _unused)
        {
            Raylib.UnloadRenderTexture(_pictures[stage].Target);
            _pictures.Remove(stage);
        }
        _unused.Clear();
    }

    public void Dispose()
    {
        foreach (var picture in _pictures.Values) Raylib.UnloadRenderTexture(picture.Target);
        _pictures.Clear();
    }

    sealed class Picture(RenderTexture2D target)
    {
        public RenderTexture2D Target { get; } = target;

        public long DrawnIn { get; set; } = -1;
    }
}
