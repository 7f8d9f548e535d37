namespace Drellix.Engine.Tweens;

/// <summary>Tweens of nodes on the canvas. Screens and popups move <see cref="TweenRun.On"/> real time.</summary>
public static class CanvasTweens
{
    static readonly TweenProperty<UIRect, Vector2> _place = new(rect => rect.AnchoredPosition, (rect, value) => rect.AnchoredPosition = value);
    static readonly TweenProperty<UIRect, Vector2> _size = new(rect => rect.SizeDelta, (rect, value) => rect.SizeDelta = value);
    static readonly TweenProperty<UIRect, float> _alpha = new(rect => rect.Alpha, (rect, value) => rect.Alpha = value);
    static readonly TweenProperty<Widget, Colour> _colour = new(widget => widget.Look.Colour.Top, (widget, value) => widget.Colour = value);
    static readonly TweenProperty<Image, float> _shown = new(image => image.Shown, (image, value) => image.Shown = value);
    static readonly TweenProperty<RangeWidget, float> _value = new(range => range.Value, (range, value) => range.Value = value);

    /// <summary>Moves the anchored position.</summary>
    public static TweenRun SlideTo(this UIRect rect, Vector2 to, float seconds) => All(rect).To(rect, _place, to, seconds);

    public static TweenRun SlideTo(this UIRect rect, Axis axis, float to, float seconds) => rect.SlideTo(new Vector2(to), seconds).Only(axis);

    public static TweenRun ResizeTo(this UIRect rect, Vector2 to, float seconds) => All(rect).To(rect, _size, to, seconds);

    /// <summary>Changes the opacity of the node and all below it.</summary>
    public static TweenRun FadeTo(this UIRect rect, float alpha, float seconds) => All(rect).To(rect, _alpha, alpha, seconds);

    public static TweenRun ColourTo(this Widget widget, Colour to, float seconds) => widget.World.Tweens.To(widget, _colour, to, seconds);

    /// <summary>Changes how much of an image is shown, 0 to 1.</summary>
    public static TweenRun FillTo(this Image image, float to, float seconds) => image.World.Tweens.To(image, _shown, to, seconds);

    /// <summary>Moves a slider or the level of a bar.</summary>
    public static TweenRun ValueTo(this RangeWidget range, float to, float seconds) => range.World.Tweens.To(range, _value, to, seconds);

    /// <summary>Runs a number through a text, with something before it.</summary>
    public static TweenRun CountTo(this TextWidget label, long from, long to, float seconds, string prefix = "")
    {
        long shown = from;
        return label.World.Tweens.To(label, () => shown, value => label.Write(shown = value, prefix), to, seconds).From(from);
    }

    /// <summary>Runs any kind of number through a text.</summary>
    /// <param name="write">What the text says of a number.</param>
    public static TweenRun CountTo<T>(this TextWidget label, T from, T to, float seconds, Func<T, string> write) where T : struct
    {
        var shown = from;
        return label.World.Tweens.To(label, () => shown, value => label.Text = write(shown = value), to, seconds).From(from);
    }

    static Tweens All(UIRect rect) => rect.Object.World.Tweens;
}
