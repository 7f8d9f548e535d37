using Drellix.Engine.Tweens;
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Social;

/// <summary>Friends with their daily gifts, requests for friendship, and the shop that takes friend points.</summary>
[PopupInfo("PopUpFriend", isCloseWhenTapOutside: true)]
public sealed partial class PopUpFriendPresenter(
    SignalBus signalBus, IScreenManager screens, NetworkMessageManager network, FriendTrade trade, FriendGiftBlueprint giftTable,
    FriendShopBlueprint shopTable, PlayerCards cards, Till till)
    : BasePopupPresenter<PopUpFriendView>(signalBus)
{
    const int MostGifts = 20;

    /// <summary>More than the few get smaller cards. For more than have a seat by the fire the cards need all the room.</summary>
    const int FewFriends = 3, SeatedFriends = 5;

    readonly ServerRequests _requests = new(network);
    int _tab, _requestKind;

    /// <summary>The friends in the lists, as they were written there.</summary>
    string _shown = "";

    SCFriendData Friends => network.CachedFriendData ?? new SCFriendData();

    public override void BindData()
    {
        _requests.Begin(View.LoadingObject);
        Listen<DayChangedSignal>(RefreshData);
        Show();
        RefreshData();
    }

    /// <summary>The next visit begins with the friends again.</summary>
    public override void CloseView()
    {
        base.CloseView();
        Turn(to: 0);
    }

    public override void Dispose()
    {
        base.Dispose();
        _requests.End();
    }

    /// <summary>A chat covers it without hiding it, and leads to cards on which friends come and go.</summary>
    public override void OnFocus()
    {
        if (ScreenStatus == ScreenStatus.Opened) Show();
    }

    public void InspectPlayerInfo(int code) => cards.Inspect(code, _requests);

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.CloseButtons.OnClick.Add(CloseView);
        View.Gate.FillWith(_requests, RefreshData);
        for (int i = 0; i < View.Tabs.Length; i++)
        {
            int tab = i;
            View.Tabs[i].OnClick.Add(() => OpenTab(tab));
        }
        for (int i = 0; i < View.RequestKinds.Length; i++)
        {
            int kind = i;
            View.RequestKinds[i].OnClick.Add(() => ShowRequests(kind));
        }
        foreach (var button in View.SearchBtns) button.OnClick.Add(() => screens.OpenScreen<PopUpAddFriendPresenter>());
        View.SendAllBtn.OnClick.Add(SendAndClaimAllGifts);
        View.RefreshBtn.OnClick.Add(RefreshOnce);
    }

    void OpenTab(int tab)
    {
        if (tab != _tab) Turn(to: tab);
        Show();
    }

    /// <summary>Whoever comes back to the requests begins there anew.</summary>
    void Turn(int to)
    {
        (_tab, _requestKind) = (to, Received);
        View.RefreshBtn.Object.Show();
        View.FriendListScroll.ScrollToTop();
        View.RequestScroll.ScrollToTop();
    }

    void RefreshData()
    {
        if (!View.Gate.IsOpen || _requests.IsBusy) return;
        var answered = _requests.Wait();
        trade.Refresh(isRefreshed =>
        {
            if (!answered()) return;
            if (!isRefreshed) ToastManager.Warn(ScriptLocalization.server_error);
            else if (Json.Write(Friends) != _shown) Show();
            else RefreshRows();
        });
    }

    /// <summary>Gifts and times may show those of yesterday. The rows stay, since those that come anew take no tap that has begun before.</summary>
    void RefreshRows()
    {
        View.FriendListScroll.RefreshActiveCellView();
        View.ShopScrollView.RefreshActiveCellView();
        ShowGifts();
    }

    void Show()
    {
        _shown = Json.Write(Friends);
        for (int i = 0; i < View.Tabs.Length; i++)
        {
            View.Tabs[i].Chosen = i == _tab;
            View.Pages[i].Object.SetActive(i == _tab);
        }
        View.RequestDot.Object.SetActive(Friends.IncomingFriendRequest is { Count: > 0 });
        ShowFriends();
        ShowRequests(_requestKind);
        ShowShop();
    }

    void ShowFriends()
    {
        var list = Friends.FriendList ?? [];
        View.FriendListScroll.Renew([.. list.Select(CardOf)]);
        View.Camp.Model?.Get<CampSeats>()?.Show([.. list.Select(static friend => friend.AvatarID)]);
        View.EmptyFriendList.Object.SetActive(list.Count == 0);
        View.FriendAmountTMP.Text = View.World.Texts.Format("friend_plain", list.Count, FriendAnswers.MostFriends);
        ShowGifts();

        Data CardOf(SCFriendListItem friend) => list.Count switch
        {
            <= FewFriends => new FewFriendsCellData { presenter = this, friend = friend },
            <= SeatedFriends => new SeatedFriendsCellData { presenter = this, friend = friend },
            _ => new FriendListCellData { presenter = this, friend = friend },
        };
    }

    void ShowGifts()
    {
        foreach (var points in View.FriendPoints) points.Text = $"{Friends.FriendPoint}";
        View.DailyGiftLimit.Text = View.World.Texts.Format("friend_daily_gift", Friends.DailyLimit, MostGifts);
        bool isWaiting = network.IsClaimGiftAvailable();
        View.GiftsWaiting.Object.SetActive(isWaiting);
        View.GiftsWaiting.Text = $"{Friends.Gifts?.Count}";
        View.SendAllBtn.Text = isWaiting ? ScriptLocalization.friend_send_claim_all : ScriptLocalization.friend_send_all;
        View.FirstSearch.Object.SetActive(!isWaiting && Friends.FriendList is not { Count: > 0 });
        View.SendAllBtn.IsOff = !isWaiting && !network.IsSendGiftAvailable(out _);
    }

    /// <summary>The counters jump.</summary>
    void VisualFriendPointChanged()
    {
        ShowGifts();
        foreach (var icon in View.FriendPointIcons)
        {
            icon.KillTweens();
            icon.LocalScale = Vector3.One;
            icon.PunchScale(Vector3.One, 0.25f, vibrato: 1).On(Clock.Real);
        }
    }
}
