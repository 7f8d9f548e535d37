/*
 * Requests all mails and gifts at home, waits zero to fifteen frames, and then does nothing, ends
 * the program or drops the line, each equally likely. The claims run in callbacks of a refresh, so
 * the random wait decides how far they have come by then.
 */
using Drellix.Game.Net.Sync;

namespace Drellix.Rascal.Mischief;

/// <summary>Takes all that came with mails and from friends, and some frames later the line or the program ends.</summary>
sealed class ClaimInABadMoment : AServerMischief
{
    public override int Share => 8;

    protected override string Do(Career career, RealmLine line, Random chance)
    {
        var device = career.Device;
        if (!device.IsAtHome) return "not at home";
        ClaimMails(device);
        ClaimGifts(device);
        device.Frames(chance.Next(0, 16));
        switch (chance.Next(3))
        {
            case 0: return "and nothing happens";
            case 1: return $"and {device.End(chance)}";
            default:
                line.Drop();
                return "and the line ends";
        }
    }

    static void ClaimMails(Device device)
    {
        var (mails, network) = (device.Get<MailGifts>(), device.Get<NetworkMessageManager>());
        mails.Refresh(_ =>
        {
            // The loop runs over a copy, so a claim may change the cached list meanwhile; a
            // missing mailbox counts as empty.
            foreach (var mail in network.CachedNwMailBoxData?.SystemMails?.ToArray() ?? []) mails.Claim(mail, static _ => { }, static _ => { });
        });
    }

    static void ClaimGifts(Device device)
    {
        var trade = device.Get<FriendTrade>();
        trade.Refresh(_ => trade.ClaimGifts(static () => { }));
    }
}
