/*
 * Shows the card of a player: name, face, level, power, vehicles and flag. BindData fills it from
 * the model, which FollowRecord first refreshes from the player's record if the card is his own.
 * IsOwn decides which parts can be edited and which buttons lead on, while IsSomebodyElse brings
 * in the friend section. OnViewReady wires the buttons once for all cards, so the handlers check
 * again whose card it is.
 */
using Drellix.Game.Sdk.SignIn;
using Drellix.Game.UI.Shared;
using Drellix.Game.UI.Shop;

namespace Drellix.Game.UI.Social;

/// <summary>The card of a player. On his own the player changes name and face.</summary>
[PopupInfo("PlayerInfoEditor", isCloseWhenTapOutside: true)]
public sealed partial class PlayerInfoEditorPresenter(
    SignalBus signalBus, IScreenManager screens, UserRecordManager player, NetworkMessageManager network, AccountLevelIconSO accountLevelIcons,
    AvatarPlayerSO avatars, VIPBlueprint vipLevels, AvatarPictures pictures, ISocialSignIn signIn, ServerSettings server,
    AccountLevelBlueprint levels)
    : BasePopupPresenter<PlayerInfoEditorView, PlayerInfoModel>(signalBus)
{
    /// <summary>Canvas units from the name to the flag behind it.</summary>
    const float FlagGap = 16;

    readonly ServerRequests _requests = new(network);

    /// <summary>A ranking shows the player himself as it shows everybody.</summary>
    bool IsSomebodyElse => Model!.Code != player.GetUserCode();

    /// <summary>
    /// Both must hold: a card with the player's own code is still read-only when its model does not
    /// allow overriding.
    /// </summary>
    bool IsOwn => !IsSomebodyElse && Model!.AllowOverrideData;

    public override void FirstLook() => Expand(isSquad: true);

    public override void Dispose()
    {
        base.Dispose();
        _requests.End();
    }

    protected override void BindData(PlayerInfoModel model)
    {
        _requests.Begin(View.LoadingObject);
        // Has to come first, since everything below reads the model that it updates.
        if (IsOwn) FollowRecord(model);
        View.NameTMP.Text = PersonView.NameOf(model.Name, model.Code);
        // Only the server gives numbers to players.
        View.IdTMP.Text = model.Code > 1 ? $"ID: {model.Code}" : "";
        View.CopyBtn.Object.SetActive(model.Code > 1);
        pictures.Show(View.AvatarImg, avatars.GetItemWithID(model.AvatarID), model.AvatarURL).Forget(this);
        View.AchievementPointTMP.Text = $"{model.AchievementPoints}";
        View.PowerTMP.Text = $"{model.Power}";
        ShowLevel(model);
        ShowOwnParts();
        ShowVehicles(model);
        // Comes after the name is set, because the flag is placed by the width of that text.
        ShowFlag(model.CountryCode);
        int vip = vipLevels.GetVipLevel(model.VipPoint);
        // Only the server gives points for it.
        View.OpenVipInfoBtn.Object.SetActive(server.HasServer);
        View.Ride.Object.SetActive(!server.HasServer);
        View.MedalVip.SetVipLevel(vip);
        View.VipLevelTMP.Text = $"VIP {vip}";
        View.AchievementMission.BindData(model.Code);
        // Comes after ShowOwnParts, which hides both friend buttons; with cached data LoadFriends
        // shows one of them at once.
        if (IsSomebodyElse) LoadFriends();
    }

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.BackBtn.OnClick.Add(CloseView);
        View.CopyBtn.OnClick.Add(Copy);
        // Toggles by what is visible: if the squad part is hidden it comes back, otherwise the
        // full list takes its place.
        View.ExpandBtn.OnClick.Add(() => Expand(!View.Mid.Object.IsActive));
        View.AvatarBtn.OnClick.Add(() => OpenOwn<ChooseAvatarPresenter>());
        View.ChangeNameBtn.OnClick.Add(() => OpenOwn<PlayerNameEditorPresenter>());
        View.OpenVipInfoBtn.OnClick.Add(() => OpenOwn<PopupVipPresenter>());
        View.AccLevelBtn.OnClick.Add(OpenLevels);
        View.AchBtn.OnClick.Add(() => OpenRanking(LeaderBoardType.Achievement));
        View.PowBtn.OnClick.Add(() => OpenRanking(LeaderBoardType.Power));
        View.BindingButton.OnClick.Add(() => OpenOwn<BindingThirdPartyPresenter>());
        View.AddFriendBtn.OnClick.Add(AddFriend);
        View.RemoveFriendBtn.OnClick.Add(AskToRemove);
    }

    /// <summary>Screens that opened from the card may have changed it.</summary>
    void FollowRecord(PlayerInfoModel model)
    {
        model.Name = player.GetUserDisplayName();
        model.AvatarID = player.GetPlayerAvatarID();
        model.AvatarURL = player.GetAvatarURL();
        model.CountryCode = network.CountryCode;
        // The server is asked only when the country is still unknown and there is a connection.
        if (model.CountryCode.Length > 0 || !network.Connected) return;
        network.RefreshCountryCode(isKnown =>
        {
            // By the time of the answer the view may be gone or show another model, whose flag
            // must not be overwritten.
            if (isKnown && View.IsAlive() && Model == model) ShowFlag(network.CountryCode);
        });
    }

    void ShowLevel(PlayerInfoModel model)
    {
        // Account level 5 is shown as 4, and its goal is the stars of level 6. With 90 stars and
        // 120 needed the text is "90/120".
        int shown = model.AccountLevel - 1, next = model.AccountLevel + 1;
        View.LevelTMP.Text = $"{shown}";
        View.LevelTitleTMP.Text = World.Current.Texts.Format("rank_x", shown);
        // Past the last level there is no entry to read a goal from, so only the stars are shown.
        // With a count of 11 that happens at level 10, where next is 11.
        View.StarTMP.Text = next < levels.GetMaxCountLevel() ? $"{model.LevelStars}/{levels[next].StarReq}" : $"{model.LevelStars}";
        View.AchievementImg.Icon = accountLevelIcons.BadgeOf(model.AccountLevel);
    }

    void ShowOwnParts()
    {
        View.ChangeNameBtn.Object.SetActive(IsOwn);
        View.AvatarPen.Object.SetActive(IsOwn);
        View.NotifyLevelBonus.Object.SetActive(IsOwn && player.CheckNotifyAccLevelReward());
        // Offered when a link exists that could be undone, or when at least one platform can sign
        // in.
        View.BindingButton.Object.SetActive(IsOwn && (player.IsBindingAny() || Enum.GetValues<AuthThirdPartyType>().Any(signIn.CanSignIn)));
        View.BindingButton.Chosen = player.IsBindingAny();
        View.FriendSection.Object.SetActive(IsSomebodyElse);
        // Both stay hidden until the friend data tells which one fits.
        View.AddFriendBtn.Object.Hide();
        View.RemoveFriendBtn.Object.Hide();
    }

    /// <summary>The squad in the order of its slots, then all others.</summary>
    void ShowVehicles(PlayerInfoModel model)
    {
        // An index of 0 or more is a place in the squad; a negative one marks a vehicle outside
        // it.
        SlotInfoModel[] squad = [.. model.Slots.Where(slot => slot.Index >= 0).OrderBy(slot => slot.Index)];
        // Cards beyond the squad are shown with vehicle -1, so that nothing remains from an
        // earlier player. Squad entries beyond the number of cards are left out.
        for (int i = 0; i < View.VehicleCardItems.Length; i++)
        {
            if (i < squad.Length) View.VehicleCardItems[i].Show(squad[i].Index, squad[i].VehicleID, squad[i].VehicleLevel);
            else View.VehicleCardItems[i].Show(i, vehicle: -1, level: 0);
        }
        Data[] others = [.. model.Slots.Where(slot => slot.Index < 0).Select(slot => new PlayerVehicleData { slot = slot })];
        View.CarScroll.LoadData([.. others]);
        // The hint appears only on the player's own card, when every vehicle is in the squad or
        // there are none.
        View.HintTMP.Object.SetActive(!IsSomebodyElse && others.Length == 0);
    }

    void ShowFlag(string? country)
    {
        // An empty country is not looked up and counts as having no flag.
        var flag = string.IsNullOrEmpty(country) ? null : CountryFlagLoader.GetFlagFromResource(country);
        View.CountryFlagImg.Object.SetActive(flag is not null);
        if (flag is null) return;
        View.CountryFlagImg.Icon = flag.Name;
        var place = View.CountryFlagImg.Rect;
        // Only X moves, to the end of the name plus the gap; the height set in the layout stays.
        place.AnchoredPosition = place.AnchoredPosition with { X = PersonView.EndOf(View.NameTMP) + FlagGap };
    }

    void Expand(bool isSquad)
    {
        View.Mid.Object.SetActive(isSquad);
        View.Owned.Object.SetActive(!isSquad);
        // A scale of -1 turns the icon upside down while the full list is open.
        View.ExpandIcon.Rect.LocalScale = new Vector3(1, isSquad ? 1 : -1, 1);
        View.ExpandBtnTMP.Text = isSquad ? ScriptLocalization.all_vehicles : ScriptLocalization.squad_and_cups;
    }

    void Copy()
    {
        View.World.CopyText($"{Model!.Code}");
        ToastManager.Say(ScriptLocalization.copied);
    }

    void OpenOwn<TPresenter>() where TPresenter : class, IScreenPresenter
    {
        // The buttons are wired on every card, so on another player's this check makes them do
        // nothing.
        if (IsOwn) screens.OpenScreen<TPresenter>();
    }

    void OpenRanking(LeaderBoardType board)
    {
        if (IsOwn) screens.OpenScreen<RankingPresenter, LeaderboardModel>(new LeaderboardModel { Type = board });
    }

    void OpenLevels()
    {
        // A promotion not yet celebrated comes first; its popup opens the bonus list itself when
        // confirmed.
        if (player.CheckToRefreshPromotedLevel()) OpenOwn<AccountLvUpPresenter>();
        else OpenOwn<AccountLvBonusPresenter>();
    }
}
