/*
 * Gathers the look of a widget by laying styles over defaults, one after another. Take copies only
 * what a style sets, so the last one to set a value wins and the rest stays. The state styles
 * follow the style's own values through TakeState, so callers go from the general to the special.
 */
namespace Drellix.Engine.UI.Styles;

/// <summary>What a widget looks like now, after all its styles and its state.</summary>
public struct Look()
{
    static readonly Colour _shadow = new(3 / 255f, 9 / 255f, 12 / 255f, 0.41f);

    public PlateLook Plate;
    /// <summary>
    /// Comes from new Look(); default(Look) would leave the type size and Scale at 0.
    /// </summary>
    public FontLook Font = new() { Size = 34 };
    public Paint Colour = Rendering.Colour.White;
    public Paint? Second;
    public Alignment Align = Alignment.Middle;
    public Sides Pad;
    public Vector2? Size;
    public float? IconShare;
    public float Scale = 1, Lift;
    public string? Sound, Part;
    public GlyphSheet? Sprites;
    /// <summary>The icon stands above the text.</summary>
    public bool IsStacked;
    /// <summary>The node or its own style chose the colour.</summary>
    public bool IsTinted;

    public readonly bool HasPlate => Plate.Face.IsVisible || Plate.Shadow.A > 0 || (Plate.BorderWidth > 0 && Plate.Border.IsVisible);

    /// <summary>A style with its states.</summary>
    public void Take(Style style, WidgetState state, Theme theme)
    {
        Take(style, theme);
        TakeState(style, state, theme);
    }

    public void TakeState(Style style, WidgetState state, Theme theme)
    {
        // Pressed comes last, so it beats On and Off where they set the same thing.
        if ((state & WidgetState.On) != 0 && style.On is { } on) Take(on, theme);
        if ((state & WidgetState.Off) != 0 && style.Off is { } off) Take(off, theme);
        if ((state & WidgetState.Pressed) != 0 && style.Pressed is { } pressed) Take(pressed, theme);
    }

    public void Take(Style style, Theme theme)
    {
        if (style.Fill is { } fill) Plate.Face = fill;
        if (style.Border is { } border) (Plate.Border, Plate.BorderWidth) = (border.Paint, border.Width);
        if (style.Dash is { } dash) (Plate.Dash, Plate.Gap) = (dash.X, dash.Y);
        if (style.Radius is { } radius) Plate.Radius = radius;
        if (style.Cut is { } cut) Plate.Cut = cut;
        if (style.Edge is { } edge) (Plate.Edge, Plate.EdgeHeight) = (edge.Paint.Top, edge.Width);
        if (style.Glint is { } glint) Plate.Glint = glint;
        // Softness 12 puts the shadow 10 down; 0 makes it clear, which also removes an earlier
        // glow.
        if (style.Shadow is { } blur) (Plate.Shadow, Plate.ShadowBlur, Plate.ShadowDown) = (blur > 0 ? _shadow : default, blur, 2 + blur * 2 / 3);
        // Shares its fields with the shadow, so it must follow to win within one style.
        if (style.Glow is { } glow) (Plate.Shadow, Plate.ShadowBlur, Plate.ShadowDown) = (glow.Paint.Top, glow.Width, 0);
        if (style.Pad is { } pad) Pad = pad;
        // A name in the theme goes before a written size, and text that is neither changes
        // nothing. The outline is carried over, or a new type would lose it.
        if (style.Font is { } font && (theme.Fonts.TryGetValue(font, out var named) || ThemeFont.TryParse(font, out named)))
            Font = named.Look with { Outline = Font.Outline, OutlineWidth = Font.OutlineWidth };
        // Drops the second tone of earlier styles, so Second must be read after it.
        if (style.Colour is { } colour) (Colour, Second, IsTinted) = (colour, null, true);
        if (style.Second is { } second) Second = second;
        if (style.Outline is { } outline) (Font.Outline, Font.OutlineWidth) = (outline.Paint.Top, outline.Width);
        if (style.Align is { } align) Align = align;
        if (style.Sprites is { } sprites) Sprites = sprites;
        if (style.Sound is { } sound) Sound = sound;
        if (style.Stacked is { } stacked) IsStacked = stacked;
        if (style.Part is { } part) Part = part;
        if (style.Size is { } size) Size = size;
        if (style.Icon is { } icon) IconShare = icon;
        if (style.Scale is { } scale) Scale = scale;
        if (style.Lift is { } lift) Lift = lift;
        // A font taken above brings no fill of its own, so the fill is set again each time.
        Font.Fill = Colour;
    }
}
