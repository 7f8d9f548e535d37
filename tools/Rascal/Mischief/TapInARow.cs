/*
 * Picks two buttons, or one for both turns, and taps their middles alternately with the same pause
 * after each tap.
 */
namespace Drellix.Rascal.Mischief;

/// <summary>One control again and again, or two by turns, faster than any window opens.</summary>
sealed class TapInARow : AMischief
{
    public override int Share => 30;

    public override string Do(Career career, Random chance)
    {
        if (career.Choose(chance) is not { } first || career.Choose(chance) is not { } other) return "nothing there";
        // Half the time the second pick is dropped, so each tap hits the first.
        if (chance.Next(2) == 0) other = first;
        var fingers = career.Device.Fingers;
        // Both places are measured once, before the first tap, and are not followed if a button
        // moves.
        Vector2 here = Fingers.MiddleOf(first), there = Fingers.MiddleOf(other);
        int times = chance.Next(2, 6), pause = chance.Next(0, 14);
        for (int i = 0; i < times; i++)
        {
            fingers.Tap(i % 2 == 0 ? here : there);
            career.Device.Frames(pause);
        }
        return $"{times} times, {pause} frames apart: {Fingers.NameOf(first)}{(other == first ? "" : " and " + Fingers.NameOf(other))}";
    }
}
