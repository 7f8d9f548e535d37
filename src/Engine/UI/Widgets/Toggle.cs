namespace Drellix.Engine.UI.Widgets;

/// <summary>
/// Something that is on or off: a switch, or a tab when its style has no movable part. Of toggles with the same group only
/// one is on.
/// </summary>
public sealed class Toggle : Button
{
    /// <summary>Between the knob and the rim of its switch, in canvas units.</summary>
    const float KnobInset = 6;

    const string Mark = "check";

    static readonly TweenProperty<Toggle, float> _wayProperty = new(toggle => toggle._way, (toggle, value) => toggle._way = value);

    TweenRun _sliding;
    float _way;

    /// <summary>A change tells the listeners, whoever makes it.</summary>
    [Setting("Whether it is on.")]
    public bool Value
    {
        get => (State & WidgetState.On) != 0;
        set
        {
            if (Value == value) return;
            Show(value);
            if (value) SwitchOffOther();
            OnChange.Run();
        }
    }

    [Setting("Of toggles with the same group one is on.")] public string? Group { get; set; }

    [Setting("What happens after a change.")] public Calls OnChange { get; private set; } = new();

    protected internal override Vector2 NaturalSize => Look.Size ?? World.UI.Styles.LookOf(Look.Part).Size ?? base.NaturalSize;

    public override void Click()
    {
        if (!Interactable) return;
        if (Group is null || !Value) Value = !Value;
        base.Click();
    }

    /// <summary>Shows a value without telling anybody.</summary>
    public void Show(bool value)
    {
        Set(WidgetState.On, value);
        _sliding.Kill();
        if (IsOn) _sliding = World.Tweens.To(this, _wayProperty, value ? 1f : 0f, 0.12f).On(Clock.Real);
        else _way = value ? 1 : 0;
    }

    protected internal override void OnDisabled()
    {
        base.OnDisabled();
        _sliding.Kill();
        _way = Value ? 1 : 0;
    }

    protected override void DrawContent(IPainter painter, Area area)
    {
        var styles = World.UI.Styles;
        ref readonly var ground = ref styles.LookOf(Look.Part, State);
        if (ground.Size is not { } size)
        {
            base.DrawContent(painter, area);
            return;
        }
        // A wide node is a row with a text before its switch; all of it reacts.
        var min = new Vector2(area.Max.X - size.X, area.Centre.Y - size.Y / 2);
        painter.Plate(min, size, ground.Plate);
        ref readonly var knob = ref styles.LookOf(ground.Part, State);
        var knobSize = knob.Size ?? new Vector2(size.Y - 2 * KnobInset);
        float room = size.X - knobSize.X - 2 * KnobInset;
        if (Value)
        {
            float mark = knobSize.Y * 0.7f;
            painter.Icon(min + new Vector2(KnobInset + (room - mark) / 2, (size.Y - mark) / 2), new Vector2(mark), Mark, ground.Colour);
        }
        painter.Plate(min + new Vector2(KnobInset + room * _way, (size.Y - knobSize.Y + knob.Plate.EdgeHeight) / 2), knobSize, knob.Plate);
        if (Text.Length > 0) DrawText(painter, area with { Max = new Vector2(min.X - KnobInset, area.Max.Y) });
    }

    /// <summary>Of its group, in the smallest part of the tree that holds others.</summary>
    void SwitchOffOther()
    {
        if (Group is null) return;
        var found = World.UI.Toggles;
        found.Clear();
        for (var at = Transform.Parent; at is not null && found.Count == 0; at = at.Parent)
        {
            at.Object.GetAllBelow(found, withInactive: true);
            for (int i = found.Count - 1; i >= 0; i--)
                if (found[i] == this || found[i].Group != Group) found.RemoveAt(i);
        }
        Toggle? before = null;
        foreach (var other in found)
        {
            if (!other.Value) continue;
            other.Show(false);
            before = other;
        }
        before?.OnChange.Run();
    }
}
