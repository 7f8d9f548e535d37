/*
 * Lets one of a hundred other players, or the server itself, do something to the player through
 * the realm, without touching the device.
 */
using Drellix.GameServer;

namespace Drellix.Rascal.Mischief;

/// <summary>Others write, give, seek friendship and end it, whatever the player is doing.</summary>
sealed class OtherPeople : AServerMischief
{
    /// <summary>
    /// All acts share one signature, so that one call serves them all, and each ignores what it
    /// does not need: gifts and mails have no sender here, and friend points are 300 whatever the
    /// number.
    /// </summary>
    static readonly (string What, Action<Realm, int, int> Act)[] _acts =
    [
        ("speaks in the rooms", static (realm, who, number) => realm.Say(who, $"line {number}")),
        ("writes to the player", static (realm, who, number) => realm.Write(who, $"line {number}")),
        ("seeks friendship", static (realm, who, _) => realm.SeekFriendship(who)),
        ("ends a friendship", static (realm, who, _) => realm.EndFriendship(who)),
        ("gives something", static (realm, _, number) => realm.Give(Accord.MarkedGift(number))),
        ("gives friend points", static (realm, _, _) => realm.Give(Player.Gift((int)ResourceType.FriendPoint, 300))),
        ("sends a mail", static (realm, _, number) => realm.SendMail(Accord.MarkedGift(number))),
    ];

    public override int Share => 25;

    protected override string Do(Career career, RealmLine line, Random chance)
    {
        var (what, act) = _acts[chance.Next(_acts.Length)];
        // Drawn even for acts without a sender; it ranges from 0 to 99.
        int who = chance.Next(100);
        // Each step has a number that no other has.
        act(career.Realm, who, 100 + career.Step);
        return what;
    }
}
