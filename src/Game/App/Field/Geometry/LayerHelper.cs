/*
 * Joins the bits of the layers with OR, so a repeated layer changes nothing and an empty array
 * gives 0.
 */
namespace Drellix.Game.App.Field.Geometry;

public static class LayerHelper
{
    /// <summary>The mask of some layers.</summary>
    public static int GetLayer(int[] layers)
    {
        int mask = 0;
        foreach (int layer in layers) mask |= Layers.Bit(layer);
        return mask;
    }
}
