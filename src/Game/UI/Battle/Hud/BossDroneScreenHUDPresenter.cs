namespace Drellix.Game.UI.Battle;

/// <summary>For the level whose boss leaves a drone: after a victory not the HUD leads to the result, but the drone.</summary>
[ScreenInfo("ScreenHUD")]
public sealed class BossDroneScreenHUDPresenter(
    SignalBus signalBus, IScreenManager screenManager, IClientLog clientLog, GameClientTracker tracker,
    GameSettings gameSettings, PlayerCombat playerCombat, QuestTracker questTracker, CampaignPayout payout, FirstDrone drone)
    : ScreenHUDPresenter(signalBus, screenManager, clientLog, tracker, gameSettings, playerCombat, questTracker, payout)
{
    protected override void LeadOut(bool isWon)
    {
        if (!isWon) base.LeadOut(isWon);
    }

    /// <summary>Whoever has beaten the boss also has what it leaves.</summary>
    protected override void Settle()
    {
        if (LevelManager.Instance.State == LevelState.Victory) drone.Take();
        base.Settle();
    }
}
