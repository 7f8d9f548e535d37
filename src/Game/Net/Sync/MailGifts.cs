namespace Drellix.Game.Net.Sync;

/// <summary>
/// Claims what comes with a mail: the server marks the mail, then the game grants, once. When no answer comes, the next copy
/// of the mailbox tells whether the mail was marked.
/// </summary>
public sealed class MailGifts(NetworkMessageManager network, UserRecordManager player, ILocalDataServices store)
{
    const string Where = "mail_box";

    /// <summary>Ids of mails whose answer may still come.</summary>
    readonly HashSet<string> _asked = [];

    OpenTrades Open => OpenTrades.Of(player, store);

    /// <param name="granted">Gets what the player has now.</param>
    /// <param name="failed">Gets the reason; nothing was granted.</param>
    public void Claim(NetworkMailData mail, Action<ResourceRecord[]> granted, Action<string> failed)
    {
        if (mail.Status || mail.MailID is not { } id || _asked.Contains(id)) return;
        if (Open.Mails.Contains(id))
        {
            // The server may have marked it the last time, and refuse to do so again.
            LookUp(mail, granted, isRefreshed =>
            {
                if (isRefreshed) Claim(mail, granted, failed);
                else failed(ScriptLocalization.server_timedout);
            });
            return;
        }
        _asked.Add(id);
        Open.Mails.Add(id);
        player.Save();
        network.SendMessageWithResponse<SCMarkReadMail>(new CSMarkReadMail(id), reply =>
        {
            _asked.Remove(id);
            if (reply.StatusCode == SCMessage.Code_Success)
            {
                Grant(mail);
                granted(ResourcesOf(mail));
                return;
            }
            Open.Mails.Remove(id);
            failed($"{ScriptLocalization.server_error} #{reply.StatusCode}");
        }, () =>
        {
            _asked.Remove(id);
            LookUp(mail, granted, _ => failed(ScriptLocalization.server_timedout));
        });
    }

    /// <summary>Fetches the mailbox, and grants what was claimed without an answer.</summary>
    /// <inheritdoc cref="NetworkMessageManager.RefreshCachedMailBoxData"/>
    public void Refresh(Action<bool>? refreshed = null) => network.RefreshCachedMailBoxData(isRefreshed =>
    {
        if (isRefreshed) Settle();
        refreshed?.Invoke(isRefreshed);
    });

    /// <summary>Whether the server has marked a mail without an answer.</summary>
    /// <param name="notMarked">Gets whether the mailbox has come.</param>
    void LookUp(NetworkMailData mail, Action<ResourceRecord[]> granted, Action<bool> notMarked) => Refresh(isRefreshed =>
    {
        mail.Status = isRefreshed && network.FindMailByID(mail.MailID) is { Status: true };
        if (mail.Status) granted(ResourcesOf(mail));
        else notMarked(isRefreshed);
    });

    static ResourceRecord[] ResourcesOf(NetworkMailData mail)
    {
        var gifts = new List<ResourceRecord>();
        foreach (var gift in mail.Gifts ?? [])
            if (gift.ConvertToResource(out var resource)) gifts.Add(resource);
        return [.. gifts];
    }

    void Settle()
    {
        foreach (string id in Open.Mails.Except(_asked).ToArray())
        {
            if (network.FindMailByID(id) is { Status: true } mail) Grant(mail);
            else Open.Mails.Remove(id);
        }
    }

    void Grant(NetworkMailData mail)
    {
        if (!Open.Mails.Remove(mail.MailID!)) return;
        mail.Status = true;
        // The mailbox may have been fetched anew before the mail was marked.
        if (network.FindMailByID(mail.MailID) is { } copy) copy.Status = true;
        foreach (var gift in ResourcesOf(mail)) player.AddResource(gift, Where);
        player.Save();
    }
}
