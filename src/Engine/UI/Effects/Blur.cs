namespace Drellix.Engine.UI.Effects;

/// <summary>A blurred copy of all that is drawn below it, taken when it appears, under the surface of its style. It takes all taps.</summary>
public sealed class Blur : Widget
{
    Backdrop? _backdrop;

    [Setting("How soft the copy is, in canvas units; 0 for none.")] public float Softness { get; set; } = 12;

    protected internal override bool CatchesTaps => true;

    /// <summary>Takes a new copy, because something else lies below it now.</summary>
    public void Renew() => _backdrop = null;

    protected internal override void Draw(IPainter painter)
    {
        if (Softness > 0)
        {
            if (_backdrop?.Blur != Softness) _backdrop = new Backdrop(Softness);
            painter.Picture(Rect.Area.Min, Rect.Size, _backdrop, Rendering.Colour.White);
        }
        base.Draw(painter);
    }
}
