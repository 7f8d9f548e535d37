namespace Drellix.Game.Net.Sync;

/// <summary>
/// Claims what comes with a mail: the server marks the mail, then the game grants, once. Without a clear answer the next copy
/// of the mailbox tells whether the mail was marked.
/// </summary>
public sealed class MailGifts(NetworkMessageManager network, UserRecordManager player, ILocalDataServices store)
{
    const string Where = "mail_box";

    /// <summary>Ids of mails whose answer may still come.</summary>
    readonly HashSet<string> _asked = [];

    /// <summary>By the id of a mail: who wants to hear how its claim ends.</summary>
    readonly Dictionary<string, Claimants> _claims = [];

    OpenTrades Open => OpenTrades.Of(player, store);

    /// <summary>Whoever has claimed something has a mail, which a server in trouble may leave out.</summary>
    bool AreMailsTold => Open.Mails.Count == 0 || network.CachedNwMailBoxData?.SystemMails is { Count: > 0 };

    /// <summary>Its gifts were asked for, and nobody knows yet how that ends.</summary>
    public bool IsClaiming(NetworkMailData mail) => mail.MailID is { } id && _claims.ContainsKey(id);

    /// <summary>Whoever claims a mail again before the end hears the same end.</summary>
    /// <param name="granted">Gets what the player has now.</param>
    /// <param name="failed">Gets the reason; nothing was granted.</param>
    public void Claim(NetworkMailData mail, Action<ResourceRecord[]> granted, Action<string> failed)
    {
        if (mail.Status || mail.MailID is not { } id) return;
        if (!Array.TrueForAll(ResourcesOf(mail), player.IsKnown))
        {
            // The newer game that has them will find the mail as it is.
            failed(ScriptLocalization.update_needed);
            return;
        }
        bool isFirst = !_claims.TryGetValue(id, out var claimants);
        if (claimants is null) _claims[id] = claimants = new Claimants();
        claimants.Granted += gifts =>
        {
            // The mailbox may have been fetched anew since the first one asked.
            mail.Status = true;
            granted(gifts);
        };
        claimants.Failed += failed;
        if (!isFirst) return;
        // The one that the player looks at may be older than the mailbox, and its gifts already here.
        var latest = network.FindMailByID(id);
        if (latest is { Status: true }) Succeed(mail, id);
        // The server may have marked it the last time, or for another device.
        else if (latest is null || Open.Mails.Contains(id)) LookAndAsk(mail, id);
        else Ask(mail, id).Forget(this);
    }

    /// <summary>Fetches the mailbox, and grants what was claimed without an answer.</summary>
    /// <inheritdoc cref="NetworkMessageManager.RefreshCachedMailBoxData"/>
    public void Refresh(Action<bool>? refreshed = null) => network.RefreshCachedMailBoxData(isRefreshed =>
    {
        if (isRefreshed && AreMailsTold) Settle();
        refreshed?.Invoke(isRefreshed);
    });

    /// <summary>Whoever is cut off after the server has marked the mail gets its gifts with the next start, which has to know of the claim.</summary>
    async Task Ask(NetworkMailData mail, string id)
    {
        _asked.Add(id);
        Open.Mails.Add(id);
        player.Save();
        await store.WhenWritten();
        await network.WhenInStep();
        if (!Open.Mails.Contains(id))
        {
            // Another device has played meanwhile, and perhaps claimed the same.
            _asked.Remove(id);
            LookAndAsk(mail, id);
            return;
        }
        network.SendMessageWithResponse<SCMarkReadMail>(new CSMarkReadMail(id), reply =>
        {
            _asked.Remove(id);
            string trouble = $"{ScriptLocalization.server_error} #{reply.StatusCode}";
            if (reply.StatusCode == SCMessage.Code_Success)
            {
                Grant(mail);
                Succeed(mail, id);
            }
            else if (SCMessage.IsRefusal(reply.StatusCode))
            {
                Open.Mails.Remove(id);
                Fail(id, trouble);
            }
            else LookUp(mail, id, _ => Fail(id, trouble));
        }, () =>
        {
            _asked.Remove(id);
            LookUp(mail, id, _ => Fail(id, ScriptLocalization.server_timedout));
        });
    }

    void LookAndAsk(NetworkMailData mail, string id) => LookUp(mail, id, isRefreshed =>
    {
        if (isRefreshed) Ask(mail, id).Forget(this);
        else Fail(id, ScriptLocalization.server_timedout);
    });

    /// <summary>Whether the server has marked a mail without an answer.</summary>
    /// <param name="notMarked">Gets whether the mailbox has come, with its mails.</param>
    void LookUp(NetworkMailData mail, string id, Action<bool> notMarked) => Refresh(isRefreshed =>
    {
        if (isRefreshed && network.FindMailByID(id) is { Status: true }) Succeed(mail, id);
        else notMarked(isRefreshed && AreMailsTold);
    });

    void Succeed(NetworkMailData mail, string id)
    {
        if (_claims.Remove(id, out var claimants)) claimants.Granted?.Invoke(ResourcesOf(mail));
    }

    void Fail(string id, string reason)
    {
        if (_claims.Remove(id, out var claimants)) claimants.Failed?.Invoke(reason);
    }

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
        network.Settle(() =>
        {
            foreach (var gift in ResourcesOf(mail)) player.AddResource(gift, Where);
        });
    }

    sealed class Claimants
    {
        public Action<ResourceRecord[]>? Granted;
        public Action<string>? Failed;
    }
}
