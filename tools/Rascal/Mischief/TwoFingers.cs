/*
 * Puts two fingers down on two chosen buttons and lifts them in either order, with or without
 * frames between these steps.
 */
namespace Drellix.Rascal.Mischief;

/// <summary>Two controls in one frame, or one held while the other is tapped.</summary>
sealed class TwoFingers : AMischief
{
    public override int Share => 30;

    public override string Do(Career career, Random chance)
    {
        if (career.Choose(chance) is not { } first || career.Choose(chance) is not { } second) return "nothing there";
        Tap(career.Device, first, second, chance);
        return $"{Fingers.NameOf(first)} and {Fingers.NameOf(second)}";
    }

    /// <summary>
    /// Finger 0 belongs to the first button and finger 1 to the second; each release must pair the
    /// same place and number as its press.
    /// </summary>
    public static void Tap(Device device, Button first, Button second, Random chance)
    {
        var fingers = device.Fingers;
        Vector2 here = Fingers.MiddleOf(first), there = Fingers.MiddleOf(second);
        fingers.Press(here, 0);
        fingers.Press(there, 1);
        if (chance.Next(2) == 0) device.Frames(chance.Next(1, 14));
        bool isTurned = chance.Next(2) == 0;
        // When turned, finger 1 leaves first and finger 0 stays down until the last line, so both
        // are up on return.
        fingers.Release(isTurned ? there : here, isTurned ? 1 : 0);
        if (chance.Next(3) == 0) device.Frames(chance.Next(1, 14));
        fingers.Release(isTurned ? here : there, isTurned ? 0 : 1);
    }
}
