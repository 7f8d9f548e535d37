using Drellix.Desktop.Icons;
using Drellix.Engine.UI.Icons;
using Raylib_cs;
using SkiaSharp;

namespace Drellix.Desktop.Drawing.Flat;

/// <summary>Place of a picture in the shared texture, as shares of it; y grows downwards.</summary>
public readonly record struct Picture(Vector2 Low, Vector2 High)
{
    public Picture Part(Vector2 from, Vector2 size) => new(Low + (High - Low) * from, Low + (High - Low) * (from + size));
}

/// <summary>All pictures of flat things in one texture, drawn when they are first needed.</summary>
public sealed unsafe class PictureBook : IDisposable
{
    /// <summary>Free pixels around each picture, so that small copies don't mix.</summary>
    const int Side = 2048, Gap = 8;

    /// <summary>The longer side of an icon that stands in the world, in pixels.</summary>
    const int IconSide = 128;

    readonly Dictionary<string, Picture> _pictures = [];
    readonly HashSet<string> _missing = [];
    readonly World _world;
    readonly uint _texture;
    int _x = Gap, _y = Gap, _row;
    bool _isOutdated;
    string? _lastName;
    Picture _last;

    public PictureBook(World world)
    {
        _world = world;
        var empty = new byte[Side * Side * 4];
        fixed (byte* pixels = empty) _texture = Rlgl.LoadTexture(pixels, Side, Side, PixelFormat.UncompressedR8G8B8A8, 1);
        Rlgl.TextureParameters(_texture, Rlgl.TEXTURE_MAG_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
    }

    public Picture this[string name]
    {
        get
        {
            if (ReferenceEquals(name, _lastName)) return _last;
            if (!_pictures.TryGetValue(name, out var picture)) _pictures.Add(name, picture = Draw(name));
            (_lastName, _last) = (name, picture);
            return picture;
        }
    }

    /// <summary>Binds the texture with everything drawn so far.</summary>
    public void Use()
    {
        if (_isOutdated)
        {
            int levels;
            Rlgl.GenTextureMipmaps(_texture, Side, Side, PixelFormat.UncompressedR8G8B8A8, &levels);
            Rlgl.TextureParameters(_texture, Rlgl.TEXTURE_MIN_FILTER, Rlgl.TEXTURE_FILTER_LINEAR_MIP_NEAREST);
            _isOutdated = false;
        }
        Rlgl.ActiveTextureSlot(0);
        Rlgl.EnableTexture(_texture);
    }

    public void Dispose() => Rlgl.UnloadTexture(_texture);

    Art? ArtOf(string icon)
    {
        if (_world.Content.Get<Icon>(icon) is not { } found) return null;
        var tones = _world.UI.Styles.Theme.Tones.TryGetValue(icon, out var known) ? known : new Paint(Colour.White, Colour.White.Times(0.6f));
        var size = found.Size * (IconSide / found.Side);
        return new Art((int)MathF.Ceiling(size.X), (int)MathF.Ceiling(size.Y), canvas => IconArt.Paint(canvas, found, IconSide, tones.Top, tones.Foot));
    }

    Picture Draw(string name)
    {
        if (!EffectPictures.All.TryGetValue(name, out var art) && (art = ArtOf(name)) is null)
        {
            if (_missing.Add(name)) Log.Warning($"There is no picture \"{name}\".");
            return this["fx/disc"];
        }
        if (_x + art.Width + Gap > Side) (_x, _y, _row) = (Gap, _y + _row + Gap, 0);
        using var bitmap = new SKBitmap(new SKImageInfo(art.Width, art.Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using (var canvas = new SKCanvas(bitmap))
        {
            canvas.Clear(SKColors.Transparent);
            art.Draw(canvas);
        }
        Rlgl.UpdateTexture(_texture, _x, _y, art.Width, art.Height, PixelFormat.UncompressedR8G8B8A8, (void*)bitmap.GetPixels());
        _isOutdated = true;
        var low = new Vector2(_x, _y) / Side;
        (_x, _row) = (_x + art.Width + Gap, Math.Max(_row, art.Height));
        return new Picture(low, low + new Vector2(art.Width, art.Height) / Side);
    }
}
