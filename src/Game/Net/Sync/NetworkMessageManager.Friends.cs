namespace Drellix.Game.Net.Sync;

// The player's friends and mail as the server last told of them. A refresh that fails keeps what there was.

public sealed partial class NetworkMessageManager
{
    const int MostGiftsADay = 20;

    public SCFriendData? CachedFriendData { get; private set; }

    /// <summary>The last answer about the friends held them. A server in trouble may leave them out.</summary>
    public bool AreFriendsTold { get; private set; }

    public NetworkMailBoxData? CachedNwMailBoxData { get; private set; }

    public bool IsMailBoxEmpty => CachedNwMailBoxData?.SystemMails?.Exists(static mail => mail.IsListed) != true;

    /// <param name="refreshed">Whether the server has answered.</param>
    public void RefreshCachedFriendData(Action<bool>? refreshed = null) => Fetch<SCGetFriendData>(new CSGetFriendData(), refreshed, reply =>
    {
        AreFriendsTold = reply?.FriendData is not null;
        CachedFriendData = reply is null ? CachedFriendData ?? new() : reply.FriendData ?? new();
    });

    public bool NeedFriendNotify() => CachedFriendData is null || IsClaimGiftAvailable() || IsSendGiftAvailable(out _);

    public bool IsClaimGiftAvailable() => CachedFriendData?.Gifts is { Count: > 0 };

    /// <param name="amount">How many can still be sent today.</param>
    public bool IsSendGiftAvailable(out int amount)
    {
        int left = MostGiftsADay - (CachedFriendData?.DailyLimit ?? MostGiftsADay);
        amount = left <= 0 ? 0 : Math.Min(left, CachedFriendData?.FriendList?.Count(friend => !friend.GiftSent) ?? 0);
        return amount > 0;
    }

    public bool IsPlayerInFriendList(int code) => CachedFriendData?.FriendList?.Exists(friend => friend.CodePlayer == code) == true;

    /// <summary>This player has asked that one.</summary>
    public bool IsPlayerInPending(int code) => CachedFriendData?.PendingFriend?.Exists(player => player.CodePlayer == code) == true;

    /// <summary>That player has asked this one.</summary>
    public bool IsPlayerInIncomingRequest(int code) => CachedFriendData?.IncomingFriendRequest?.Exists(player => player.CodePlayer == code) == true;

    /// <inheritdoc cref="RefreshCachedFriendData"/>
    public void RefreshCachedMailBoxData(Action<bool>? refreshed = null) => Fetch<SCGetAllMails>(new CSGetAllMails(), refreshed,
        reply => CachedNwMailBoxData = reply is null ? CachedNwMailBoxData ?? new() : reply.Data ?? new());

    /// <summary>There is a mail that has not been read.</summary>
    public bool NeedMailNotify() => CachedNwMailBoxData?.SystemMails?.Exists(static mail => mail.IsListed && !mail.Status) == true;

    /// <summary>Each day has its gifts. Nothing is out of date before the player's first look at his friends.</summary>
    void RenewGifts()
    {
        if (!Connected || CachedFriendData is null) return;
        RefreshCachedFriendData(isRefreshed =>
        {
            if (isRefreshed && NeedFriendNotify()) CallToFriends();
        });
    }

    /// <summary>They and the mail are those of the player before.</summary>
    void ForgetFriends() => (CachedFriendData, CachedNwMailBoxData) = (null, null);

    public NetworkMailData? FindMailByID(string? id) => CachedNwMailBoxData?.SystemMails?.Find(mail => mail.MailID == id);

    /// <param name="take">Gets null when there is no answer.</param>
    void Fetch<TReply>(RCSMessage request, Action<bool>? refreshed, Action<TReply?> take) where TReply : SCMessage
    {
        SendMessageWithResponse<TReply>(request, End, () => End(null));

        void End(TReply? reply)
        {
            take(reply);
            refreshed?.Invoke(reply is not null);
        }
    }
}
