/*
 * Fits the shared mission presenter to whichever AMissionHUD the view holds: the result and the
 * choice of the delay come from there. The view passes a change of side on to it.
 */
namespace Drellix.Game.UI.Battle;

/// <summary>What stands over the defence of the factory, and over the chase of the caravan.</summary>
[ScreenInfo("ScreenHUD")]
public sealed class DefenseMissionHUDPresenter(
    SignalBus signalBus, IScreenManager screenManager, IClientLog clientLog, PlayerCombat playerCombat, GameSettings gameSettings,
    GameClientTracker tracker, MissionBlueprint missions)
    : AMissionHUDPresenter<DefenseMissionHUDView>(signalBus, screenManager, clientLog, playerCombat, gameSettings, tracker, missions)
{
    protected override MissionResultModel Result => new() { milestone = View.MissionHUD.Milestone, percentMission = View.MissionHUD.PercentMission };

    /// <summary>
    /// The HUD decides here, not isWon: with nothing left to do it is EndingTime, where a negative
    /// setting counts as 0, otherwise ResultDelay.
    /// </summary>
    protected override float EndDelay(bool isWon) => View.MissionHUD.IsClearAllObjective ? MathF.Max(0, View.EndingTime) : ResultDelay;
}

public sealed class DefenseMissionHUDView : AMissionHUDView
{
    [Setting] public AMissionHUD MissionHUD { get; private set; }

    public override void ChangeSide(bool isLeft)
    {
        base.ChangeSide(isLeft);
        MissionHUD.ChangeSide(isLeft);
    }
}
