/*
 * Wires up the mission cards and keeps them up to date. A click on a card passes the check for the
 * open feature, then the ticket refresh of a new day, and only then opens the mission window.
 * Buying tickets takes the same way without the check. Refresh redraws each card from the player's
 * record, at the start and whenever a screen hides, the tab changes or a new day begins.
 */
using Drellix.Game.UI.Shared;
using Drellix.Game.UI.Social;

namespace Drellix.Game.UI.Battle;

/// <summary>All missions, each on a card that leads in.</summary>
public sealed class MissionCards : Component
{
    [Setting("By id.")] MissionCard[] _cards = [];
    [Setting] Button _leaderboardBtn;
    [Inject] readonly SignalBus _signalBus;
    [Inject] readonly IScreenManager _screenManager;
    [Inject] readonly UserRecordManager _userRecordManager;
    [Inject] readonly MissionTickets _missionTickets;

    public void Open(int missionID)
    {
        // Comes first, so that a closed feature only brings the notice and the mission is not
        // marked as inspected.
        if (!MayEnter()) return;
        _userRecordManager.SetInspectedNewPhaseMission(missionID);
        var model = new MissionLevelInfoModel { missionType = missionID };
        // The window may open after a wait for the server, and stays shut if the player has moved
        // to another screen by then.
        _missionTickets.OnDay(() => _screenManager.OpenScreen<UIMissionInfoPresenter, MissionLevelInfoModel>(model));
    }

    protected override void OnStarted()
    {
        foreach (var card in _cards)
        {
            // The loop variable is new in each round, so each handler keeps its own card.
            card.Button.OnClick.Add(() => Open(card.MissionID));
            card.BuyButton.OnClick.Add(() => BuyTickets(card));
        }
        _leaderboardBtn.OnClick.Add(OpenRanking);
        // A screen that closes may have spent or added tickets, so the cards are read anew.
        _signalBus.Subscribe<ScreenHideSignal>(Refresh);
        _signalBus.Subscribe<ChangeTabSignal>(Refresh);
        _signalBus.Subscribe<DayChangedSignal>(RefreshLater);
        Refresh();
    }

    void OpenRanking()
    {
        if (MayEnter()) _screenManager.OpenScreen<RankingPresenter, LeaderboardModel>(new LeaderboardModel { Type = LeaderBoardType.Mission });
    }

    /// <summary>Says from when on the missions are open, until they are.</summary>
    bool MayEnter()
    {
        // Once the missions are open this returns without a notice; otherwise the notice is shown
        // here and callers only have to stop.
        if (_userRecordManager.IsOpen(Feature.Missions)) return true;
        var notice = new ConfirmWindowBaseModel { title = ScriptLocalization.locked_mission, hideButtons = true };
        _screenManager.OpenScreen<ToastCWPresenter, ConfirmWindowBaseModel>(notice);
        return false;
    }

    void Refresh()
    {
        bool isOpen = _userRecordManager.IsOpen(Feature.Missions);
        foreach (var card in _cards) card.Refresh(isOpen);
    }

    /// <summary>The record hears of the new day, too. Behind another tab the cards wait until they are looked at.</summary>
    void RefreshLater()
    {
        if (IsOn) Later(Wait.NextFrame, Refresh);
    }

    void BuyTickets(MissionCard card)
    {
        var model = new BuyTicketModel { missionID = card.MissionID, title = ScriptLocalization.recharge_ticket };
        // Needs no check of its own from this button, as the card shows it only while the missions
        // are open.
        _missionTickets.OnDay(() => _screenManager.OpenScreen<BuyMissionTicketsPresenter, BuyTicketModel>(model));
    }
}
