namespace Drellix.Game.App.Field.Geometry;

public static class NumberHelper
{
    /// <summary>15 percent, as tables write it, is 0.15.</summary>
    public static float ToPercent(float input) => input / 100;
}
