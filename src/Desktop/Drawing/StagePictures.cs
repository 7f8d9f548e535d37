using Drellix.Desktop.Windowing;
using Raylib_cs;

namespace Drellix.Desktop.Drawing;

/// <summary>
/// The pictures of stages, each drawn anew at most once a frame. Their textures go from one stage to the next: a new one takes
/// longer than a frame where no graphics card draws.
/// </summary>
/// <param name="prepare">
/// Says how a stage looks in a picture of this width and height, which is so many times larger than shown; null where something moves all
/// the time.
/// </param>
/// <param name="draw">Draws what was prepared last.</param>
sealed class StagePictures(World world, Func<Stage, int, int, int, long?> prepare, Action<int, int> draw) : IDisposable
{
    /// <summary>Times that a picture is drawn larger than shown, because it has no smoothing of its own. The second: small ones where that is quick.</summary>
    const int Oversize = 2, FineOversize = 4;

    /// <summary>Pixels of a small picture.</summary>
    const int Small = 400 * 400;

    /// <summary>Frames that a picture outlives its last use.</summary>
    const int Patience = 2;

    /// <summary>Textures that wait for their next use, and how much larger than needed they may be then.</summary>
    const int MostSpare = 4, MostWaste = 5;

    readonly Dictionary<Stage, Picture> _pictures = [];
    readonly List<Stage> _unused = [];
    readonly List<RenderTexture2D> _spare = [];
    long _lastAsked;

    /// <summary>Makes a texture before anybody waits for it.</summary>
    public void Reserve(int width, int height) => _spare.Add(Make(width * Oversize, height * Oversize));

    public long DrawnCount { get; private set; }

    public DrawnPicture Get(Stage stage, int width, int height)
    {
        long now = world.Time.Frame;
        if (now != _lastAsked) ForgetUnused();
        _lastAsked = now;
        int oversize = Window.IsSmooth && width * height <= Small ? FineOversize : Oversize;
        (width, height) = (width * oversize, height * oversize);
        if (!_pictures.TryGetValue(stage, out var picture) || picture.Width < width || picture.Height < height)
        {
            if (picture is not null) Release(picture.Target);
            _pictures[stage] = picture = new Picture(Take(width, height), width, height);
        }
        if (picture.AskedIn != now)
        {
            picture.AskedIn = now;
            long? look = prepare(stage, picture.Width, picture.Height, oversize);
            if (look is null || look != picture.Look) Draw(picture);
            picture.Look = look;
        }
        var texture = picture.Target.Texture;
        return new DrawnPicture(texture.Id, picture.Width, picture.Height, texture.Width, texture.Height);
    }

    public void ForgetUnused()
    {
        foreach (var (stage, picture) in _pictures)
            if (world.Time.Frame - picture.AskedIn > Patience || !stage.IsAlive()) _unused.Add(stage);
        foreach (var stage in _unused)
        {
            Release(_pictures[stage].Target);
            _pictures.Remove(stage);
        }
        _unused.Clear();
    }

    public void Dispose()
    {
        foreach (var picture in _pictures.Values) Raylib.UnloadRenderTexture(picture.Target);
        foreach (var target in _spare) Raylib.UnloadRenderTexture(target);
        _pictures.Clear();
        _spare.Clear();
    }

    void Draw(Picture picture)
    {
        DrawnCount++;
        Rlgl.EnableFramebuffer(picture.Target.Id);
        draw(picture.Width, picture.Height);
        Rlgl.DisableFramebuffer();
        if (!Window.IsSmooth) return;
        var texture = picture.Target.Texture;
        Raylib.GenTextureMipmaps(ref texture);
        Raylib.SetTextureFilter(texture, TextureFilter.Trilinear);
    }

    /// <summary>The smallest spare one that is large enough, else a new one.</summary>
    RenderTexture2D Take(int width, int height)
    {
        int best = -1;
        for (int i = 0; i < _spare.Count; i++)
        {
            var texture = _spare[i].Texture;
            bool fits = texture.Width >= width && texture.Height >= height && AreaOf(_spare[i]) <= (long)width * height * MostWaste;
            if (fits && (best < 0 || AreaOf(_spare[i]) < AreaOf(_spare[best]))) best = i;
        }
        if (best < 0) return Make(width, height);
        var taken = _spare[best];
        _spare.RemoveAt(best);
        return taken;
    }

    void Release(RenderTexture2D target)
    {
        _spare.Add(target);
        if (_spare.Count <= MostSpare) return;
        // Small ones are quickly made again.
        var least = _spare.MinBy(AreaOf);
        _spare.Remove(least);
        Raylib.UnloadRenderTexture(least);
    }

    static RenderTexture2D Make(int width, int height)
    {
        var target = Raylib.LoadRenderTexture(width, height);
        Raylib.SetTextureFilter(target.Texture, TextureFilter.Bilinear);
        Raylib.SetTextureWrap(target.Texture, TextureWrap.Clamp);
        return target;
    }

    static long AreaOf(RenderTexture2D target) => (long)target.Texture.Width * target.Texture.Height;

    sealed class Picture(RenderTexture2D target, int width, int height)
    {
        public RenderTexture2D Target { get; } = target;

        public int Width { get; } = width;

        public int Height { get; } = height;

        public long AskedIn { get; set; } = -1;

        public long? Look { get; set; }
    }
}
