namespace Drellix.Game.UI.Social;

// Requests for friendship, received and sent.

public sealed partial class PopUpFriendPresenter
{
    const int Received = 0, Accept = 1, Deny = 2;

    public void SolveFriendRequestAction(int code, bool isAccepted)
    {
        if (!network.IsPlayerInIncomingRequest(code)) ToastManager.Warn(LocalizationManager.GetTranslation("friend_rq_not_found"));
        else if (Friends.FriendList?.Count >= MostFriends) ToastManager.Warn(LocalizationManager.GetTranslation("friend_list_limited"));
        else
            _requests.Ask<SCSolveFriendRequest>(new CSSolveFriendRequest(code, isAccepted ? Accept : Deny), static reply => reply.Status, reply =>
            {
                Friends.IncomingFriendRequest = reply.IncomingFriendRequest;
                if (isAccepted) Friends.FriendList = reply.FriendList;
                Show();
            });
    }

    public void RemoveAddFriendRequest(int code)
    {
        if (network.IsPlayerInFriendList(code)) ToastManager.Warn(LocalizationManager.GetTranslation("friend_already"));
        else if (!network.IsPlayerInPending(code)) ToastManager.Warn(LocalizationManager.GetTranslation("friend_rq_not_found"));
        else
            _requests.Ask<SCRemoveFriendRequest>(new CSRemoveFriendRequest(code), static reply => reply.Status, reply =>
            {
                Friends.PendingFriend = reply.PendingFriend;
                Show();
            });
    }

    void ShowRequests(int kind)
    {
        _requestKind = kind;
        List<SCFriendItem> received = Friends.IncomingFriendRequest ?? [], sent = Friends.PendingFriend ?? [], shown = kind == Received ? received : sent;
        View.RequestKinds[0].Text = View.World.Texts.Format("friend_received_x", received.Count);
        View.RequestKinds[1].Text = View.World.Texts.Format("friend_sent_x", sent.Count);
        for (int i = 0; i < View.RequestKinds.Length; i++) View.RequestKinds[i].Chosen = i == kind;
        View.RequestScroll.LoadData([.. shown.Select(person =>
            new FriendRequestCellData { presenter = this, person = person, isReceived = kind == Received })]);
        View.EmptyRequests.Object.SetActive(shown.Count == 0);
    }
}
