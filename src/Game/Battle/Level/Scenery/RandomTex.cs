/*
 * Moves the picture of the sprite's material once, at the start, to an offset drawn at random from
 * the list.
 */
namespace Drellix.Game.Battle.Level;

/// <summary>Shows one tile of a picture, another one on each thing.</summary>
public sealed class RandomTex : Component, IChecked
{
    [Setting("Where tiles begin, in shares of the picture from its upper left corner.")] Vector2[] _randomOffset = [];
    [Setting("Shows the picture.")] Sprite _meshRenderer;

    /// <summary>
    /// Reports an empty list, from which OnStarted could not draw an entry.
    /// </summary>
    public IEnumerable<string> Check()
    {
        if (_randomOffset.Length == 0) yield return "randomOffset is empty.";
    }

    protected override void OnStarted() => _meshRenderer.Material.Offset = _randomOffset[World.LooksRandom.Range(0, _randomOffset.Length)];
}
