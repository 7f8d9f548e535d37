namespace Drellix.Engine.UI;

/// <summary>A surface with a colour at the top and one at the foot.</summary>
public readonly record struct Paint(Colour Top, Colour Foot)
{
    public Paint(Colour colour) : this(colour, colour)
    {
    }

    public bool IsVisible => Top.A > 0 || Foot.A > 0;

    public static implicit operator Paint(Colour colour) => new(colour);
}

/// <summary>
/// A plate: three round corners and one cut corner, top right. It is drawn as shadow, edge (the outline moved down), face,
/// border and glint. All lengths are canvas units.
/// </summary>
public record struct PlateLook
{
    public Paint Face;
    public Paint Border;
    public float BorderWidth;
    public float Radius;
    public float Cut;
    public Colour Edge;
    public float EdgeHeight;
    public Colour Shadow;
    public float ShadowDown, ShadowBlur;
    /// <summary>Opacity of the white line along the top edge and the cut.</summary>
    public float Glint;
    /// <summary>Length and gap of a dashed border; 0 for a plain one.</summary>
    public float Dash, Gap;
}

public enum FontVoice { Body, Strong, Display }

/// <summary>How letters look. Size is the height of the type in canvas units.</summary>
public record struct FontLook
{
    public FontVoice Voice;
    public float Size;
    public Paint Fill;
    /// <summary>Drawn below the letters, in canvas units.</summary>
    public Colour Outline;
    public float OutlineWidth;
    /// <summary>Leans to the right by this share of the height; only for the few great words.</summary>
    public float Slant;
    /// <summary>Every digit as wide as the widest, for running counters.</summary>
    public bool EvenDigits;
}

/// <summary>Measures text in canvas units; the host fills it, tests use fixed widths.</summary>
public interface ITextMeasure
{
    float Width(ReadOnlySpan<char> text, in FontLook font);

    /// <summary>From one baseline to the next.</summary>
    float LineHeight(in FontLook font);
}

/// <summary>
/// What the UI tree is drawn with. Nodes are drawn back to front; places are given in the node's own space, y up, and
/// <see cref="Transform"/> takes them to the canvas, whose origin is its centre.
/// </summary>
public interface IPainter
{
    Matrix3x2 Transform { set; }

    /// <summary>Of everything drawn from now on.</summary>
    float Alpha { set; }

    /// <summary>0 for full colour, 1 for grey.</summary>
    float Grey { set; }

    void Plate(Vector2 min, Vector2 size, in PlateLook look);

    /// <summary>An icon by name, in the colours of its tones.</summary>
    /// <param name="second">Colour of the second tone; null takes the first at half strength.</param>
    void Icon(Vector2 min, Vector2 size, string name, Paint first, Paint? second = null);

    /// <summary>A part of a ring or disc, clockwise from the top; for cooldowns and turning arcs.</summary>
    /// <param name="inner">Inner radius, 0 for a whole sector.</param>
    void Sector(Vector2 centre, float radius, float inner, float fromDegrees, float toDegrees, Paint fill);

    /// <summary>One line of text that starts at a point on the baseline.</summary>
    void Text(Vector2 baseline, ReadOnlySpan<char> text, in FontLook font);

    /// <summary>A picture that the host keeps up to date: a small 3D scene or the blurred screen below a popup.</summary>
    void Picture(Vector2 min, Vector2 size, object source, Colour tint);

    /// <summary>Cuts what follows to a rectangle, within the cuts around it.</summary>
    void PushClip(Vector2 min, Vector2 size);

    void PopClip();
}
