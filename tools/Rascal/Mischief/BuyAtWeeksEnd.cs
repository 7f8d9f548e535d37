/*
 * Orders a random affordable product when at home, lets zero to five frames pass, drops the line
 * in half of the cases and then begins a new week on the server. The varying wait moves the week's
 * change to different points of the purchase.
 */
using Drellix.Game.Definitions.Offers;
using Drellix.Game.Net.Sync;

namespace Drellix.Rascal.Mischief;

/// <summary>Buys from the friends' shop while the server's week ends, and perhaps the line with it.</summary>
sealed class BuyAtWeeksEnd : AServerMischief
{
    public override int Share => 4;

    protected override string Do(Career career, RealmLine line, Random chance)
    {
        string bought = career.Device.IsAtHome ? Buy(career.Device, chance) : "nothing";
        bool isCut = chance.Next(2) == 0;
        career.Device.Frames(chance.Next(0, 6));
        if (isCut) line.Drop();
        career.Realm.BeginWeek();
        return $"{bought}{(isCut ? ", and the line ends" : "")}";
    }

    static string Buy(Device device, Random chance)
    {
        // Without cached friend data the points are 0, which leaves only offers that cost nothing.
        int points = device.Get<NetworkMessageManager>().CachedFriendData?.FriendPoint ?? 0;
        FriendShopRecord[] offers = [.. device.Get<FriendShopBlueprint>().Where(row => row.Price.Amount <= points)];
        if (offers.Length == 0) return "nothing";
        var offer = offers[chance.Next(offers.Length)];
        device.Get<FriendTrade>().Buy(offer, static _ => { });
        return $"product {offer.ID}";
    }
}
