namespace Drellix.Game.UI.Social;

// Conversations with single players.

public sealed partial class ChatPresenter
{
    /// <summary>Friends in a row of the list.</summary>
    const int FriendsInRow = 3;

    /// <summary>Of the open one; the server names it.</summary>
    string _conversationID = "";

    /// <summary>Those of the list, when it was seen last.</summary>
    List<SimpleConversationInfo> _conversations = [];

    /// <summary>Conversations in which somebody has written since the player looked.</summary>
    readonly HashSet<string> _news = [];

    public bool HasNews(SimpleConversationInfo conversation) => _news.Contains(conversation.IdConversation ?? "");

    public void OpenConversation(SimpleConversationInfo conversation)
    {
        if (conversation.CodePlayer > 1 && !string.IsNullOrEmpty(conversation.IdConversation)) Show(new ChatPlace(NWChatType.Friend, conversation.CodePlayer));
        else ToastManager.Warn(ScriptLocalization.chat_gone);
    }

    public void WriteTo(int code) => Show(new ChatPlace(NWChatType.Friend, code));

    void LoadConversations(ChatPlace place) => _history.Ask<SCEvtGetAccountConversations>(new CSEvtGetAccountConversations(),
        reply => When(place, () =>
        {
            _conversations = reply.Conversations ?? [];
            ShowConversations(_conversations);
            View.EmptyConversations.Object.SetActive(_conversations.Count == 0);
            if (network.CachedFriendData is not null) return;
            // Meanwhile somebody may write, and the list is fetched anew.
            network.RefreshCachedFriendData(_ =>
            {
                if (View.IsOn && place == _shown) ShowConversations(_conversations);
            });
        }), () => When(place, () => View.EmptyConversations.Object.Show()));

    /// <summary>Below them stand the friends to whom one could write, too, who is here first.</summary>
    void ShowConversations(List<SimpleConversationInfo> conversations)
    {
        var others = conversations.Count == 0 ? [] : network.CachedFriendData?.FriendList ?? [];
        View.ConversationScroll.LoadData(
        [
            .. conversations.Select(conversation => new ChatFriendInboxCellData { presenter = this, info = conversation }),
            .. others.Where(friend => !conversations.Exists(conversation => conversation.CodePlayer == friend.CodePlayer))
                .OrderByDescending(static friend => friend.LastOnlineTimeStamp).Select(friend => new ChatFriendCellData { presenter = this, friend = friend })
                .Chunk(FriendsInRow).Select(static friends => new ChatFriendsData(friends)),
        ]);
    }

    void LoadConversation(ChatPlace place)
    {
        _conversationID = "";
        View.Partner.Object.Hide();
        _history.Ask<SCEvtConversations>(new CSEvtGetConversation { ConversationID = "", ReceiverCode = place.Code }, static reply => reply.Status,
            reply => When(place, () =>
            {
                _conversationID = reply.ConversationID ?? "";
                _news.Remove(_conversationID);
                ShowNews();
                ShowPartner(place.Code, reply);
                View.ChatScroll.LoadBefore(LinesOf(reply.Messages));
            }), () => When(place, () => Show(new ChatPlace(NWChatType.Friend, -1))));
    }

    /// <summary>The answer tells only the name. Whoever is neither a friend nor in the list has a face where he has said something.</summary>
    void ShowPartner(int code, SCEvtConversations reply)
    {
        var friend = network.CachedFriendData?.FriendList?.Find(each => each.CodePlayer == code);
        var known = _conversations.Find(each => each.CodePlayer == code);
        long said = reply.Messages?.Find(message => message?.Code == code)?.AvatarID ?? 0;
        int face = friend?.AvatarID ?? known?.AvatarID ?? (int)Math.Clamp(said, -1, int.MaxValue);
        View.Partner.Object.Show();
        View.Partner.Show(code, reply.NamePlayer, face, friend?.CountryCode ?? known?.CountryCode);
        View.PartnerPicture.Object.Show();
        View.PartnerPicture.Show(code, reply.NamePlayer, face, null);
        View.PartnerPresence.Object.SetActive(friend is not null);
        if (friend is not null) View.PartnerPresence.Show(friend);
    }

    void NoteNews(NetworkChatSignal signal)
    {
        bool isSeen = View.IsOn && !IsRoom && !IsInbox && signal.ConversationID == _conversationID;
        if (signal.ConversationID.Length == 0 || isSeen || signal.ChatMessage?.Code == player.GetUserCode()) return;
        _news.Add(signal.ConversationID);
        ShowNews();
    }

    void ShowNews() => View.InboxDot.Object.SetActive(_news.Count > 0);

    void AskToDelete() => screens.OpenScreen<CWWithDescriptionPresenter, CWWithDescriptionModel>(new CWWithDescriptionModel
    {
        title = ScriptLocalization.notice,
        description = ScriptLocalization.chat_delete_inbox,
        hideButtons = false,
        negativeBtn = true,
        callback = isSure =>
        {
            if (isSure) Delete();
        },
    });

    /// <summary>The chat comes back with the list, or it would open the conversation anew.</summary>
    void Delete()
    {
        _requests.Ask<SCEvtDeleteConversation>(new CSEvtDeleteConversation { ConversationID = "", CodePlayerInChat = _shown.Code },
            static reply => reply.Status, _ => Show(new ChatPlace(NWChatType.Friend, -1)));
        Model!.TargetInboxCode = -1;
    }
}
