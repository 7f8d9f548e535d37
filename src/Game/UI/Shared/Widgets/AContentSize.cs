namespace Drellix.Game.UI.Shared;

/// <summary>Grows and shrinks with some other nodes, and keeps what it has beyond them.</summary>
public abstract class AContentSize : Component
{
    [Setting("The nodes whose sizes count.")] protected UIRect[] ChangeSizeObjects = [];

    float? _extendSize;

    protected UIRect Rect => (UIRect)Transform;

    public void Refresh()
    {
        _extendSize ??= GetExtendSizeSize();
        Resize();
    }

    protected abstract void Resize();

    protected virtual float GetChangedSize() => ChangeSizeObjects.Sum(SizeOf);

    protected virtual float GetExtendSizeSize() => SizeOf(Rect) - GetChangedSize();

    protected float WantedSize => (_extendSize ?? 0) + GetChangedSize();

    /// <summary>The side that counts.</summary>
    protected abstract float SizeOf(UIRect node);
}

/// <summary>Follows the heights.</summary>
public sealed class HorizontalContentSize : AContentSize
{
    protected override void Resize() => Rect.Height = WantedSize;

    protected override float SizeOf(UIRect node) => node.Height;
}

/// <summary>Follows the widths.</summary>
public sealed class VerticalContentSize : AContentSize
{
    protected override void Resize() => Rect.Width = WantedSize;

    protected override float SizeOf(UIRect node) => node.Width;
}
