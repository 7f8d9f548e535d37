/*
 * Holds the widgets of the friends popup, which are filled in through settings and driven by
 * PopUpFriendPresenter. The arrays are matched by position, so their order in the settings carries
 * meaning.
 */
namespace Drellix.Game.UI.Social;

public sealed class PopUpFriendView : BaseView
{
    [Setting] public ServerGate Gate { get; private set; }

    [Setting] public Button CloseButtons { get; private set; }

    [Setting("Shown until the server has answered.")] public UIRect LoadingObject { get; private set; }

    [Setting("Friends, requests, shop.")] public Button[] Tabs { get; private set; } = [];

    /// <summary>
    /// Switched by the index of the tab, so there must be at least as many pages as tabs.
    /// </summary>
    [Setting("In the order of the tabs.")] public UIRect[] Pages { get; private set; } = [];

    [Setting("Somebody has asked.")] public UIRect RequestDot { get; private set; }

    [Setting("Wherever the points are shown.")] public TextWidget[] FriendPoints { get; private set; } = [];

    [Setting("Jump when the points change.")] public UIRect[] FriendPointIcons { get; private set; } = [];

    [Setting] public TextWidget FriendAmountTMP { get; private set; }

    [Setting] public TextWidget DailyGiftLimit { get; private set; }

    [Setting("How many gifts of friends wait.")] public TextWidget GiftsWaiting { get; private set; }

    [Setting] public AdvanceListScrollView FriendListScroll { get; private set; }

    [Setting] public UIRect EmptyFriendList { get; private set; }

    /// <summary>
    /// The presenter passes the avatars of all friends to the seats; without a model or seats it
    /// skips this.
    /// </summary>
    [Setting("Shows a model with CampSeats.")] public Stage Camp { get; private set; }

    [Setting("Lead to the search for more friends.")] public Button[] SearchBtns { get; private set; } = [];

    [Setting] public Button SendAllBtn { get; private set; }

    [Setting("Covers the other buttons while there is nobody for whom they could do something.")] public UIRect FirstSearch { get; private set; }

    /// <summary>
    /// The presenter writes to entries 0 and 1 directly, so both must be set.
    /// </summary>
    [Setting("Received, sent.")] public Button[] RequestKinds { get; private set; } = [];

    [Setting] public AdvanceListScrollView RequestScroll { get; private set; }

    [Setting] public TextWidget EmptyRequests { get; private set; }

    /// <summary>
    /// Hides after one use and returns when the tab changes or the popup closes.
    /// </summary>
    [Setting] public Button RefreshBtn { get; private set; }

    [Setting] public AdvanceListScrollView ShopScrollView { get; private set; }
}
