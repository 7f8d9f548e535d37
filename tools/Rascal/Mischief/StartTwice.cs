namespace Drellix.Rascal.Mischief;

/// <summary>A second run on the same files, which can only say so and leave.</summary>
sealed class StartTwice : AMischief
{
    public override int Share => 3;

    public override string Do(Career career, Random chance)
    {
        using var second = career.Device.OpenTwice(chance.Next());
        second.Frames(chance.Next(1, 200));
        foreach (var button in second.Fingers.FindButtons()) second.Fingers.Tap(button);
        second.Frames(20);
        return second.IsOn ? "closes its window" : "leaves";
    }
}
