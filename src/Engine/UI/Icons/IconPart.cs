namespace Drellix.Engine.UI.Icons;

/// <summary>One part of an icon. Without a colour of its own it takes a tone in which the icon is drawn.</summary>
public abstract class IconPart
{
    [Setting("Surface; one colour or two from top to bottom.")] public Paint? Fill { get; private set; }

    [Setting("Line around it, below its surface: colour and width.")] public Rim Line { get; private set; }

    [Setting("1 or 2, for parts without a colour of their own.")] public int Tone { get; private set; } = 1;
}

/// <summary>Any outline; where it covers itself twice it is open.</summary>
[ContentName("Shape")]
public sealed class IconShape : IconPart, IChecked
{
    [Setting("Path data as in SVG.", Name = "d", Required = true)] public string Path { get; private set; } = "";

    public IEnumerable<string> Check() => PathText.FindMistake(Path) is { } mistake ? [mistake] : [];
}

/// <summary>A part that is placed by its middle.</summary>
public abstract class PlacedPart : IconPart
{
    [Setting("Its middle, y downwards.")] public Vector2 At { get; private set; }

    [Setting("Width and height; the height of the letters of a text.")] public Vector2 Size { get; private set; }
}

[ContentName("Disc")]
public sealed class IconDisc : PlacedPart;

[ContentName("Rect")]
public sealed class IconRect : PlacedPart, IChecked
{
    [Setting("Of its corners.")] public float Radius { get; private set; }

    public IEnumerable<string> Check()
    {
        if (Radius < 0) yield return $"radius is {Radius}; a corner has 0 or more.";
    }
}

/// <summary>Light that fades from its middle to its rim. In the picture of a shot it saves drawing a second one around each.</summary>
[ContentName("Glow")]
public sealed class IconGlow : PlacedPart;

[ContentName("Text")]
public sealed class IconText : PlacedPart
{
    [Setting("A few letters.")] public string Text { get; private set; } = "";
}

/// <summary>A photograph of a model, as large as the icon.</summary>
[ContentName("Picture")]
public sealed class IconPicture : IconPart
{
    [Setting("Template of the model.", Required = true)] public SceneObject? Of { get; private set; }

    [Setting("Name of the node that is shown alone, as large as fits; left out, all of it.")] public string? Part { get; private set; }

    [Setting("Degrees: from above, then around.")] public Vector3 Turn { get; private set; } = new(32, 145, 0);

    [Setting("Height in world units that fits into the icon; 0 fits all of the model.")] public float Height { get; private set; } = 2.6f;

    [Setting("Height of the point in the middle, in world units.")] public float Middle { get; private set; } = 0.5f;

    [Setting("Leaves out the light that the model throws on the ground, which would end at the edge of the picture.")] public bool Plain { get; private set; }

    [Setting("Throws a shadow. That of a tall model would end at the edge of the picture.")] public bool Casts { get; private set; } = true;
}
