/*
 * Draws a sector in the middle of the node, with half the shorter side as radius so that it fits
 * any proportions.
 */
namespace Drellix.Engine.UI.Widgets;

/// <summary>A part of a ring or disc, clockwise from the top: cooldowns, turning marks.</summary>
public sealed class Arc : Widget
{
    [Setting("Where it begins, in degrees clockwise from the top.")] public float From { get; set; }

    [Setting("Where it ends.")] public float To { get; set; } = 360;

    [Setting("How much of the way between is shown, 0 to 1.")] public float Shown { get; set; } = 1;

    [Setting("Breadth of the ring in canvas units; 0 for a disc.")] public float Breadth { get; set; }

    protected internal override bool CatchesTaps => false;

    protected internal override void Draw(IPainter painter)
    {
        float radius = MathF.Min(Rect.Width, Rect.Height) / 2;
        // Shown counts as 1 at most, and at 0 or below nothing is drawn. From 90 to 270 with Shown
        // at 0.5 covers 90 to 180.
        if (Shown > 0)
            painter.Sector(Rect.Area.Centre, radius, Breadth > 0 ? radius - Breadth : 0, From, From + (To - From) * MathF.Min(1, Shown), Look.Colour);
    }
}
