namespace Drellix.Rascal.Mischief;

/// <summary>Gets something, and goes on with another device of the same account, which only the server can tell of it.</summary>
sealed class ChangeTheDevice : AServerMischief
{
    /// <summary>Above the numbers of all gifts and products.</summary>
    const int Marks = 2_000_000;

    protected override string Do(Career career, RealmLine line, Random chance)
    {
        line.Weather.Clear();
        if (!AwaitAccord(career)) return "not before the server knows all";
        int mark = Marks + career.Step;
        career.Device.Player.AddResource(new ResourceRecord(Accord.MarkedMetal, mark, 1), "rascal");
        career.Device.Frames(5);
        if (!AwaitAccord(career)) return "something came between";
        string? account = career.Device.Player.GetUserDeviceID();
        career.ChangeDevice();
        // A device that has lost all its files begins with an account of its own.
        if (career.Device.Player.GetUserDeviceID() != account) return "which has another account";
        career.Luggage = mark;
        return AwaitAccord(career) ? "and is known there" : "and is not known there yet";
    }

    static bool AwaitAccord(Career career)
    {
        for (int i = 0; i < 60 && !(Accord.IsDue(career) && Accord.IsReached(career)); i++) career.Device.Frames(20);
        return career.Device.IsOn && Accord.IsDue(career) && Accord.IsReached(career);
    }
}
