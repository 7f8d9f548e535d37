using Drellix.Game.Net.Sync;

namespace Drellix.Rascal.Orders;

/// <summary>The end of an order: the line is good, the player looks at both devices, and then all that he has done has to be there.</summary>
/// <param name="BeginsWithB">On which device he looks first and last.</param>
/// <param name="ChoosesServer">With which copy he goes on if he is asked.</param>
sealed record Reckoning(bool BeginsWithB, bool ChoosesServer)
{
    /// <summary>Frames for which the game and its server have to agree until he believes it, and in which that must come about.</summary>
    const int Agreed = 40, Most = 3600;

    public static Reckoning[] All { get; } = [new(false, true), new(true, false), new(false, false), new(true, true)];

    public void Ask(Household house)
    {
        house.Frames(Household.Calm);
        var (first, second) = BeginsWithB ? (house.B, house.A) : (house.A, house.B);
        if (!(Visit(house, first) && Visit(house, second) && Visit(house, first))) return;
        for (int i = 0; i < 3 && HasGifts(house); i++)
        {
            Household.Touch(first);
            Household.Claim(first);
            house.Frames(100);
            first.TakeInHand();
        }
        Compare(house, first);
        FindLost(house, first);
    }

    static bool HasGifts(Household house) => house.Deeds.Values.Any(static deed => deed.IsGift);

    /// <summary>He is at this device until it and the server know the same. False if that does not come about.</summary>
    bool Visit(Household house, Device device)
    {
        house.Story?.WriteLine($"  visits {house.NameOf(device)}");
        foreach (var each in house.Devices)
        {
            if (each.Line!.Weather.IsHung) each.Line.Drop();
            each.Line.Weather.Clear();
        }
        if (!Await(house, device)) return false;
        if (HasGifts(house))
        {
            // Home looks after the mails, too.
            device.Get<MailGifts>().Refresh();
            house.Frames(100);
            if (!Await(house, device)) return false;
        }
        var record = device.Get<UserRecord>();
        int paid = house.CountPaid(device), got = Copies.MarksOf(record).Count(mark => !house.Deeds[mark].IsGift) + record.Data.Inventory.Drones.Count;
        if (paid != got) house.Break("mixed", $"{house.NameOf(device)} has paid for {paid} things and has {got}");
        house.Story?.WriteLine(house.Describe());
        return true;
    }

    bool Await(Household house, Device device)
    {
        int agreed = 0;
        for (int i = 0; i < Most && agreed <= Agreed; i++)
        {
            if (!device.IsOn) house.Start(device);
            device.TakeInHand();
            if (i % 20 == 0) Household.Touch(device);
            if (i % 400 == 10 && Household.IsFree(device) && house.IsStranger(device)) Household.SignIn(device);
            if (i % 20 == 10 && device.IsSentAway) house.Quit(device);
            else if (i % 20 == 10 && Household.IsAsked(device)) house.Choose(device, ChoosesServer);
            house.Frames(1);
            agreed = DoAgree(house, device) ? agreed + 1 : 0;
        }
        if (agreed <= Agreed) house.Break("no accord", house.Describe().Trim());
        return agreed > Agreed;
    }

    static bool DoAgree(Household house, Device device)
    {
        if (!device.IsOn) return false;
        device.TakeInHand();
        return Household.IsFree(device) && device.Get<NetworkMessageManager>() is { IsInStep: true, IsLoggedIn: true }
            && house.Player.Copy.Sequence == device.Get<UserRecord>().Other.Sequence;
    }

    static void Compare(Household house, Device device)
    {
        var resources = device.Get<UserRecord>().Data.Resource;
        var (here, there) = (Copies.MarksOf(device.Get<UserRecord>()), Copies.MarksOf(house.Player.Copy.Record));
        if (!here.SetEquals(there)) house.Break("no accord", $"{house.NameOf(device)} {house.NamesOf(here)}, server {house.NamesOf(there)}");
        if ((int)house.Player.Copy.Record!["d"]!["r1"]!["g"]! != resources.Gold) house.Break("no accord", "coins");
        foreach (int mark in here)
            if (resources.MetalAlloy.GetValueOrDefault(mark) + resources.WeaponShard.GetValueOrDefault(mark) > 1) house.Break("doubled", house.NamesOf([mark]));
    }

    static void FindLost(Household house, Device device)
    {
        var here = Copies.MarksOf(device.Get<UserRecord>());
        var kept = new Lazy<HashSet<int>>(() => [.. house.Devices.SelectMany(Copies.FindKept)]);
        foreach (var (mark, deed) in house.Deeds)
        {
            if (here.Contains(mark) || deed.IsExcused) continue;
            // Its answer got lost, and he went on elsewhere. Of a drone nobody can tell where he bought it.
            if (deed.IsGift && (Copies.CountDrones(house.Player.Copy.Record) > 0 || house.Deeds.Values.Any(each => each.On != deed.On))) continue;
            if (!kept.Value.Contains(mark)) house.Break(deed.IsGivenUp ? "no backup of the choice" : "lost", house.NamesOf([mark]));
            else if (!deed.IsGivenUp) house.Break("undone", house.NamesOf([mark]));
        }
    }
}
