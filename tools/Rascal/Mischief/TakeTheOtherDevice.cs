namespace Drellix.Rascal.Mischief;

/// <summary>
/// Leaves this device as it is, on or off, and goes on with the other one, at once or after a week. Sometimes he only looks at that, and comes
/// back.
/// </summary>
sealed class TakeTheOtherDevice : AServerMischief
{
    public override int Share => 8;

    public override bool IsDeed => false;

    protected override string Do(Career career, RealmLine line, Random chance)
    {
        if (career.Other is null)
        {
            // It begins with the files of this one.
            line.Weather.Clear();
            if (career.Device.IsDiskFull || !Accord.Seek(career)) return "not before the server knows all";
        }
        string done = Go(career, chance);
        while (chance.Next(3) == 0)
        {
            career.Device.Look(chance.Next(20));
            career.LetOtherLive();
            if (!career.Device.IsOn) break;
            done += $", looks at the other one and leaves that {Go(career, chance)}";
        }
        return done;
    }

    static string Go(Career career, Random chance)
    {
        string left = Leave(career.Device, chance);
        double hours = chance.Next(2) == 0 ? Math.Pow(10, chance.NextDouble() * 4) / 60 : 0;
        career.Clock.Pass(TimeSpan.FromHours(hours));
        career.ChangeDevice();
        if (chance.Next(2) == 0) career.Line!.Weather.Clear();
        return $"{left} for {hours:0.0} hours";
    }

    static string Leave(Device device, Random chance)
    {
        switch (chance.Next(8))
        {
            case 0: return device.End(chance);
            case 1:
                device.FallAsleep(isMinimised: false);
                return "asleep";
            case 2:
                device.FallAsleep(isMinimised: true);
                return "minimised";
            case 3:
                device.Line!.Weather.IsDown = true;
                return "without a line";
            default: return "open";
        }
    }
}
