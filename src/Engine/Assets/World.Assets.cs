/*
 * Ties one asset catalogue to each world.
 */
namespace Drellix.Engine.Scenes;

public sealed partial class World
{
    /// <summary>
    /// Made at the first read, then kept.
    /// </summary>
    public AssetCatalogue Assets => field ??= new AssetCatalogue(this);
}
