/*
 * Lets the player look for others and ask them to be friends. The first look fills the list with
 * random suggestions and Find replaces them with what was searched; both end in ShowPeople, which
 * makes rows that call back into the presenter. What a row offers comes from StateOf, which reads
 * the cached friend data, so an answer must change the cache before the rows are refreshed.
 * Requests and waits go through _requests, which BindData begins with the loading object and
 * Dispose ends.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Social;

/// <summary>Finds other players by number or name, and shows some who look for friends too.</summary>
[PopupInfo("PopUpAddFriend", isCloseWhenTapOutside: true)]
public sealed class PopUpAddFriendPresenter(SignalBus signalBus, NetworkMessageManager network, PlayerCards cards)
    : BasePopupPresenter<PopUpAddFriendView>(signalBus)
{
    /// <summary>
    /// These are the positions in the dropdown and also the type sent with the search, so the
    /// options must keep this order.
    /// </summary>
    const int ByCode = 0, ByName = 1;

    /// <summary>Seconds for the search by name.</summary>
    const float LongSearch = 5;

    readonly ServerRequests _requests = new(network);

    /// <summary>Runs after a look at somebody's card, too, where he may have been asked.</summary>
    public override void BindData()
    {
        _requests.Begin(View.LoadingObject);
        // Only redraws the rows with their present state; the list is not loaded again, so earlier
        // results stay after a look at a card.
        View.ResultScroll.RefreshActiveCellView();
    }

    public override void FirstLook()
    {
        View.DropdownTMP.Value = ByCode;
        ChangeType();
        // The rows take their state from the cached friend data, so that is fetched before anybody
        // is suggested. With the data at hand, or without a connection to fetch it, the
        // suggestions are asked for at once.
        if (network.CachedFriendData is not null || !network.Connected)
        {
            Suggest();
            return;
        }
        var answered = _requests.Wait();
        network.RefreshCachedFriendData(_ =>
        {
            // What the refresh reports is ignored; the suggestions follow as long as answered()
            // still accepts the wait.
            if (answered()) Suggest();
        });
    }

    public override void Dispose()
    {
        base.Dispose();
        _requests.End();
    }

    public void InspectPlayerInfo(int code) => cards.Inspect(code, _requests);

    /// <summary>What the button beside a player says; null where he can be asked.</summary>
    public string? StateOf(int code) => network.IsPlayerInFriendList(code) ? "chat_friend"
        : network.IsPlayerInPending(code) ? "friend_pending"
        : network.IsPlayerInIncomingRequest(code) ? "friend_requested"
        : null;

    public void RequestAddFriend(int code)
    {
        // The state is checked again at the tap, as the cache may have changed since the row was
        // drawn. The strings from StateOf are translation keys for the button; here each is turned
        // into the key of a longer warning. HasAsked compares with one of them too, so a key must
        // be changed in all these places together.
        string? reason = StateOf(code) switch
        {
            "chat_friend" => "friend_already",
            "friend_pending" => "friend_requested_long",
            "friend_requested" => "friend_already_incomming",
            _ => null,
        };
        if (reason is not null)
        {
            ToastManager.Warn(LocalizationManager.GetTranslation(reason));
            return;
        }
        _requests.Ask<SCSendFriendRequest>(new CSSendFriendRequest(code), static reply => reply.Status, reply =>
        {
            // With the new pending list in the cache, the refresh below finds friend_pending for
            // this player and turns the button off.
            network.CachedFriendData?.PendingFriend = reply.PendingFriend;
            View.ResultScroll.RefreshActiveCellView();
        });
    }

    /// <summary>
    /// StateOf looks at friends and pending requests first, so this is false for somebody who is in
    /// one of those lists as well.
    /// </summary>
    public bool HasAsked(int code) => StateOf(code) == "friend_requested";

    /// <summary>
    /// Solve writes the new lists into the cache before it calls back, so the refreshed row shows a
    /// friend. With 30 friends it only warns, and the row keeps its accept button.
    /// </summary>
    public void Accept(int code) => _requests.Solve(network, code, isAccepted: true, View.ResultScroll.RefreshActiveCellView);

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.CloseButtons.OnClick.Add(CloseView);
        View.FindFriendButton.OnClick.Add(Find);
        View.FindFriendInputField.OnEnter.Add(Find);
        View.DropdownTMP.OnChange.Add(ChangeType);
    }

    /// <summary>
    /// Also called by hand in FirstLook, so that digits and hint fit the option set there. The text
    /// is emptied because a name typed before makes no sense as a number.
    /// </summary>
    void ChangeType()
    {
        bool isCode = View.DropdownTMP.Value == ByCode;
        View.FindFriendInputField.Digits = isCode;
        View.FindFriendInputField.Hint = isCode ? "@friend_id_hint" : "@friend_name_hint";
        View.FindFriendInputField.Text = "";
    }

    void Suggest()
    {
        // When Ask returns false the rows stay as they are. Otherwise they are emptied below,
        // after Ask and not before, since ShowPeople reads IsBusy to keep the empty sign hidden
        // during the wait.
        if (!_requests.Ask<SCGetRandomRecommendFriend>(new CSGetRandomRecommendFriend(), reply => ShowPeople(reply.RandomFriends, isFound: false),
            () => ShowPeople([], isFound: false))) return;
        ShowPeople(null, isFound: false);
    }

    void Find()
    {
        int type = View.DropdownTMP.Value;
        var request = new CSFindPlayerByKeyword(type, View.FindFriendInputField.Text.Trim());
        // Only the search by name gets the longer time; a search by number keeps the usual one.
        if (type == ByName) request.SetCustomTimeOut(LongSearch);
        if (_requests.Ask<SCFindPlayerByKeyword>(request, reply => ShowPeople(reply.players, isFound: true), () => ShowPeople([], isFound: true)))
            ShowPeople(null, isFound: true);
    }

    /// <param name="people">None while they are looked for, or when the server names none.</param>
    void ShowPeople(List<SCFriendItem>? people, bool isFound)
    {
        View.SuggestionsTitle.Object.SetActive(!isFound);
        View.ResultScroll.LoadData([.. (people ?? []).Where(static person => person is not null).Select(person =>
            new AddFriendCellData { presenter = this, person = person })]);
        // The pattern holds for null as well as for an empty list, so only IsBusy tells a search
        // that is still running from one that found nobody.
        View.EmptyObject.Object.SetActive(!_requests.IsBusy && people is not { Count: > 0 });
    }
}

public sealed class PopUpAddFriendView : BaseView
{
    [Setting] public Button CloseButtons { get; private set; }

    [Setting("Shown until the server has answered.")] public UIRect LoadingObject { get; private set; }

    [Setting("By number, by name.")] public DropDown DropdownTMP { get; private set; }

    [Setting] public InputField FindFriendInputField { get; private set; }

    [Setting] public Button FindFriendButton { get; private set; }

    [Setting("Over those who were not looked for.")] public UIRect SuggestionsTitle { get; private set; }

    [Setting] public AdvanceListScrollView ResultScroll { get; private set; }

    [Setting("Shown when there is nobody.")] public UIRect EmptyObject { get; private set; }
}

public sealed class AddFriendCellData : Data
{
    public PopUpAddFriendPresenter presenter = null!;
    public SCFriendItem person = null!;
}

public sealed class AddFriendRow : GenericEnhanceCellView<AddFriendCellData>;

public sealed class AddFriendCellView : AEnhanceItemView<AddFriendCellData>
{
    [Setting] PersonView _person;
    [Setting] Button _avatarBtn;
    [Setting] Button _friendActionBtn;
    [Setting("Before its text until the player has asked.", Names = "Icon")] string _addSign = "plus";
    [Setting("In its place for who has asked the player.")] Button _acceptBtn;
    [Setting("Tells that he has asked.")] UIRect _asksSign;

    public override void UpdateUI()
    {
        var person = _data.person;
        _person.Show(person.CodePlayer, person.Name, person.AvatarID, person.CountryCode);
        // Three looks follow from the state. Null gives the add text with its sign and a button
        // that works; a friend or a pending request gives the state's text on a button that is
        // off; somebody who has asked gets the accept button and the sign instead.
        string? state = _data.presenter.StateOf(person.CodePlayer);
        _friendActionBtn.Text = LocalizationManager.GetTranslation(state ?? "friend_add");
        _friendActionBtn.Icon = state is null ? _addSign : null;
        _friendActionBtn.IsOff = state is not null;
        bool hasAsked = _data.presenter.HasAsked(person.CodePlayer);
        _friendActionBtn.Object.SetActive(!hasAsked);
        _acceptBtn.Object.SetActive(hasAsked);
        _asksSign.Object.SetActive(hasAsked);
    }

    protected override void OnCreated()
    {
        _avatarBtn.OnClick.Add(() => _data.presenter.InspectPlayerInfo(_data.person.CodePlayer));
        _friendActionBtn.OnClick.Add(() => _data.presenter.RequestAddFriend(_data.person.CodePlayer));
        _acceptBtn.OnClick.Add(() => _data.presenter.Accept(_data.person.CodePlayer));
    }
}
