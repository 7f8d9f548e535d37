using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Social;

/// <summary>Two rooms for all, and conversations with single players.</summary>
[PopupInfo("Chat", isCloseWhenTapOutside: false, mustHaveBlurBackground: false)]
public sealed partial class ChatPresenter(
    SignalBus signalBus, IScreenManager screens, UserRecordManager player, NetworkMessageManager network, PlayerCards cards, EmojiSO emojis)
    : BasePopupPresenter<ChatView, ChatInfoModel>(signalBus)
{
    /// <summary>Seconds for the history of a room.</summary>
    const float HistoryTime = 3;

    /// <summary>Canvas units from the foot of the screen: the row where one writes, and the pictures below it. From its top: the row of the rooms.</summary>
    const float InputHeight = 140, EmojiHeight = 460, RoomsHeight = 164;

    readonly ServerRequests _history = new(network), _requests = new(network);
    ChatPlace _shown;

    /// <summary>Whose lines the server sends; null outside the rooms.</summary>
    NWChatType? _joined;

    bool IsRoom => _shown.Room != NWChatType.Friend;

    /// <summary>The list of conversations, where nobody writes.</summary>
    bool IsInbox => !IsRoom && _shown.Code < 1;

    /// <summary>The card of a player may cover the chat. All this stays then.</summary>
    public override void FirstLook()
    {
        ShowEmojis(false);
        _translations.Clear();
        if (!IsInbox) View.ChatScroll.Load([]);
    }

    public override void Dispose()
    {
        base.Dispose();
        Leave();
        EndTranslation();
        _history.End();
        _requests.End();
    }

    public void Inspect(int code)
    {
        if (code > 1) cards.Inspect(code, _requests);
    }

    protected override void BindData(ChatInfoModel model)
    {
        _history.Begin(View.LoadingObj);
        _requests.Begin(View.LoadingPlayer);
        Listen<NetworkChatSignal>(OnMessage);
        Listen<TranslateChatCellCompletedSignal>(OnTranslated);
        ShowCountry();
        if (network.CountryCode.Length == 0) network.RefreshCountryCode(_ => ShowCountry());
        _shown = new ChatPlace(model.ChatType, model.TargetInboxCode);
        ShowAgain();
    }

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.CloseBtn.OnClick.Add(CloseView);
        View.Gate.FillWith(_history, ShowAgain);
        for (int i = 0; i < View.Tabs.Length; i++)
        {
            var room = (NWChatType)i;
            View.Tabs[i].OnClick.Add(() =>
            {
                if (room != _shown.Room || room == NWChatType.Friend) Show(new ChatPlace(room, -1));
            });
        }
        View.ButtonSend.OnClick.Add(SendText);
        View.InputField.OnEnter.Add(() =>
        {
            SendText();
            View.InputField.TakeFocus();
        });
        View.ButtonEmoji.OnClick.Add(() => ShowEmojis(!View.EmojiArea.Object.IsActive));
        View.BackBtn.OnClick.Add(() => Show(new ChatPlace(NWChatType.Friend, -1)));
        View.DeleteConversation.OnClick.Add(AskToDelete);
        View.InputField.OnChange.Add(ShowWhetherToSend);
        // Whoever looks elsewhere meanwhile is told, too.
        View.Listen<NetworkChatSignal>(NoteNews);
        View.EmojiScroll.LoadData([.. emojis.EmojiList.Select(emoji => new EmojiCellData { presenter = this, id = emoji.Id, sprite = emoji.Icon })]);
    }

    void ShowCountry()
    {
        if (View.IsAlive()) PersonView.ShowFlag(View.CountryFlag, network.CountryCode);
    }

    void Show(ChatPlace place)
    {
        if (place != _shown) Leave();
        EndTranslation();
        _shown = place;
        // A card of a player may cover the chat; then it comes back as it was.
        (Model!.ChatType, Model.TargetInboxCode) = (place.Room, place.Code);
        for (int i = 0; i < View.Tabs.Length; i++) View.Tabs[i].Chosen = i == (int)place.Room;
        int background = (int)place.Room + (IsRoom || IsInbox ? 0 : 1);
        for (int i = 0; i < View.Backgrounds.Length; i++) View.Backgrounds[i].Object.SetActive(i == background);
        View.PartnerPicture.Object.Hide();
        View.InboxPage.Object.SetActive(IsInbox);
        View.TalkHead.Object.SetActive(!IsRoom && !IsInbox);
        View.ChatScroll.Object.SetActive(!IsInbox);
        View.ChatScroll.Top = RoomsHeight + (IsRoom ? View.Backgrounds[(int)place.Room] : View.TalkHead).SizeDelta.Y;
        View.ChatScroll.Rises = !IsRoom;
        View.Desk.Object.SetActive(!IsInbox);
        View.BottomArea.Object.SetActive(!IsInbox);
        View.EmptyConversations.Object.Hide();
        if (IsInbox) ShowConversations([]);
        else View.ChatScroll.Load([]);
        ShowNews();
        ShowWhetherToSend();
        Load();
    }

    /// <summary>What the player wrote as the line went down stays, or nobody would tell him that it was not sent.</summary>
    void ShowAgain()
    {
        var unsent = View.ChatScroll.Unsent;
        Show(_shown);
        if (!IsInbox) View.ChatScroll.Load(unsent);
    }

    /// <summary>An answer does not say to what it belongs, so the next thing is asked for only after it.</summary>
    void Load()
    {
        if (!View.Gate.IsOpen) return;
        var place = _shown;
        if (IsRoom)
        {
            if (_history.IsBusy) return;
            // The request fails at once when the connection has just gone, and must not begin anew then.
            _joined = place.Room;
            var join = new CSEvtJoinChatRoom { Type = place.Room };
            join.SetCustomTimeOut(HistoryTime);
            _history.Ask<SCEvtJoinChatRoom>(join, static reply => ServerRequests.StatusOf(reply.Messages),
                reply => When(place, () => View.ChatScroll.LoadBefore(LinesOf(reply.Messages))),
                () => When(place, () => View.ChatScroll.LoadBefore([])));
        }
        else if (IsInbox) LoadConversations(place);
        else LoadConversation(place);
    }

    /// <summary>The player may have gone elsewhere meanwhile, and come back to a room that he left with that.</summary>
    void When(ChatPlace asked, Action? show = null)
    {
        if (asked == _shown && (!IsRoom || _joined == asked.Room)) show?.Invoke();
        else Load();
    }

    void Leave()
    {
        if (_joined is { } room && network.Connected) network.SendMessage(new CSEvtLeaveChatRoom { Type = room });
        _joined = null;
    }

    void ShowEmojis(bool isOpen)
    {
        View.EmojiArea.Object.SetActive(isOpen);
        View.ButtonEmoji.Chosen = isOpen;
        float height = InputHeight + (isOpen ? EmojiHeight : 0);
        View.BottomArea.SizeDelta = View.BottomArea.SizeDelta with { Y = height };
        View.ChatScroll.Foot = height;
    }

    /// <summary>The server sends the newest first.</summary>
    IEnumerable<ChatLine> LinesOf(List<ChatMessage>? messages)
    {
        foreach (var message in Enumerable.Reverse(messages ?? []))
            foreach (string? content in message?.Contents ?? []) yield return LineOf(message!, content);
    }

    ChatLine LineOf(ChatMessage message, string? content)
    {
        var line = new ChatLine
        {
            presenter = this,
            playerCode = message.Code,
            name = message.Name ?? "",
            avatarID = (int)Math.Clamp(message.AvatarID, -1, int.MaxValue),
            isMine = message.Code == player.GetUserCode(),
            isTalk = !IsRoom,
            emoji = emojis.GetEmoji(content),
            date = message.DateCreated,
        };
        if (line.emoji is null) line.SetText(content ?? "");
        if (!line.isMine && _translations.TryGetValue(line.original, out string? translation)) line.SetTranslation(translation);
        return line;
    }

    void OnMessage(NetworkChatSignal signal)
    {
        // The line is on the screen since it was written.
        if (signal.ChatMessage is not { Contents: [var content, ..] } message || message.Code == player.GetUserCode()) return;
        if (signal.ConversationID.Length == 0 ? IsRoom : !IsRoom && !IsInbox && signal.ConversationID == _conversationID)
            View.ChatScroll.Add(LineOf(message, content));
        else if (signal.ConversationID.Length > 0 && IsInbox) Load();
    }

    /// <summary>A room, the list of conversations, or one of them.</summary>
    readonly record struct ChatPlace(NWChatType Room, int Code);
}
