using Drellix.Desktop.Drawing;
using Drellix.Desktop.Painting;
using Drellix.Engine.UI.Icons;
using SkiaSharp;

namespace Drellix.Desktop.Icons;

/// <summary>An icon in the atlas.</summary>
/// <param name="HasColours">It brings its own colours; else red and green are its two tones.</param>
public readonly record struct DrawnIcon(AtlasPart Part, bool HasColours);

/// <summary>The icons of the content at the sizes in pixels at which they are shown.</summary>
public sealed class IconSheet(World world, Atlas atlas, ISceneView sceneView)
{
    /// <summary>Pixels of photographs that are kept.</summary>
    const int MostKept = 4 << 20;

    static readonly Colour _firstTone = new(1, 1, 0), _secondTone = new(0, 1, 0);

    readonly Dictionary<(string, int), DrawnIcon> _drawn = [];
    /// <summary>Drawings with photographs: the atlas starts anew now and then, and to take them all again would take many frames.</summary>
    readonly Dictionary<(string, int), SKBitmap> _kept = [];
    readonly HashSet<string> _missing = [];
    readonly Photographs _photographs = new(world, sceneView);
    ContentLibrary? _content;
    int _age, _keptPixels;

    /// <param name="side">In pixels.</param>
    public bool TryFind(string name, int side, out DrawnIcon drawn)
    {
        if (_age != atlas.Age || _content != world.Content) Clear();
        return _drawn.TryGetValue((name, side), out drawn);
    }

    /// <summary>Draws an icon for the first time. It is empty while a picture in it cannot be taken yet, or while it isn't seen and room is scarce.</summary>
    /// <param name="side">In pixels.</param>
    /// <param name="isSeen">It lies in view.</param>
    public DrawnIcon Make(string name, int side, bool isSeen)
    {
        if (!isSeen && !atlas.IsRoomy) return default;
        if (world.Pictures.Find(name) is { } picture) return _drawn[(name, side)] = Draw(picture, side);
        if (world.Content.Get<Icon>(name) is not { } icon)
        {
            if (_missing.Add(name)) Log.Warning($"There is no icon \"{name}\".");
            return default;
        }
        if (Draw(icon, side, isSeen) is not { } drawn) return default;
        if (_age != atlas.Age) Clear();
        return _drawn[(name, side)] = drawn;
    }

    void Clear()
    {
        if (_content != world.Content) ForgetKept();
        (_age, _content) = (atlas.Age, world.Content);
        _drawn.Clear();
    }

    DrawnIcon Draw(byte[] picture, int side)
    {
        using var bitmap = new SKBitmap(new SKImageInfo(side + 2, side + 2, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.Transparent);
        OutsidePicture.Draw(picture, canvas, side);
        canvas.Flush();
        var part = atlas.Add(bitmap);
        if (_age != atlas.Age) Clear();
        return new DrawnIcon(part, HasColours: true);
    }

    /// <summary>Null while a picture in it cannot be taken yet.</summary>
    DrawnIcon? Draw(Icon icon, int side, bool isSeen)
    {
        bool hasColours = IconArt.HasColours(icon);
        if (_kept.TryGetValue((icon.Name, side), out var kept)) return new DrawnIcon(atlas.Add(kept), hasColours);
        var bitmap = new SKBitmap(new SKImageInfo(side + 2, side + 2, SKColorType.Rgba8888, SKAlphaType.Premul));
        bool isKept = false;
        try
        {
            using var canvas = new SKCanvas(bitmap);
            canvas.Clear(SKColors.Transparent);
            var free = (new Vector2(icon.Side) - icon.Size) * (side / icon.Side / 2);
            canvas.Translate(1 + free.X, 1 + free.Y);
            if (!IconArt.Paint(canvas, icon, side, _firstTone, _secondTone, picture => _photographs.TryDraw(picture, side, canvas, isSeen))) return null;
            canvas.Flush();
            isKept = Array.Exists(icon.Parts, static part => part is IconPicture);
            if (isKept) Keep((icon.Name, side), bitmap);
            return new DrawnIcon(atlas.Add(bitmap), hasColours);
        }
        finally
        {
            if (!isKept) bitmap.Dispose();
        }
    }

    void Keep((string, int) key, SKBitmap bitmap)
    {
        _kept[key] = bitmap;
        _keptPixels += PixelsOf(bitmap);
        // Each takes a frame to take again, so one large one goes rather than a page of small ones.
        while (_keptPixels > MostKept && _kept.Count > 1) Forget(_kept.Where(kept => kept.Key != key).MaxBy(static kept => PixelsOf(kept.Value)).Key);
    }

    void Forget((string, int) key)
    {
        _kept.Remove(key, out var bitmap);
        _keptPixels -= PixelsOf(bitmap!);
        bitmap!.Dispose();
    }

    static int PixelsOf(SKBitmap bitmap) => bitmap.Width * bitmap.Height;

    void ForgetKept()
    {
        foreach (var bitmap in _kept.Values) bitmap.Dispose();
        _kept.Clear();
        _keptPixels = 0;
    }
}
