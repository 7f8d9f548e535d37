namespace Drellix.Engine.UI.Effects;

/// <summary>A blurred copy of all that was drawn below it when it appeared, under the surface of its style.</summary>
public sealed class Backdrop : Widget
{
    [Setting("Softness in canvas units; 0 for none.")] public float Blur { get; set; } = 12;

    /// <summary>Raised each time it appears; the host then copies the picture anew.</summary>
    public int Version { get; private set; }

    protected internal override bool CatchesTaps => true;

    protected internal override void OnEnabled()
    {
        base.OnEnabled();
        Version++;
    }

    protected internal override void Draw(IPainter painter)
    {
        if (Blur > 0) painter.Picture(Rect.Area.Min, Rect.Size, this, Rendering.Colour.White);
        base.Draw(painter);
    }
}
