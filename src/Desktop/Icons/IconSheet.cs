using Drellix.Desktop.Drawing;
using Drellix.Desktop.Painting;
using Drellix.Desktop.Text;
using Drellix.Engine.UI.Icons;
using SkiaSharp;

namespace Drellix.Desktop.Icons;

/// <summary>An icon in the atlas.</summary>
/// <param name="HasColours">It brings its own colours; else red and green are its two tones.</param>
public readonly record struct DrawnIcon(AtlasPart Part, bool HasColours);

/// <summary>The icons of the content at the sizes in pixels at which they are shown.</summary>
public sealed class IconSheet(World world, Atlas atlas, Typefaces faces, ISceneView sceneView)
{
    static readonly Colour _firstTone = new(1, 1, 0), _secondTone = new(0, 1, 0);

    readonly Dictionary<(string, int), DrawnIcon> _drawn = [];
    readonly HashSet<string> _missing = [];
    readonly Photographs _photographs = new(world, sceneView);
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
        if (Draw(icon, side) is not { } drawn) return default;
        if (_age != atlas.Age) Clear();
        return _drawn[(name, side)] = drawn;
    }

    void Clear()
    {
        (_age, _content) = (atlas.Age, world.Content);
        _drawn.Clear();
    }

    /// <summary>Null while a picture in it cannot be taken yet.</summary>
    DrawnIcon? Draw(Icon icon, int side)
    {
        bool hasColours = Array.Exists(icon.Parts, static part => part is IconPicture || part.Fill is not null || part.Line.Width > 0);
        using var bitmap = new SKBitmap(new SKImageInfo(side + 2, side + 2, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.Transparent);
        canvas.Translate(1, 1);
        foreach (var part in icon.Parts)
        {
            if (part is IconPicture picture)
            {
                if (!_photographs.TryDraw(picture, side, canvas)) return null;
                continue;
            }
            using var path = PathOf(part);
            path.Transform(SKMatrix.CreateScale(side / icon.Size, side / icon.Size));
            if (part.Line.Width > 0) Paint(canvas, path, part.Line.Paint, part.Line.Width * 2 * side / icon.Size);
            Paint(canvas, path, part.Fill ?? (hasColours ? Colour.White : part.Tone == 2 ? _secondTone : _firstTone), 0);
        }
        canvas.Flush();
        return new DrawnIcon(atlas.Add(bitmap), hasColours);
    }

    SKPath PathOf(IconPart part)
    {
        var path = new SKPathBuilder { FillType = SKPathFillType.EvenOdd };
        switch (part)
        {
            case IconShape shape:
                var read = SKPath.ParseSvgPathData(shape.Path) ?? new SKPath();
                read.FillType = SKPathFillType.EvenOdd;
                return read;
            case IconDisc disc: path.AddOval(AreaOf(disc)); break;
            case IconRect rect: path.AddRoundRect(AreaOf(rect), rect.Radius, rect.Radius); break;
            case IconText text: return PathOf(text);
        }
        return path.Detach();
    }

    SKPath PathOf(IconText text)
    {
        using var font = new SKFont(faces.Of(FontVoice.Display), text.Size.Y);
        using var letters = font.GetTextPath(text.Text);
        var bounds = letters.TightBounds;
        var path = new SKPath(letters);
        path.Transform(SKMatrix.CreateTranslation(text.At.X - bounds.MidX, text.At.Y - bounds.MidY));
        return path;
    }

    static SKRect AreaOf(PlacedPart part) => SKRect.Create(part.At.X - part.Size.X / 2, part.At.Y - part.Size.Y / 2, part.Size.X, part.Size.Y);

    /// <param name="stroke">0 fills the path.</param>
    static void Paint(SKCanvas canvas, SKPath path, Paint colours, float stroke)
    {
        var area = path.TightBounds;
        using var shader = SKShader.CreateLinearGradient(new SKPoint(0, area.Top), new SKPoint(0, area.Bottom + 0.01f), [ColourOf(colours.Top), ColourOf(colours.Foot)], SKShaderTileMode.Clamp);
        using var paint = new SKPaint
        {
            IsAntialias = true,
            Shader = shader,
            Style = stroke > 0 ? SKPaintStyle.Stroke : SKPaintStyle.Fill,
            StrokeWidth = stroke,
            StrokeJoin = SKStrokeJoin.Round,
        };
        canvas.DrawPath(path, paint);
    }

    static SKColor ColourOf(Colour colour) => new(Tint.ToByte(colour.R), Tint.ToByte(colour.G), Tint.ToByte(colour.B), Tint.ToByte(colour.A));
}
