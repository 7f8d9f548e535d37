namespace Drellix.Rascal.Mischief;

/// <summary>The server has a copy in which the player has gone on elsewhere, and says so in the middle of whatever he does here.</summary>
sealed class BringNewerCopy : AServerMischief
{
    /// <summary>Above the numbers of all other deeds.</summary>
    const int Marks = 3_000_000;

    /// <summary>Frames from a drop of the line to the next login, about.</summary>
    const int FirstLogin = 150, LastLogin = 220;

    public override int Share => 4;

    public override bool WorksWhileLoading => true;

    public override bool IsDeed => false;

    protected override string Do(Career career, RealmLine line, Random chance)
    {
        string moment = Begin(career, line, chance);
        if (!career.Device.IsOn || Accord.CopyOf(career) is null) return "not to somebody whom it does not know";
        // Elsewhere he would go on without what it has lost, and the game here could not tell.
        if (career.Deeds.IsServerBehind) return "not before the server knows all";
        int mark = Marks + career.Step;
        career.GoOnElsewhere(Accord.PlayerOf(career)!, mark);
        return $"with deed {mark} {moment}";
    }

    static string Begin(Career career, RealmLine line, Random chance)
    {
        var device = career.Device;
        if (chance.Next(4) == 0)
        {
            line.Drop();
            device.Frames(chance.Next(FirstLogin, LastLogin));
            return "around a login";
        }
        if (device.IsBusy || chance.Next(2) == 0 || career.Choose(chance) is not { } button) return $"in {device.Scene}";
        career.Deeds.Touch(device);
        string name = Fingers.NameOf(button);
        device.Fingers.Tap(button);
        device.Frames(chance.Next(10));
        return $"after {name}";
    }
}
