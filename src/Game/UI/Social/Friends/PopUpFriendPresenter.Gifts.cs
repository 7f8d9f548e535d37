namespace Drellix.Game.UI.Social;

// Gifts: one a day for each friend, and those that friends have sent.

public sealed partial class PopUpFriendPresenter
{
    public void SendGiftTo(SCFriendListItem friend)
    {
        if (Friends.DailyLimit >= MostGifts) ToastManager.Warn(LocalizationManager.GetTranslation("friend_gift_limited"));
        else if (!friend.GiftSent) Send([friend]);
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
            if (!answered()) return;
            VisualFriendPointChanged();
            SendToAll();
        }
    }

    void SendToAll()
    {
        if (network.IsSendGiftAvailable(out int amount)) Send([.. Friends.FriendList!.Where(friend => !friend.GiftSent).Take(amount)]);
    }

    void Send(SCFriendListItem[] receivers)
    {
        _requests.Ask<SCSendGiftToFriend>(new CSSendGiftToFriend([.. receivers.Select(GiftFor)]), static reply => reply.Status, reply =>
        {
            // News of the friends may have come meanwhile, while the list still shows those of before.
            var friends = Friends;
            friends.FriendPoint = reply.PointUpdated;
            friends.DailyLimit += receivers.Length;
            foreach (var friend in receivers) friend.GiftSent = true;
            foreach (var friend in (friends.FriendList ?? []).IntersectBy(receivers.Select(CodeOf), CodeOf)) friend.GiftSent = true;
            View.FriendListScroll.RefreshActiveCellView();
            VisualFriendPointChanged();
        }, RefreshData);
    }

    static int CodeOf(SCFriendListItem friend) => friend.CodePlayer;

    NWFriendGiftInfo GiftFor(SCFriendListItem friend)
    {
        var gift = giftTable.GetRandomRecord().FriendPointReceived;
        return new NWFriendGiftInfo { CodePlayer = friend.CodePlayer, PointReceived = gift.Amount, Gift = NetworkFriendGift.From(gift) };
    }
}
