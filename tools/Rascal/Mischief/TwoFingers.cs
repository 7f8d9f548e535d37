namespace Drellix.Rascal.Mischief;

/// <summary>Two controls in one frame, or one held while the other is tapped.</summary>
sealed class TwoFingers : AMischief
{
    public override int Share => 30;

    public override string Do(Career career, Random chance)
    {
        if (career.Choose(chance) is not { } first || career.Choose(chance) is not { } second) return "nothing there";
        var fingers = career.Device.Fingers;
        Vector2 here = Fingers.MiddleOf(first), there = Fingers.MiddleOf(second);
        fingers.Press(here, 0);
        fingers.Press(there, 1);
        if (chance.Next(2) == 0) career.Device.Frames(chance.Next(1, 14));
        bool isTurned = chance.Next(2) == 0;
        fingers.Release(isTurned ? there : here, isTurned ? 1 : 0);
        if (chance.Next(3) == 0) career.Device.Frames(chance.Next(1, 14));
        fingers.Release(isTurned ? here : there, isTurned ? 0 : 1);
        return $"{Fingers.NameOf(first)} and {Fingers.NameOf(second)}";
    }
}
