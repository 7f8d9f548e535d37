namespace Drellix.Game.UI.Social;

/// <summary>Answers to those who want to be friends, for the screens that list them.</summary>
public static class FriendAnswers
{
    public const int MostFriends = 30;

    const int Accept = 1, Deny = 2;

    /// <param name="solved">The friends and requests are those after the answer.</param>
    public static void Solve(this ServerRequests requests, NetworkMessageManager network, int code, bool isAccepted, Action solved)
    {
        if (!network.IsPlayerInIncomingRequest(code)) ToastManager.Warn(ScriptLocalization.friend_rq_not_found);
        else if (network.CachedFriendData?.FriendList?.Count >= MostFriends) ToastManager.Warn(ScriptLocalization.friend_list_limited);
        else
            requests.Ask<SCSolveFriendRequest>(new CSSolveFriendRequest(code, isAccepted ? Accept : Deny), static reply => reply.Status, reply =>
            {
                network.CachedFriendData?.IncomingFriendRequest = reply.IncomingFriendRequest;
                if (isAccepted) network.CachedFriendData?.FriendList = reply.FriendList;
                solved();
            });
    }
}
