namespace Drellix.Game.Net.Sync;

/// <summary>
/// Claims what comes with a mail: the server marks the mail, then the game grants, once. When no answer comes, the next copy
/// of the mailbox tells whether the mail was marked.
/// </summary>
public sealed class MailGifts(NetworkMessageManager network, UserRecordManager player)
{
    const string Where = "mail_box";

    /// <summary>Claims without an answer, by the ids of their mails.</summary>
    readonly Dictionary<string, NetworkMailData> _unsure = [];

    readonly HashSet<string> _running = [];

    /// <param name="granted">Gets what the player has now.</param>
    /// <param name="failed">Gets the reason; nothing was granted.</param>
    public void Claim(NetworkMailData mail, Action<ResourceRecord[]> granted, Action<string> failed)
    {
        if (mail.Status || mail.MailID is not { } id || !_running.Add(id)) return;
        network.SendMessageWithResponse<SCMarkReadMail>(new CSMarkReadMail(id), reply =>
        {
            _running.Remove(id);
            if (reply.StatusCode == SCMessage.Code_Success) granted(Grant(mail));
            else failed($"{ScriptLocalization.server_error} #{reply.StatusCode}");
        }, () =>
        {
            _unsure[id] = mail;
            Refresh(_ =>
            {
                _running.Remove(id);
                if (mail.Status) granted(ResourcesOf(mail));
                else failed(ScriptLocalization.server_timedout);
            });
        });
    }

    /// <summary>Fetches the mailbox, and grants what was claimed without an answer.</summary>
    /// <inheritdoc cref="NetworkMessageManager.RefreshCachedMailBoxData"/>
    public void Refresh(Action<bool>? refreshed = null) => network.RefreshCachedMailBoxData(isRefreshed =>
    {
        if (isRefreshed) Settle();
        refreshed?.Invoke(isRefreshed);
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
        foreach (var (id, mail) in _unsure.ToArray())
        {
            if (network.FindMailByID(id) is { Status: true }) Grant(mail);
            else _unsure.Remove(id);
        }
    }

    ResourceRecord[] Grant(NetworkMailData mail)
    {
        _unsure.Remove(mail.MailID!);
        mail.Status = true;
        // The mailbox may have been fetched anew before the mail was marked.
        if (network.FindMailByID(mail.MailID) is { } copy) copy.Status = true;
        var gifts = ResourcesOf(mail);
        foreach (var gift in gifts) player.AddResource(gift, Where);
        return gifts;
    }
}
