using Drellix.Desktop.Icons;
using Drellix.Engine.UI.Icons;
using Raylib_cs;
using SkiaSharp;

namespace Drellix.Desktop.Drawing.Flat;

/// <summary>All pictures of flat things in one texture, drawn when they are first needed.</summary>
public sealed unsafe class PictureBook : IDisposable
{
    const int Side = 2048;

    /// <summary>Free pixels around each picture.</summary>
    const int Gap = 2;

    /// <summary>How many sizes each picture has.</summary>
    const int Sizes = 4;

    /// <summary>The longer side of an icon that stands in the world, in pixels.</summary>
    const int IconSide = 128;

    readonly Dictionary<string, PictureSizes> _pictures = [];
    readonly HashSet<string> _missing = [];
    readonly World _world;
    readonly uint _texture;
    bool _isSmooth = true;
    int _x, _y, _row;
    string? _lastName;
    PictureSizes _last = null!;

    public PictureBook(World world)
    {
        _world = world;
        _texture = Rlgl.LoadTexture(null, Side, Side, PixelFormat.UncompressedR8G8B8A8, 1);
        Rlgl.TextureParameters(_texture, Rlgl.TEXTURE_MAG_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
        Rlgl.TextureParameters(_texture, Rlgl.TEXTURE_MIN_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
    }

    /// <summary>Has to draw what was collected, before the texture starts anew.</summary>
    public Action? WhenFull { get; set; }

    public PictureSizes this[string name]
    {
        get
        {
            if (ReferenceEquals(name, _lastName)) return _last;
            if (!_pictures.TryGetValue(name, out var picture)) _pictures[name] = picture = Draw(name);
            (_lastName, _last) = (name, picture);
            return picture;
        }
    }

    /// <summary>Binds the texture with everything drawn so far.</summary>
    public void Use(bool isSmooth)
    {
        Smooth(isSmooth);
        Rlgl.ActiveTextureSlot(0);
        Rlgl.EnableTexture(_texture);
    }

    public void Dispose() => Rlgl.UnloadTexture(_texture);

    /// <summary>Leaves no texture bound.</summary>
    void Smooth(bool isSmooth)
    {
        if (isSmooth == _isSmooth) return;
        _isSmooth = isSmooth;
        int filter = isSmooth ? Rlgl.TEXTURE_FILTER_LINEAR : Rlgl.TEXTURE_FILTER_NEAREST;
        Rlgl.TextureParameters(_texture, Rlgl.TEXTURE_MAG_FILTER, filter);
        Rlgl.TextureParameters(_texture, Rlgl.TEXTURE_MIN_FILTER, filter);
    }

    Art ArtOf(Icon icon, bool isBare = false)
    {
        var tones = _world.UI.Styles.Theme.Tones.TryGetValue(icon.Name, out var known) ? known : new Paint(Colour.White, Colour.White.Times(0.6f));
        var size = icon.Size * (IconSide / icon.Side);
        return new Art((int)MathF.Ceiling(size.X), (int)MathF.Ceiling(size.Y),
            canvas => IconArt.Paint(canvas, icon, IconSide, tones.Top, tones.Foot, withLight: !isBare));
    }

    PictureSizes Draw(string name)
    {
        if (EffectPictures.All.TryGetValue(name, out var art)) return Draw(art);
        if (_world.Content.Get<Icon>(name) is { } icon)
        {
            bool hasLight = Array.Exists(icon.Parts, static part => part is IconGlow);
            return Draw(ArtOf(icon), hasLight ? Draw(ArtOf(icon, isBare: true)) : null);
        }
        if (_missing.Add(name)) Log.Warning($"There is no picture \"{name}\".");
        return this["fx/disc"];
    }

    PictureSizes Draw(Art art, PictureSizes? bare = null)
    {
        // The smaller sizes stand one below the other, to the right of the largest.
        int width = art.Width + art.Width / 2 + 3 * Gap, height = art.Height + (Sizes + 1) * Gap;
        var corner = MakeRoom(width, height);
        using var bitmap = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.Transparent);
        var sizes = new Picture[Sizes];
        var (place, size) = (new Vector2(Gap), new Vector2(art.Width, art.Height));
        for (int i = 0; i < Sizes; i++)
        {
            canvas.ResetMatrix();
            canvas.Translate(place.X, place.Y);
            canvas.Scale(size.X / art.Width);
            art.Draw(canvas);
            sizes[i] = new Picture((corner + place) / Side, (corner + place + size) / Side);
            place = i == 0 ? new Vector2(art.Width + 2 * Gap, Gap) : place with { Y = MathF.Ceiling(place.Y + size.Y) + Gap };
            size /= 2;
        }
        canvas.Flush();
        Rlgl.UpdateTexture(_texture, (int)corner.X, (int)corner.Y, width, height, PixelFormat.UncompressedR8G8B8A8, (void*)bitmap.GetPixels());
        var (start, largest) = (new Vector2(Gap), new Vector2(art.Width, art.Height));
        return new PictureSizes(art.Width, sizes, SeenParts.Around(bitmap, start, largest), SeenParts.Of(bitmap, start, largest), bare);
    }

    /// <summary>A free area, row by row. A full texture starts anew, and what is still needed is drawn again.</summary>
    Vector2 MakeRoom(int width, int height)
    {
        if (_x + width > Side) (_x, _y, _row) = (0, _y + _row, 0);
        if (_y + height > Side)
        {
            // What waits to be drawn still shows the old pictures.
            WhenFull!();
            _pictures.Clear();
            (_x, _y, _row) = (0, 0, 0);
        }
        var corner = new Vector2(_x, _y);
        (_x, _row) = (_x + width, Math.Max(_row, height));
        return corner;
    }
}
