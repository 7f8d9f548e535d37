/*
 * Plays one muzzle per call, in array order.
 */
namespace Drellix.Game.Battle.Units;

/// <summary>Lights one muzzle after the other.</summary>
public sealed class SequenceMuzzleInvoker : Component
{
    [Setting(Required = true)] Particles[] _muzzles = [];

    int _index;

    public void PlaySequenceMuzzle()
    {
        _muzzles[_index].Play();
        // With 3 muzzles the index goes 0, 1, 2, 0.
        _index = (_index + 1) % _muzzles.Length;
    }
}
