namespace Drellix.Rascal.Mischief;

/// <summary>
/// Under a finger that stays where it is the window gets another size, so that the picture moves away below it: a little, or far beyond its
/// rim.
/// </summary>
sealed class ResizeTheWindow : AMischief
{
    public override int Share => 4;

    public override string Do(Career career, Random chance)
    {
        if (career.Choose(chance) is not { } button) return "nothing there";
        var device = career.Device;
        var place = Fingers.MiddleOf(button);
        device.Fingers.Press(place);
        device.Frames(chance.Next(0, 5));
        // From a window ten times as large to a strip of some pixels.
        float scale = MathF.Pow(10, chance.NextSingle() * 4 - 1);
        if (device.IsOn) device.World.Input.MovePointer(place * scale);
        device.Frames(chance.Next(0, 5));
        if (device.IsOn) device.Fingers.Release(place * scale);
        return $"by {scale:0.00}, with a finger on {Fingers.NameOf(button)}";
    }
}
