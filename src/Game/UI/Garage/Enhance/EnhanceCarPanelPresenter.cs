/*
 * Runs the screen on which a vehicle is enhanced, with the tuning map as the tab that it opens
 * first. Tabs report evolutions and broken limits through the two ShowTuningMap methods, which
 * start a routine that shows the bare map, waits, and then opens a notice. Closing the notice
 * refreshes the tab and brings its controls back. The base class keeps the tabs and calls
 * TellUpgrade on closing if one of them has set IsUpgrade.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Garage;

public enum EnhanceCarTab { Evolve = 0, LimitBreak = 1, Tuning = 2 }

[ScreenInfo("EnhanceCarPanel")]
public sealed class EnhanceCarPanelPresenter(SignalBus signalBus, IScreenManager screenManager, Till till)
    : EnhancePanelPresenter<EnhanceCarPanelView, EnhanceCarTab>(signalBus, screenManager, till, EnhanceCarTab.Tuning), IRehearsing
{
    /// <summary>Seconds.</summary>
    const float LookTime = 2;

    public override string Detail => $"vehicle_{Model!.mapId}";

    public override void OpenView()
    {
        base.OpenView();
        View.ResetScale();
    }

    public IEnumerable<Action> Rest => View.VehicleTuning.Rehearsal;

    /// <summary>
    /// With no current vehicle the ID may be negative; it is raised to 0 so that the rehearsal has
    /// an item to bind.
    /// </summary>
    public void Rehearse() => View.VehicleTuning.BindData(new EnhanceModel { mapId = Math.Max(0, GaragePanel.CurrentVehicleID) }, this);

    public void ShowToastNotEnough() => ToastManager.Warn(ScriptLocalization.not_enough_resource);

    /// <summary>An evolution has opened new nodes.</summary>
    public void ShowTuningMapWhenEvo() => LookAtMap(ScriptLocalization.show_tuning_map_evo);

    /// <summary>A broken limit has opened new nodes.</summary>
    public void ShowTuningMapWhenLimitBreak() => LookAtMap(ScriptLocalization.show_tuning_map);

    protected override void BindData(EnhanceModel screenModel)
    {
        // The player may have left while the map stood alone.
        View.VehicleTuning.ShowUI();
        View.VehicleTuning.BindData(screenModel, this);
        // Comes last because it refreshes the chosen tab, which must know its new item by then.
        base.BindData(screenModel);
    }

    protected override void TellUpgrade() => SignalBus.Fire<EnhanceSuccessfulSignal>();

    /// <summary>Unless the player has left before the result was shown.</summary>
    void LookAtMap(string message)
    {
        if (ScreenStatus == ScreenStatus.Opened) View.StartRoutine(ShowTuningMap(message));
    }

    IEnumerator<Wait> ShowTuningMap(string message)
    {
        // The tab is chosen before its controls are hidden, so that its refresh cannot come after
        // the hiding.
        ChooseTab(EnhanceCarTab.Tuning);
        View.VehicleTuning.HideUI();
        yield return Wait.Seconds(LookTime);
        ScreenManager.OpenScreen<ToastConfirmPresenter, NoticeModel>(new NoticeModel
        {
            title = ScriptLocalization.notice,
            content = message,
            callback = _ =>
            {
                Refresh();
                View.VehicleTuning.ShowUI();
            },
        });
    }
}
