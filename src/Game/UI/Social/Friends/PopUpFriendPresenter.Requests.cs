/*
 * Shows the received and sent requests of the friends popup and carries out what their rows ask
 * for. Answers from the server go into the cached friend data first, and the rows are then built
 * anew from it.
 */
namespace Drellix.Game.UI.Social;

// Requests for friendship, received and sent.

public sealed partial class PopUpFriendPresenter
{
    /// <summary>
    /// Position in RequestKinds; any other kind is shown as sent.
    /// </summary>
    const int Received = 0;

    public void SolveFriendRequestAction(int code, bool isAccepted) => _requests.Solve(network, code, isAccepted, Show);

    public void RemoveAddFriendRequest(int code)
    {
        // Checked before the pending list, so that somebody who has become a friend meanwhile gets
        // the fitting warning.
        if (network.IsPlayerInFriendList(code)) ToastManager.Warn(ScriptLocalization.friend_already);
        else if (!network.IsPlayerInPending(code)) ToastManager.Warn(ScriptLocalization.friend_rq_not_found);
        else
            _requests.Ask<SCRemoveFriendRequest>(new CSRemoveFriendRequest(code), static reply => reply.Status, reply =>
            {
                Friends.PendingFriend = reply.PendingFriend;
                Show();
            });
    }

    /// <summary>Once for each visit to their page.</summary>
    void RefreshOnce()
    {
        View.RefreshBtn.Object.Hide();
        RefreshData();
    }

    void ShowRequests(int kind)
    {
        // Must come before _requestKind is set. A redraw of the same kind, as after an answer,
        // keeps its place in the list.
        if (kind != _requestKind) View.RequestScroll.ScrollToTop();
        _requestKind = kind;
        List<SCFriendItem> received = Friends.IncomingFriendRequest ?? [], sent = Friends.PendingFriend ?? [], shown = kind == Received ? received : sent;
        // Both counts are written whichever kind is shown.
        View.RequestKinds[0].Text = View.World.Texts.Format("friend_received_x", received.Count);
        View.RequestKinds[1].Text = View.World.Texts.Format("friend_sent_x", sent.Count);
        for (int i = 0; i < View.RequestKinds.Length; i++) View.RequestKinds[i].Chosen = i == kind;
        View.RequestScroll.Renew([.. shown.Select(person =>
            new FriendRequestCellData { presenter = this, person = person, isReceived = kind == Received })]);
        View.EmptyRequests.Object.SetActive(shown.Count == 0);
        View.EmptyRequests.Text = kind == Received ? ScriptLocalization.friend_no_requests : ScriptLocalization.friend_none_asked;
    }
}
