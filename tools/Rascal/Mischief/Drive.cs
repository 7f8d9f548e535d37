/*
 * Holds one random key down for 1 to 119 frames of a battle, then lets it go.
 */
namespace Drellix.Rascal.Mischief;

/// <summary>In a battle: somewhere, mostly ahead.</summary>
sealed class Drive : AMischief
{
    /// <summary>
    /// W has three of the six places, so half of the drives go ahead.
    /// </summary>
    static readonly Key[] _keys = [Key.W, Key.W, Key.W, Key.A, Key.D, Key.S];

    public override int Share => 60;

    public override bool IsPossible(Career career) => career.Device.IsInBattle;

    public override string Do(Career career, Random chance)
    {
        var key = _keys[chance.Next(_keys.Length)];
        int frames = chance.Next(1, 120);
        career.Device.World.Input.PressKey(key);
        career.Device.Frames(frames);
        // The device can go off during the frames above, and then there is no input left to
        // release.
        if (career.Device.IsOn) career.Device.World.Input.ReleaseKey(key);
        return $"{key} for {frames} frames";
    }
}
