/*
 * Sends Escape alone, or right before or right after a tap on a button that the career chooses.
 */
namespace Drellix.Rascal.Mischief;

/// <summary>The back key, alone or in the frame of a tap.</summary>
sealed class GoBack : AMischief
{
    public override int Share => 15;

    public override string Do(Career career, Random chance)
    {
        var fingers = career.Device.Fingers;
        int way = chance.Next(3);
        // Way 0 never asks for a button; ways 1 and 2 also end in a lone Escape when none is
        // found.
        if (way == 0 || career.Choose(chance) is not { } button)
        {
            fingers.Tap(Key.Escape);
            return "Escape";
        }
        if (way == 1) fingers.Tap(Key.Escape);
        fingers.Tap(button);
        if (way == 2) fingers.Tap(Key.Escape);
        return way == 1 ? $"Escape, then {Fingers.NameOf(button)}" : $"{Fingers.NameOf(button)}, then Escape";
    }
}
