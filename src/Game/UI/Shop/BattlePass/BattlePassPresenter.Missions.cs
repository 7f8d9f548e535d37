/*
 * Loads, redraws and claims the missions of the current pass. The record is scanned for completed
 * missions before anything reads it, so that rows, red dot and button agree. Claiming changes the
 * record and fires ClaimBattlePassMission, but redraws nothing here itself.
 */
namespace Drellix.Game.UI.Shop;

// The tab of the missions.

public sealed partial class BattlePassPresenter
{
    void LoadMissionList()
    {
        player.ScanCompleteMission(Pass);
        View.ListMissionScrollView.LoadData([.. player.GetAllBPMissionViewingData(Pass)]);
        ShowMissionsLeft();
    }

    /// <summary>The rows keep their order until the list is loaded again.</summary>
    void UpdateMissionList()
    {
        player.ScanCompleteMission(Pass);
        View.ListMissionScrollView.RefreshActiveCellView();
        ShowMissionsLeft();
        UpdateRewardNotify();
        ShowPurchase();
    }

    void ShowMissionsLeft()
    {
        // One answer rules both the red dot and the button, so they cannot differ.
        bool isAny = player.IsAnyMissionBPCompleted(Pass);
        View.MissionCompleteNotify.Object.SetActive(isAny);
        if (isAny) View.ClaimallBtn.SetBtnActive();
        else View.ClaimallBtn.SetBtnDeActive();
    }

    void ClaimAllCompleteMission()
    {
        if (season.WhyClosed(Pass) is { } reason)
        {
            ToastManager.Warn(reason);
            return;
        }
        player.ScanCompleteMission(Pass);
        // After the scan there may still be nothing to claim, and then no signal is sent.
        if (!player.IsAnyMissionBPCompleted(Pass)) return;
        player.ReceiveAllExpBPMission(Pass);
        SignalBus.Fire<ClaimBattlePassMission>();
    }
}
