namespace Drellix.Rascal.Mischief;

/// <summary>Turns to another window, or minimises this one, and comes back after a moment or weeks later.</summary>
sealed class LookAway : AMischief
{
    public override bool WorksWhileLoading => true;

    public override string Do(Career career, Random chance)
    {
        var device = career.Device;
        device.World.Focus(false);
        int frames = chance.Next(0, 100);
        double hours = chance.Next(3) == 0 ? Math.Pow(10, chance.NextDouble() * 4.5) / 60 : 0;
        device.Frames(frames);
        if (hours > 0 && device.IsOn) device.Sleep(TimeSpan.FromHours(hours));
        if (device.IsOn) device.World.Focus(true);
        return $"for {frames} frames and {hours:0.0} hours";
    }
}
