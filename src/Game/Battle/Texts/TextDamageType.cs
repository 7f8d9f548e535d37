/*
 * UITextDamageManager uses the DamageType as index into its array of these, and preloads PoolCount
 * texts from TextPrefab.
 */
namespace Drellix.Game.Battle.Texts;

/// <summary>One kind of floating text.</summary>
public sealed class TextDamageType
{
    [Setting("Made before the first hit.")] public int PoolCount { get; private set; } = 10;

    [Setting] public SceneObject TextPrefab { get; private set; }
}
