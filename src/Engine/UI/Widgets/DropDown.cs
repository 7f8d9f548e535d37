/*
 * A button whose face shows the chosen option and whose tap opens or closes a list. The list hangs
 * below the button's own node on a ground that covers the screen; it is built at the first
 * opening, then only switched on and off until Options is another array. Tapping an option closes
 * the list and sets Value, which runs OnChange; the face picks up the new text when it is next
 * drawn.
 */
namespace Drellix.Engine.UI.Widgets;

/// <summary>Shows one of several texts; a tap opens the others above all neighbours.</summary>
public sealed class DropDown : Button
{
    const string ListStyle = "DropDownList", OptionStyle = "DropDownOption", Arrow = "arrow-down";
    const float OpenSeconds = 0.15f, Distance = 12;

    readonly List<Button> _buttons = [];
    UIRect? _ground, _list;
    string[]? _madeFor;
    int _value;

    [Setting("The texts to choose from; \"@term\" in the player's language.")] public string[] Options { get; set; } = [];

    /// <summary>A change tells the listeners, whoever makes it.</summary>
    [Setting("Number of the chosen text, from 0.")]
    public int Value
    {
        // Clamped only on reading: 5 with three options reads as 2, and 0 with none. The raw
        // number stays, so a value set before its options comes out right once they are there.
        get => Math.Clamp(_value, 0, Math.Max(0, Options.Length - 1));
        set
        {
            if (_value == value) return;
            _value = value;
            OnChange.Run();
        }
    }

    [Setting("What happens after a change.")] public Calls OnChange { get; private set; } = new();

    public bool IsOpen => _ground is { Object.IsActive: true };

    public override void Click()
    {
        // Asked here too, since the return inside the base method would not keep the list from
        // opening.
        if (!Interactable) return;
        base.Click();
        if (IsOpen) Close();
        else Open();
    }

    public void Open()
    {
        // Compares the arrays themselves, not their texts; texts replaced within the same array
        // are fetched again below at each opening.
        if (_madeFor != Options) MakeList();
        _ground!.Order = Rect.DrawnOrder + 1;
        _ground.Cover(UIRect.ScreenArea);
        var area = Rect.CanvasArea;
        _list!.Size = new Vector2(area.Width, 0);
        for (int i = 0; i < _buttons.Count; i++) (_buttons[i].Chosen, _buttons[i].Text) = (i == Value, World.Texts.Show(Options[i]));
        // Must come before Layout, which skips inactive nodes, and Layout before the list's height
        // is read to choose a side.
        _ground.Object.SetActive(true);
        World.UI.Layout(_ground);
        // Below the field, or above it where the screen ends.
        bool isBelow = area.Min.Y - Distance - _list.Height > -UIRect.Screen.Y / 2;
        // With the field's lower edge at -700 and a list 300 high, -1012 lies beyond the screen's
        // end at -960, so it opens above. The pivot is on the edge facing the field, so the list
        // unfolds away from it.
        _list.Pivot = new Vector2(0.5f, isBelow ? 1 : 0);
        _list.Position = new Vector3(area.Centre.X, isBelow ? area.Min.Y - Distance - Look.Plate.EdgeHeight : area.Max.Y + Distance, 0);
        _list.LocalScale = new Vector3(1, 0.6f, 1);
        _list.ScaleTo(Vector3.One, OpenSeconds).On(Clock.Real).WithEase(Ease.OutBack);
    }

    public void Close() => _ground?.Object.SetActive(false);

    protected internal override void OnDisabled()
    {
        base.OnDisabled();
        Close();
    }

    protected override void DrawContent(IPainter painter, Area area)
    {
        // Compared at each draw, so a new Value or language shows without any listener.
        if (Options.Length > 0 && Text != World.Texts.Show(Options[Value])) Text = World.Texts.Show(Options[Value]);
        float size = Look.Font.Size * 1.1f;
        painter.Icon(new Vector2(area.Max.X - size, area.Centre.Y - size / 2), new Vector2(size), Arrow, Look.Colour, Look.Second);
        DrawText(painter, area with { Max = new Vector2(area.Max.X - size - Distance, area.Max.Y) });
    }

    void MakeList()
    {
        _ground?.Object.Destroy();
        _buttons.Clear();
        _madeFor = Options;
        // An unseen surface over the whole screen takes the tap that closes the list.
        _ground = UIRect.Make("Options", Rect);
        _ground.Object.SetActive(false);
        _ground.Hits = true;
        _ground.Object.Add<TapBeside>().Tapped = Close;
        var list = _ground.Add<Column>("List");
        (list.Style, list.Fit) = (ListStyle, true);
        _list = list.Rect;
        for (int i = 0; i < Options.Length; i++)
        {
            // A copy for each button, as the lambdas would otherwise share i and all choose
            // Options.Length.
            int number = i;
            var button = _list.Add<Button>($"Option{i}", Anchor.Wide);
            button.Style = OptionStyle;
            button.OnClick.Add(() =>
            {
                // Closes first, so that a listener of OnChange may open the list again without it
                // being shut afterwards.
                Close();
                Value = number;
            });
            _buttons.Add(button);
        }
    }
}

sealed class TapBeside : Component, IPointerDown
{
    public Action? Tapped { get; set; }

    public void OnPointerDown(PointerEvent pointer) => Tapped?.Invoke();
}
