/*
 * Fits its node to a text with an optional head and foot. The size found in OnCreated is the limit
 * on each axis, so the plate must be laid out at its largest; OnLate then measures and shrinks it.
 */
namespace Drellix.Game.UI.Shared;

/// <summary>Makes a plate as large as the text on it, at most as large as it was made.</summary>
public sealed class HugsText : Component
{
    [Setting("Has a size of its own, at whose width it wraps.")] TextWidget _text;
    [Setting("Takes room above the text while it is shown.")] UIRect? _head;
    [Setting("Takes room below the text while it is shown.")] UIRect? _foot;
    [Setting("Of both sides together, in canvas units.")] Vector2 _margin;

    UIRect _plate = null!;
    Vector2 _most;

    protected override void OnCreated()
    {
        _plate = (UIRect)Transform;
        _most = _plate.Size;
    }

    protected override void OnLate()
    {
        var text = _text.TextSize;
        float head = SizeOf(_head).Y;
        var foot = SizeOf(_foot);
        // Only the foot can widen the plate; the head adds just height. A text of 200 by 40, a
        // foot of 120 by 30 and a margin of 20 by 10 give 220 by 80.
        var size = new Vector2(MathF.Max(text.X, foot.X), head + text.Y + foot.Y) + _margin;
        _plate.Size = Vector2.Min(size, _most);
        _text.Rect.AnchoredPosition = new Vector2(0, (foot.Y - head) / 2);
    }

    static Vector2 SizeOf(UIRect? part) => part is { Object.IsActive: true } ? part.Size : default;
}
