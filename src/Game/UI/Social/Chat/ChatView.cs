/*
 * Holds the parts of the chat window, which ChatPresenter fills and switches, and the cells of its
 * lists of emojis, conversations and friends. The presenter puts itself into the data of the
 * cells; they draw from it in UpdateUI, and a tap goes back through it to SendEmoji,
 * OpenConversation or WriteTo. The handlers are added in OnCreated but read _data at the tap, so a
 * cell that has been given other data acts for that one.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Social;

public sealed class ChatView : BaseView
{
    [Setting] public ServerGate Gate { get; private set; }

    [Setting] public Button CloseBtn { get; private set; }

    /// <summary>
    /// The presenter casts the index to NWChatType, so the order must be that of its values.
    /// </summary>
    [Setting("World, country, friends.")] public Button[] Tabs { get; private set; } = [];

    /// <summary>
    /// Show picks the number of the room, plus one for an open conversation: if friends are 2,
    /// their list has background 2 and a conversation 3. In a room the height of its background
    /// also sets where the lines begin.
    /// </summary>
    [Setting("What lies behind the world, the country, the conversations and one of them.")] public UIRect[] Backgrounds { get; private set; } = [];

    [Setting("Behind the country; hidden until it is known.")] public Image CountryFlag { get; private set; }

    [Setting("Somebody has written.")] public UIRect InboxDot { get; private set; }

    [Setting("Shown until the server has sent what was said.")] public UIRect LoadingObj { get; private set; }

    [Setting("Shown until the server has answered anything else.")] public UIRect LoadingPlayer { get; private set; }

    [Setting] public ChatScroll ChatScroll { get; private set; }

    [Setting("Below what is said.")] public UIRect Desk { get; private set; }

    [Setting("The list of conversations.")] public UIRect InboxPage { get; private set; }

    /// <summary>
    /// Takes two kinds of data: conversations, one in a row, and below them ChatFriendsData with
    /// several friends in a row.
    /// </summary>
    [Setting] public AdvanceListScrollView ConversationScroll { get; private set; }

    /// <summary>
    /// Hidden at each change of place; shown when the answer holds no conversation or the request
    /// has failed.
    /// </summary>
    [Setting] public UIRect EmptyConversations { get; private set; }

    /// <summary>
    /// Its height counts, too: the lines of a conversation begin below it.
    /// </summary>
    [Setting("Over an open conversation.")] public UIRect TalkHead { get; private set; }

    [Setting("With whom one talks there.")] public PersonView Partner { get; private set; }

    [Setting("Behind the desk.")] public PersonView PartnerPicture { get; private set; }

    [Setting("Only of friends.")] public PresenceView PartnerPresence { get; private set; }

    [Setting] public Button BackBtn { get; private set; }

    [Setting] public Button DeleteConversation { get; private set; }

    /// <summary>
    /// ShowEmojis sets its height, 140 or, with the emojis open, 140 + 460 = 600, and ends the
    /// lines at the same height.
    /// </summary>
    [Setting("Where one writes.")] public UIRect BottomArea { get; private set; }

    [Setting] public InputField InputField { get; private set; }

    [Setting] public Button ButtonSend { get; private set; }

    [Setting] public Button ButtonEmoji { get; private set; }

    /// <summary>
    /// Whether it is active is the only record of the emojis being open; ButtonEmoji turns that
    /// round.
    /// </summary>
    [Setting] public UIRect EmojiArea { get; private set; }

    [Setting] public AdvanceListScrollView EmojiScroll { get; private set; }
}

public sealed class EmojiCellData : Data
{
    public ChatPresenter presenter = null!;
    public string id = "";
    public string? sprite;
}

public sealed class EmojiRowInScroll : GenericEnhanceCellView<EmojiCellData>;

public sealed class EmojiCellView : AEnhanceItemView<EmojiCellData>
{
    [Setting] Button _cellBtn;
    [Setting] Image _emoji;

    public override void UpdateUI() => _emoji.Icon = _data.sprite;

    protected override void OnCreated() => _cellBtn.OnClick.Add(() => _data.presenter.SendEmoji(_data.id));
}

public sealed class ChatFriendInboxCellData : Data
{
    public ChatPresenter presenter = null!;
    public SimpleConversationInfo info = null!;
}

public sealed class ChatFriendInboxRow : GenericEnhanceCellView<ChatFriendInboxCellData>;

public sealed class ChatFriendInboxCell : AEnhanceItemView<ChatFriendInboxCellData>
{
    /// <summary>Canvas units of the bubble beside the text.</summary>
    const float QuotePad = 56;

    [Setting] PersonView _person;
    [Setting] Button _accessInboxBtn;
    [Setting] TextWidget _lastSentTime;
    [Setting] Label _lastMessage;
    [Setting("The bubble around it; as wide as it is.")] UIRect _quote;
    [Setting("He has written since the player looked.")] UIRect _dot;

    public override void UpdateUI()
    {
        var info = _data.info;
        _person.Show(info.CodePlayer, info.Name, info.AvatarID, info.CountryCode);
        // Asked at each drawing, since the presenter keeps the news by the id of the conversation
        // and the data of the cell does not hold it.
        bool hasNews = _data.presenter.HasNews(info);
        _dot.Object.SetActive(hasNews);
        _accessInboxBtn.Chosen = _lastMessage.Chosen = hasNews;
        _lastSentTime.Text = ChatLine.TimeOf(info.LastUpdated);
        _lastMessage.ShowCut(WordFilterWrapper.GetRefineText(info.LastMessage));
        // Has to follow ShowCut, as it takes the width of the text shown: 200 units of text make a
        // bubble of 256.
        _quote.Size = _quote.Size with { X = _lastMessage.TextSize.X + QuotePad };
    }

    protected override void OnCreated() => _accessInboxBtn.OnClick.Add(() => _data.presenter.OpenConversation(_data.info));
}

public sealed class ChatFriendCellData : Data
{
    public ChatPresenter presenter = null!;
    public SCFriendListItem friend = null!;
}

/// <summary>Friends side by side, to whom one could write.</summary>
public sealed class ChatFriendsData(ChatFriendCellData[] friends) : Data
{
    public ChatFriendCellData[] Friends => friends;
}

public sealed class ChatFriendsRow : ListCell
{
    [Setting("Its places, from left to right.")] ChatFriendCell[] _friends = [];

    public override void SetData(IReadOnlyList<object> data, int firstIndex)
    {
        var shown = ((ChatFriendsData)data[firstIndex]).Friends;
        // The last row may be short: seven friends make rows of 3, 3 and 1, and the last hides its
        // second and third place. Friends beyond the number of places would not show, so there
        // must be at least FriendsInRow of them.
        for (int i = 0; i < _friends.Length; i++)
        {
            _friends[i].Object.SetActive(i < shown.Length);
            if (i < shown.Length) _friends[i].SetData(shown[i]);
        }
    }

    public override void Refresh()
    {
        // Hidden places are left out, since they may have no data yet or still hold a friend from
        // an earlier row.
        foreach (var friend in _friends)
            if (friend.Object.IsActive) friend.UpdateUI();
    }
}

/// <summary>A friend to whom nobody has written yet.</summary>
public sealed class ChatFriendCell : AEnhanceItemView<ChatFriendCellData>
{
    [Setting] PersonView _person;
    [Setting] PresenceView _presence;
    [Setting] Button _writeBtn;

    public override void UpdateUI()
    {
        var friend = _data.friend;
        _person.Show(friend.CodePlayer, friend.Name, friend.AvatarID, friend.CountryCode);
        _writeBtn.Chosen = _presence.Show(friend);
    }

    /// <summary>
    /// The code of the player is enough here; the id of the conversation comes with the answer to
    /// LoadConversation.
    /// </summary>
    protected override void OnCreated() => _writeBtn.OnClick.Add(() => _data.presenter.WriteTo(_data.friend.CodePlayer));
}
