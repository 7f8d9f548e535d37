/*
 * Holds what is said of one look, with null for what is left out. Look.Take copies the values that
 * are not null over those gathered before, so null keeps an earlier value while 0 replaces it.
 * Pressed, Off and On hold further styles, which Look lays over this one while the widget is in
 * that state.
 */
namespace Drellix.Engine.UI.Styles;

/// <summary>
/// The look of widgets by name. What is left out comes from the style before it: that of the widget's class, then the
/// node's own style, then what the node itself sets, then its state.
/// </summary>
public sealed class Style : IChecked
{
    [Setting("Surface: one colour, or two from top to foot.")] public Paint? Fill { get; set; }

    /// <summary>
    /// Rim.TryParse reads "none" as width 0, which replaces an earlier border; null would keep it.
    /// </summary>
    [Setting("Line inside the outline: colour and width.")] public Rim? Border { get; set; }

    [Setting("Length and gap of a dashed border.")] public Vector2? Dash { get; set; }

    [Setting("Radius of the round corners.")] public float? Radius { get; set; }

    [Setting("Length that the cut takes from the top right corner.")] public float? Cut { get; set; }

    [Setting("Thick lower edge of what can be pressed: colour and height.")] public Rim? Edge { get; set; }

    [Setting("Opacity of the white line along the top edge, 0 to 1.")] public float? Glint { get; set; }

    [Setting("Softness of the shadow in canvas units; 0 for none.")] public float? Shadow { get; set; }

    /// <summary>
    /// Wins over Shadow in the same style; a Shadow in a later one replaces it.
    /// </summary>
    [Setting("Soft light around it in place of a shadow: colour and softness.")] public Rim? Glow { get; set; }

    [Setting("Free space inside.")] public Sides? Pad { get; set; }

    [Setting("Type by its name in the theme, or written out: \"52 display\".")] public string? Font { get; set; }

    /// <summary>
    /// Clears the Second of earlier styles, so two tones need both set here.
    /// </summary>
    [Setting("Colour of text and icons.")] public Paint? Colour { get; set; }

    [Setting("Colour of the second tone of icons.")] public Paint? Second { get; set; }

    [Setting("Line below the letters: colour and width.")] public Rim? Outline { get; set; }

    /// <summary>
    /// Left and top join as 1 + 4 = 5. TextBlock.Draw asks for Left before Right and Top before
    /// Bottom.
    /// </summary>
    [Setting("Place of the content: left, right, top, bottom; else the middle.")] public Alignment? Align { get; set; }

    [Setting("Sheet of the icons that <sprite=0>, <sprite=1> and so on stand for.")] public GlyphSheet? Sprites { get; set; }

    [Setting("Sound of a tap.", Names = "Sound")] public string? Sound { get; set; }

    [Setting("Width and height of a node that gives none.")] public Vector2? Size { get; set; }

    [Setting("Height of an icon as a share of the node.")] public float? Icon { get; set; }

    [Setting("Puts the icon above the text.")] public bool? Stacked { get; set; }

    [Setting("Style of its movable part, such as the knob of a slider.", Names = "Style")] public string? Part { get; set; }

    [Setting("Size while in this state.")] public float? Scale { get; set; }

    [Setting("How far it stands up from its place, in canvas units.")] public float? Lift { get; set; }

    /// <summary>
    /// Laid on after On and Off. Look does not read states inside a state style.
    /// </summary>
    [Setting("While a finger holds it.")] public Style? Pressed { get; set; }

    [Setting("While it cannot act.")] public Style? Off { get; set; }

    [Setting("While it is chosen or switched on.")] public Style? On { get; set; }

    public IEnumerable<string> Check()
    {
        // A comparison with null is false, so a value left out passes, as does 0.
        if (Radius < 0) yield return $"radius is {Radius}; corners are round from 0 on.";
        if (Cut < 0) yield return $"cut is {Cut}; a corner is cut from 0 on.";
    }
}

/// <summary>Written "left", "right top"; what is left out is the middle.</summary>
[Flags]
public enum Alignment { Middle = 0, Left = 1, Right = 2, Top = 4, Bottom = 8 }
