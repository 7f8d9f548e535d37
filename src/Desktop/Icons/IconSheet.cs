using Drellix.Desktop.Painting;
using Drellix.Engine.UI.Icons;
using SkiaSharp;

namespace Drellix.Desktop.Icons;

/// <summary>An icon in the atlas.</summary>
/// <param name="HasColours">It brings its own colours; else red and green are its two tones.</param>
public readonly record struct DrawnIcon(AtlasPart Part, bool HasColours);

/// <summary>The icons of the content at the sizes in pixels at which they are shown.</summary>
public sealed class IconSheet(World world, Atlas atlas)
{
    static readonly SKColor _firstTone = new(255, 255, 0), _secondTone = new(0, 255, 0);

    readonly Dictionary<(string, int), DrawnIcon> _drawn = [];
    readonly HashSet<string> _missing = [];
    ContentLibrary? _content;
    int _age;

    /// <param name="side">In pixels.</param>
    public DrawnIcon Get(string name, int side)
    {
        if (_age != atlas.Age || _content != world.Content) Clear();
        if (_drawn.TryGetValue((name, side), out var known)) return known;
        if (world.Content.Get<Icon>(name) is not { } icon)
        {
            if (_missing.Add(name)) Log.Warning($"There is no icon \"{name}\".");
            return default;
        }
        var drawn = Draw(icon, side);
        if (_age != atlas.Age) Clear();
        return _drawn[(name, side)] = drawn;
    }

    void Clear()
    {
        (_age, _content) = (atlas.Age, world.Content);
        _drawn.Clear();
    }

    DrawnIcon Draw(Icon icon, int side)
    {
        bool hasColours = Array.Exists(icon.Parts, part => part.Fill is not null);
        using var bitmap = new SKBitmap(new SKImageInfo(side + 2, side + 2, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.Transparent);
        canvas.Translate(1, 1);
        Paint(canvas, icon, side, _firstTone, _secondTone);
        canvas.Flush();
        return new DrawnIcon(atlas.Add(bitmap), hasColours);
    }

    /// <summary>An icon in its own colours, else in these two tones.</summary>
    public static void Paint(SKCanvas canvas, Icon icon, int side, SKColor first, SKColor second)
    {
        bool hasColours = Array.Exists(icon.Parts, part => part.Fill is not null);
        canvas.Scale(side / icon.Size);
        foreach (var part in icon.Parts)
        {
            using var path = PathOf(part);
            if (path is null) continue;
            path.FillType = SKPathFillType.EvenOdd;
            using var paint = new SKPaint { IsAntialias = true, Color = part.Tone == 2 ? second : first };
            using var shader = hasColours ? ShaderOf(part.Fill ?? Colour.White, path.TightBounds) : null;
            paint.Shader = shader;
            canvas.DrawPath(path, paint);
        }
    }

    static SKPath? PathOf(IconPart part) => part switch
    {
        IconShape shape => SKPath.ParseSvgPathData(shape.Path),
        _ => null,
    };

    static SKShader ShaderOf(Paint paint, SKRect area) => SKShader.CreateLinearGradient(
        new SKPoint(0, area.Top), new SKPoint(0, area.Bottom), [ColourOf(paint.Top), ColourOf(paint.Foot)], SKShaderTileMode.Clamp);

    public static SKColor ColourOf(Colour colour) => new(Tint.ToByte(colour.R), Tint.ToByte(colour.G), Tint.ToByte(colour.B), Tint.ToByte(colour.A));
}
