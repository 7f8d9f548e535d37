/*
 * Fills the mission window for one mission and stage, and starts the battle once the trip is paid.
 * BindData picks the stage and passes it to Show, which redraws whatever depends on the stage and
 * is also used when another open stage is clicked. A click on the fight button goes from Fight
 * through the ticket refresh to Pay, and from there to Begin when a ticket, an ad or cash covers
 * the trip. The fields for mission and stage are shared by all these steps, so they must be set
 * before the records are read.
 */
using Drellix.Game.Battle.Missions;
using Drellix.Game.UI.Shared;
using Drellix.Game.UI.Shop;

namespace Drellix.Game.UI.Battle;

/// <summary>A mission with its stages: what to do, what one gets, who goes, and the button that starts it.</summary>
[PopupInfo("MissionInfo", isCloseWhenTapOutside: true)]
public sealed class UIMissionInfoPresenter(
    SignalBus signalBus, IScreenManager screenManager, UserRecordManager userRecordManager, GameClientTracker tracker, SceneDirector sceneDirector,
    MissionBlueprint missions, QuestBlueprint quests, SquadStats squadStats, NotEnoughPopupManager notEnoughPopupManager, Till till,
    MissionTickets tickets, MissionSquad squad, GameDataManager values, ResourceIconSO icons)
    : BasePopupPresenter<MissionInfoView, MissionLevelInfoModel>(signalBus)
{
    const string GoalSuffix = "_goal";

    int _missionID, _indexLevel;
    /// <summary>
    /// True from Begin until the window is bound again, so that further clicks while the scene
    /// loads do not spend another ticket.
    /// </summary>
    bool _isStarting;

    MissionRecord Mission => missions[_missionID];

    MissionLevelRecord LevelRecord => Mission.GetLevelRecord(_indexLevel);

    /// <summary>Stages won; the next one is open.</summary>
    int Reached => userRecordManager.GetMaxReachedMissionLevel(_missionID, 0);

    public override void FirstLook()
    {
        foreach (var booster in View.BoosterToggles) booster.SetOff();
    }

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.BtnBack.OnClick.Add(CloseView);
        View.BtnFight.OnClick.Add(Fight);
        View.BoosterInfoBtn.OnClick.Add(() => screenManager.OpenScreen<BoosterInfoPresenter>());
    }

    protected override void BindData(MissionLevelInfoModel model)
    {
        _missionID = model.missionType;
        _isStarting = false;
        int last = Mission.LevelCollection.Count - 1;
        // Reached counts the stages won and is therefore the index of the next one. With five
        // stages all won it is 5, and the clamp below brings it back to 4, the last index.
        int level = model.level == MissionLevelInfoModel.Newest ? Reached : model.level;
        View.TMPMissionType.Text = LocalizationManager.GetTranslation(Mission.Name);
        View.ExtraRule.Text = missions.GetExtraRule(_missionID) ?? "";
        View.Goal.Text = LocalizationManager.GetTranslation(Mission.Name + GoalSuffix);
        // The row must have its items before Show, which marks one of them by index.
        View.Levels.LoadData(last + 1, Reached);
        foreach (var booster in View.BoosterToggles) booster.UpdateData();
        Listen<ChooseLevelSignal>(OnChooseLevel);
        Listen<DayChangedSignal>(ShowPrice);
        Show(Math.Clamp(level, 0, last));
        ShowPrice();
    }

    void OnChooseLevel(ChooseLevelSignal signal)
    {
        if (signal.item.IsUnlock)
        {
            Show(signal.item.Index);
            return;
        }
        // Marks the current stage again, since the click was on a locked one and the choice does
        // not change.
        View.Levels.Choose(_indexLevel);
        ToastManager.Warn(ScriptLocalization.locked_level);
    }

    void Show(int level)
    {
        // The window is filled anew when one above it closes, and the choice stands.
        _indexLevel = Model!.level = level;
        View.Levels.Choose(level);
        View.Pictures.Show(_missionID, level);
        View.RuleInfo.Text = missions.GetRule(_missionID, level) ?? "";
        ShowRewards(values.GetMissionRewards(_missionID, level));
        // Each quest id becomes a pair: the number decides the rank of the medal, the text is what
        // the player reads.
        View.ShowGoals(Array.ConvertAll(LevelRecord.Quests, goal => (quests.GetQuestValue(goal), MissionGoals.TextOf(quests[goal], quests))));
        int size = squad.GetSize(LevelRecord);
        for (int slot = 0; slot < View.VehicleCardItems.Length; slot++)
        {
            // With a squad size of 3 and five cards, slots 0 to 2 show their vehicles and slots 3
            // and 4 are locked.
            if (slot < size) View.VehicleCardItems[slot].ShowItemData(slot);
            else View.VehicleCardItems[slot].LockVehicle();
        }
        ShowPower();
    }

    void ShowRewards(ResourceRecord[] rewards)
    {
        View.MissionRewardGroup.SetCount(rewards.Length);
        for (int i = 0; i < rewards.Length; i++)
        {
            View.MissionRewardGroup[i].Init_IconReward(icons.GetResourceIcon(rewards[i]), rewards[i].Amount, isClaim: false);
            View.MissionRewardGroup[i].SetResourceRecord(rewards[i]);
        }
        View.MissionRewardGroup.Reveal();
    }

    void ShowPower()
    {
        int power = squadStats.GetTotalPowerOfSquad(), required = LevelRecord.Power;
        // Power equal to the requirement already counts as enough. This only colours the text;
        // Fight does not test it.
        View.MyPowerTMP.Text = $"<color=#{(power < required ? "FA5151" : "85BC61")}>{power}</color> / {required}";
    }

    void ShowPrice()
    {
        switch (tickets.GetPayment(_missionID))
        {
            case TicketPayment.Ticket:
                View.ShowPrice("ticket", $"{userRecordManager.GetMissionTicketsRemaining(_missionID)}/{Mission.FreePlayPerDay}", canPay: true);
                break;
            case TicketPayment.Ad:
                View.ShowPrice("ad", "", canPay: true);
                break;
            default:
                var cost = userRecordManager.GetResourceToPlayMission(_missionID);
                // For cash the button is off while the player has too little; a ticket or an ad
                // leaves it on.
                View.ShowPrice("plain/cash", UIServices.ConvertCurrency(cost.Amount, true), userRecordManager.IsEnoughResource(cost));
                break;
        }
    }

    /// <summary>A new day comes first: it would take away what was just bought.</summary>
    void Fight()
    {
        UIServices.PlaySoundClick();
        // Pay may run only after the server has answered or the wait has run out, not within this
        // click.
        if (!_isStarting) tickets.Refresh(Pay);
    }

    void Pay()
    {
        // Checked again because time may have passed since the click: a second click may have led
        // to a start already, or the window may no longer be open.
        if (_isStarting || ScreenStatus != ScreenStatus.Opened) return;
        string scene = $"{Mission.ScenePrefix}{_indexLevel}";
        // Asked anew after the refresh, which may have given out tickets. A trip that was to cost
        // cash can now go by ticket.
        switch (tickets.GetPayment(_missionID))
        {
            case TicketPayment.Ticket:
                Begin(scene);
                break;
            case TicketPayment.Ad when AdsManager.Instance.IsAdReady:
                AdsManager.Instance.ShowRewardedAd(() =>
                {
                    // The ad adds a ticket that Begin then takes away, so each way of paying ends
                    // in the same step.
                    userRecordManager.AddMissionTicketWithAds(_missionID);
                    Begin(scene);
                }, null, userRecordManager.GetMaxPassedLevel(), LevelDifficulty.Easy, "buy_tickets");
                break;
            case TicketPayment.Ad:
                ToastManager.Warn(ScriptLocalization.no_ads_available);
                break;
            default:
                var cost = userRecordManager.GetResourceToPlayMission(_missionID);
                // A purchase that fails leaves here, before a ticket is added or the battle
                // begins.
                if (!till.Buy([cost], Mission.Name, notEnough: () => notEnoughPopupManager.ShowPopup(cost, LeadToShop))) return;
                userRecordManager.AddMissionTicketWithCash(_missionID);
                Begin(scene);
                break;
        }
    }

    void LeadToShop() => screenManager.OpenScreen<ShopGemPresenter>();

    /// <summary>Ticket and boosters are written down before the battle, so whoever ends the program has used them.</summary>
    void Begin(string scene)
    {
        _isStarting = true;
        squad.Choose(_missionID, _indexLevel);
        // Boosters noted earlier are cleared before the toggles add theirs; the other way round
        // the new choice would be lost.
        tracker.ClearBooster();
        foreach (var booster in View.BoosterToggles) booster.TakeAlong(tracker);
        tracker.ClearLaterScreens();
        // The ticket is taken before the save and the save comes before the scene loads, so the
        // stored record already counts this trip.
        userRecordManager.MinusMissionTicket(_missionID);
        userRecordManager.Save();
        VibrationManager.VibrateMedium();
        sceneDirector.LoadInnerLoadingScene(scene);
    }
}
