/*
 * Shows whether the player on the card is a friend, and adds or removes him. LoadFriends uses the
 * cached friend data or fetches it first, and ShowFriendship then picks one of the two buttons.
 * Each change goes to the server, and the lists in its reply replace the cached ones before the
 * buttons are drawn again.
 */
namespace Drellix.Game.UI.Social;

// Friendship with the player whose card it is.

public sealed partial class PlayerInfoEditorPresenter
{
    /// <summary>How a request for friendship is answered.</summary>
    const int Accept = 1;

    void LoadFriends()
    {
        // Without cached data and without a connection both buttons stay hidden, as ShowOwnParts
        // left them.
        if (network.CachedFriendData is not null) ShowFriendship();
        else if (network.Connected)
        {
            var answered = _requests.Wait();
            network.RefreshCachedFriendData(_ =>
            {
                if (answered()) ShowFriendship();
            });
        }
    }

    void ShowFriendship()
    {
        bool isFriend = network.IsPlayerInFriendList(Model!.Code);
        View.RemoveFriendBtn.Object.SetActive(isFriend);
        View.AddFriendBtn.Object.SetActive(!isFriend);
    }

    void AddFriend()
    {
        int code = Model!.Code;
        // Without the lists it cannot be told which of the cases below applies.
        if (network.CachedFriendData is null) return;
        // The order matters: a friend or an open request only brings a message, and a request that
        // came from the other side is accepted instead of sending one back.
        if (network.IsPlayerInFriendList(code)) ToastManager.Say(ScriptLocalization.friend_already);
        else if (network.IsPlayerInPending(code)) ToastManager.Say(ScriptLocalization.friend_requested_long);
        else if (network.IsPlayerInIncomingRequest(code))
            _requests.Ask<SCSolveFriendRequest>(new CSSolveFriendRequest(code, Accept), static reply => reply.Status, reply =>
            {
                // Both lists change, as the accepted player moves from the requests to the
                // friends.
                network.CachedFriendData?.IncomingFriendRequest = reply.IncomingFriendRequest;
                network.CachedFriendData?.FriendList = reply.FriendList;
                ShowFriendship();
            });
        else
            _requests.Ask<SCSendFriendRequest>(new CSSendFriendRequest(code), static reply => reply.Status, reply =>
            {
                // The other player has yet to accept, so only the pending list changes and the add
                // button stays.
                network.CachedFriendData?.PendingFriend = reply.PendingFriend;
                ToastManager.Say(ScriptLocalization.friend_request_sent);
                ShowFriendship();
            });
    }

    void AskToRemove() => screens.OpenScreen<CWWithDescriptionPresenter, CWWithDescriptionModel>(new CWWithDescriptionModel
    {
        title = ScriptLocalization.notice,
        description = ScriptLocalization.friend_remove_des,
        hideButtons = false,
        negativeBtn = true,
        callback = isSure =>
        {
            if (isSure) RemoveFriend();
        },
    });

    void RemoveFriend() => _requests.Ask<SCDeleteFriend>(new CSDeleteFriend(Model!.Code), static reply => reply.Status, reply =>
    {
        network.CachedFriendData?.FriendList = reply.FriendList;
        ShowFriendship();
    });
}
