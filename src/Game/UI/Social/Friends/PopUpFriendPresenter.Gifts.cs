namespace Drellix.Game.UI.Social;

// Gifts: one a day for each friend, and those that friends have sent.

public sealed partial class PopUpFriendPresenter
{
    /// <summary>Gifts for all are on their way since a visit that is over.</summary>
    bool _isGiving;

    /// <summary>Today. News of the friends may have come since the list was filled.</summary>
    public bool HasGift(SCFriendListItem friend) =>
        _isGiving || Friends.FriendList?.Exists(each => each.GiftSent && each.CodePlayer == friend.CodePlayer) == true;

    public void SendGiftTo(SCFriendListItem friend)
    {
        if (Friends.DailyLimit >= MostGifts) ToastManager.Warn(ScriptLocalization.friend_gift_limited);
        else if (!HasGift(friend)) Send([friend]);
    }

    /// <summary>What friends have sent comes first.</summary>
    void SendAndClaimAllGifts()
    {
        if (_requests.IsBusy) return;
        if (!network.IsClaimGiftAvailable())
        {
            SendToAll();
            return;
        }
        var answered = _requests.Wait();
        // The claim empties the list on the server, so what has come since the last look is fetched first.
        trade.Refresh(isRefreshed =>
        {
            if (isRefreshed) trade.ClaimGifts(GoOn);
            else GoOn();
        });

        void GoOn()
        {
            if (answered())
            {
                // They are still there.
                if (network.IsClaimGiftAvailable()) ToastManager.Warn(ScriptLocalization.server_error);
                VisualFriendPointChanged();
                SendToAll();
            }
            // Whoever has closed the popup meanwhile has still asked for both.
            else if (FriendsWithoutGift is { Length: > 0 } receivers)
            {
                _isGiving = true;
                network.SendMessageWithResponse<SCSendGiftToFriend>(GiftsFor(receivers), reply =>
                {
                    if (reply.Status == SCMessage.Code_Success) Note(reply, receivers);
                    EndGiving();
                }, EndGiving);
            }
        }
    }

    /// <summary>The player may be back.</summary>
    void EndGiving()
    {
        _isGiving = false;
        if (View.IsOn) RefreshRows();
    }

    /// <summary>As many as can still get one today.</summary>
    SCFriendListItem[] FriendsWithoutGift =>
        !_isGiving && network.IsSendGiftAvailable(out int amount)
            ? [.. Friends.FriendList!.Where(static friend => !friend.GiftSent).Take(amount)]
            : [];

    void SendToAll()
    {
        if (FriendsWithoutGift is { Length: > 0 } receivers) Send(receivers);
    }

    void Send(SCFriendListItem[] receivers)
    {
        _requests.Ask<SCSendGiftToFriend>(GiftsFor(receivers), static reply => reply.Status, reply =>
        {
            Note(reply, receivers);
            View.FriendListScroll.RefreshActiveCellView();
            VisualFriendPointChanged();
        }, RefreshData);
    }

    void Note(SCSendGiftToFriend reply, SCFriendListItem[] receivers)
    {
        var friends = Friends;
        friends.FriendPoint = reply.PointUpdated;
        friends.DailyLimit += receivers.Length;
        foreach (var friend in (friends.FriendList ?? []).IntersectBy(receivers.Select(CodeOf), CodeOf)) friend.GiftSent = true;
    }

    static int CodeOf(SCFriendListItem friend) => friend.CodePlayer;

    CSSendGiftToFriend GiftsFor(SCFriendListItem[] receivers) => new([.. receivers.Select(GiftFor)]);

    NWFriendGiftInfo GiftFor(SCFriendListItem friend)
    {
        var gift = giftTable.GetRandomRecord().FriendPointReceived;
        return new NWFriendGiftInfo { CodePlayer = friend.CodePlayer, PointReceived = gift.Amount, Gift = NetworkFriendGift.From(gift) };
    }
}
