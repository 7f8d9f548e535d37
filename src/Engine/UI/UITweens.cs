/*
 * Pairs a node or widget with a getter and setter from the static fields and hands them to the
 * Tweens of the node's own world. Each method puts its run on the real clock and returns it, so a
 * caller can chain an ease or another clock. The setters are the ordinary properties, so a step of
 * a size tween also refits the children. CountTo keeps its current value in a local instead.
 */
namespace Drellix.Engine.UI;

/// <summary>Tweens of nodes and widgets, on real time unless told otherwise: screens move while the game rests.</summary>
public static class UITweens
{
    static readonly TweenProperty<UIRect, Vector2> _place = new(rect => rect.AnchoredPosition, (rect, value) => rect.AnchoredPosition = value);
    /// <summary>
    /// Keeps whatever Y the position has at that moment, so a run on X and one on Y can move the
    /// same node together.
    /// </summary>
    static readonly TweenProperty<UIRect, float> _x = new(rect => rect.AnchoredPosition.X, (rect, value) => rect.AnchoredPosition = rect.AnchoredPosition with { X = value });
    static readonly TweenProperty<UIRect, float> _y = new(rect => rect.AnchoredPosition.Y, (rect, value) => rect.AnchoredPosition = rect.AnchoredPosition with { Y = value });
    /// <summary>
    /// Moves SizeDelta, not Size: on a side stretched across a parent 1080 wide, -80 ends at a
    /// width of 1000. A write also marks the size as given, after which layout no longer takes it
    /// from the content.
    /// </summary>
    static readonly TweenProperty<UIRect, Vector2> _size = new(rect => rect.SizeDelta, (rect, value) => rect.SizeDelta = value);
    static readonly TweenProperty<UIRect, float> _width = new(rect => rect.SizeDelta.X, (rect, value) => rect.SizeDelta = rect.SizeDelta with { X = value });
    static readonly TweenProperty<UIRect, float> _height = new(rect => rect.SizeDelta.Y, (rect, value) => rect.SizeDelta = rect.SizeDelta with { Y = value });
    static readonly TweenProperty<UIRect, float> _alpha = new(rect => rect.Alpha, (rect, value) => rect.Alpha = value);
    static readonly TweenProperty<Widget, Colour> _colour = new(widget => widget.Look.Colour.Top, (widget, value) => widget.Colour = value);
    static readonly TweenProperty<Image, float> _shown = new(image => image.Shown, (image, value) => image.Shown = value);
    static readonly TweenProperty<RangeWidget, float> _value = new(range => range.Value, (range, value) => range.Value = value);

    public static TweenRun PlaceTo(this UIRect rect, Vector2 to, float seconds) => All(rect).To(rect, _place, to, seconds).On(Clock.Real);

    public static TweenRun PlaceXTo(this UIRect rect, float to, float seconds) => All(rect).To(rect, _x, to, seconds).On(Clock.Real);

    public static TweenRun PlaceYTo(this UIRect rect, float to, float seconds) => All(rect).To(rect, _y, to, seconds).On(Clock.Real);

    public static TweenRun SizeTo(this UIRect rect, Vector2 to, float seconds) => All(rect).To(rect, _size, to, seconds).On(Clock.Real);

    public static TweenRun WidthTo(this UIRect rect, float to, float seconds) => All(rect).To(rect, _width, to, seconds).On(Clock.Real);

    public static TweenRun HeightTo(this UIRect rect, float to, float seconds) => All(rect).To(rect, _height, to, seconds).On(Clock.Real);

    /// <summary>
    /// Changes Alpha alone: a node faded to 0 stays active and IsShown, so a caller who wants it
    /// gone must switch it off afterwards.
    /// </summary>
    public static TweenRun FadeTo(this UIRect rect, float to, float seconds) => All(rect).To(rect, _alpha, to, seconds).On(Clock.Real);

    public static TweenRun ColourTo(this Widget widget, Colour to, float seconds) => All(widget.Rect).To(widget, _colour, to, seconds).On(Clock.Real);

    public static TweenRun ShownTo(this Image image, float to, float seconds) => All(image.Rect).To(image, _shown, to, seconds).On(Clock.Real);

    public static TweenRun ValueTo(this RangeWidget range, float to, float seconds) => All(range.Rect).To(range, _value, to, seconds).On(Clock.Real);

    /// <summary>Counts in whole numbers, with what stands around them.</summary>
    public static TweenRun CountTo(this Label label, long from, long to, float seconds, string prefix = "", string suffix = "", string format = "")
    {
        // Stands in for a property: the getter reads it, and each write stores the number it
        // shows, from which the run goes on.
        long shown = from;
        return All(label.Rect).To(label, () => shown, value => label.Write(shown = value, prefix, suffix, format), to, seconds).On(Clock.Real);
    }

    static Tweens.Tweens All(UIRect rect) => rect.Object.World.Tweens;
}
