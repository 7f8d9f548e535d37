namespace Drellix.Game.UI.Battle;

/// <summary>A part of the land of a chapter, as large as that. What lies far from the view is not drawn, since the map has fifteen chapters.</summary>
public abstract class MapLayer : Widget
{
    protected override bool CatchesTaps => false;

    /// <summary>It lies at most so many canvas units above or below the screen.</summary>
    protected bool IsWithin(float distance) => MathF.Abs(Seen.M32) < (Rect.Height + UIRect.Screen.Y) / 2 + distance;
}
