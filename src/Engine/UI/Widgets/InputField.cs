/*
 * Holds one line of text with a caret index beside it and works only with the keyboard focus of
 * World.Input. A tap takes the focus and places the caret; after that letters reach OnTyped and
 * keys reach OnKey. Both pass a changed text to Edit, which stores it, restarts the blink and
 * tells the listeners. Draw lays the text out, shifts it so that the caret stays in view, and
 * shows the hint only while the field is empty and without focus.
 */
namespace Drellix.Engine.UI.Widgets;

/// <summary>A line of text that the player writes. It has the focus after a tap, until Enter, Escape or a tap beside it.</summary>
[ContentName("Input")]
public sealed class InputField : TextWidget, IPointerClick, ITyping
{
    const float CaretWidth = 4, BlinkSeconds = 1.06f;

    /// <summary>
    /// Number of letters before the caret. It may lie beyond the end once the text got shorter
    /// elsewhere, so Place brings it into range.
    /// </summary>
    int _caret;
    float _typedAt;

    public InputField() => Plain = true;

    [Setting("Most letters; 0 for any number.")] public int Length { get; set; }

    [Setting("Whole numbers only.")] public bool Digits { get; set; }

    [Setting("Shown while it is empty; \"@term\" in the player's language.")] public string? Hint { get; set; }

    [Setting("Colour of the caret.")] public Paint Caret { get; set; } = new Colour(1, 0.48f, 0.12f);

    [Setting("What happens after each change by the player.")] public Calls OnChange { get; private set; } = new();

    [Setting("What happens on Enter.")] public Calls OnEnter { get; private set; } = new();

    public bool HasFocus => World.Input.Focus == this;

    protected internal override bool CatchesTaps => true;

    public void TakeFocus() => World.Input.Focus = this;

    public void OnPointerClick(PointerEvent pointer)
    {
        // The focus comes first, because OnFocusChanged moves the caret to the end and would undo
        // the tapped place.
        TakeFocus();
        _caret = NearestTo(Rect.FromCanvas(pointer.OnCanvas).X);
    }

    void ITyping.OnFocusChanged(bool hasFocus)
    {
        State = hasFocus ? WidgetState.On : WidgetState.Normal;
        _caret = Text.Length;
        _typedAt = World.Time.RealNow;
    }

    void ITyping.OnTyped(char letter)
    {
        // A Length of 3 drops the fourth letter, while 0 sets no limit. Text set by code does not
        // pass here.
        if (char.IsControl(letter) || (Digits && !char.IsAsciiDigit(letter)) || (Length > 0 && Text.Length >= Length)) return;
        Edit(Text.Insert(Place, letter.ToString()), _caret + 1);
    }

    void ITyping.OnKey(Key key)
    {
        var text = Text;
        int at = Place;
        switch (key)
        {
            // With "abc" and the caret at 2, Backspace leaves "ac" and 1, Delete leaves "ab" and
            // 2. The guards keep Remove in range, and at the ends OnChange stays silent.
            case Key.Backspace when at > 0: Edit(text.Remove(at - 1, 1), at - 1); break;
            case Key.Delete when at < text.Length: Edit(text.Remove(at, 1), at); break;
            case Key.Left: _caret = Math.Max(0, at - 1); break;
            case Key.Right: _caret = Math.Min(text.Length, at + 1); break;
            case Key.Home: _caret = 0; break;
            case Key.End: _caret = text.Length; break;
            case Key.Enter:
                // Given up before the listeners run, so that one of them can hand the focus to
                // another field and it stays there.
                World.Input.Focus = null;
                OnEnter.Run();
                break;
        }
        _typedAt = World.Time.RealNow;
    }

    protected internal override void OnDisabled()
    {
        base.OnDisabled();
        if (HasFocus) World.Input.Focus = null;
    }

    int Place => Math.Clamp(_caret, 0, Text.Length);

    protected internal override void Draw(IPainter painter)
    {
        base.Draw(painter);
        LayOut();
        var area = TextArea;
        float start = StartIn(area, Block.Size.X), caret = start + Block.CaretAt(Place, World.UI.Measure);
        // With a width of 200 and the caret at 230 the text moves 34 to the left, and the caret
        // fills 196 to 200.
        float over = HasFocus ? MathF.Max(0, caret + CaretWidth - area.Width) : 0;
        painter.PushClip(area.Min, area.Size);
        if (Text.Length == 0 && !HasFocus && Hint is not null) DrawHint(painter, area);
        else Block.Draw(painter, area.Moved(new Vector2(start - over, 0)), Alignment.Left, Look.Colour, null, World.UI.Styles.Theme.Tones);
        if (HasFocus && (World.Time.RealNow - _typedAt) % BlinkSeconds < BlinkSeconds / 2)
        {
            float height = Look.Font.Size * 1.2f;
            painter.Plate(new Vector2(area.Min.X + caret - over, area.Centre.Y - height / 2), new Vector2(CaretWidth, height),
                new PlateLook { Face = Caret, Radius = CaretWidth / 2 });
        }
        painter.PopClip();
    }

    void DrawHint(IPainter painter, in Area area)
    {
        var font = Look.Font;
        font.Fill = Look.Second ?? Look.Colour;
        string hint = World.Texts.Show(Hint);
        float start = StartIn(area, World.UI.Measure.Width(hint, font));
        painter.Text(new Vector2(area.Min.X + start, area.Centre.Y - TextBlock.BaselineShare * font.Size), hint, font);
    }

    /// <summary>From the left edge to the first letter. The caret has room behind the last one.</summary>
    float StartIn(in Area area, float width)
    {
        float free = MathF.Max(0, area.Width - width - CaretWidth);
        return (Look.Align & Alignment.Left) != 0 ? 0 : (Look.Align & Alignment.Right) != 0 ? free : free / 2;
    }

    void Edit(string text, int caret)
    {
        Text = text;
        _caret = caret;
        _typedAt = World.Time.RealNow;
        // Runs last, so listeners find text and caret already matching.
        OnChange.Run();
    }

    int NearestTo(float x)
    {
        LayOut();
        float start = TextArea.Min.X + StartIn(TextArea, Block.Size.X);
        // Tries each gap, also the one behind the last letter; an empty text gives 0 and a tie
        // goes to the left.
        return Enumerable.Range(0, Text.Length + 1).MinBy(letter => MathF.Abs(start + Block.CaretAt(letter, World.UI.Measure) - x));
    }
}
