using Drellix.Game.UI.Garage.Squad;
using Drellix.Game.UI.Home.Windows;

namespace Drellix.Game.UI.Garage.Enhance;

/// <summary>The screen on which a vehicle is enhanced. Its tabs pay through it and tell it what they did.</summary>
[ScreenInfo("EnhanceCarPanel")]
public sealed class EnhanceCarPanelPresenter(SignalBus signalBus, IScreenManager screenManager, EnhancePayment payment)
    : BaseScreenPresenter<EnhanceCarPanelView, EnhanceModel>(signalBus), IRehearsing
{
    /// <summary>Seconds.</summary>
    const float LookTime = 2;

    int _currentID;
    bool _isUpgrade;

    /// <summary>Set by a tab after it enhanced the vehicle.</summary>
    public bool IsUpgrade { set => _isUpgrade = value; }

    public override void OpenView()
    {
        base.OpenView();
        View.ResetScale();
    }

    public override void CloseView()
    {
        if (_isUpgrade)
        {
            _isUpgrade = false;
            SignalBus.Fire<EnhanceSuccessfulSignal>();
        }
        base.CloseView();
    }

    public void Rehearse()
    {
        View.VehicleTuning.BindData(new EnhanceModel { mapId = Math.Max(0, GaragePanel.CurrentVehicleID) }, this);
        View.VehicleTuning.Rehearse();
    }

    public void Refresh() => View.VehicleTuning.Refresh();

    /// <summary>Pays and then acts, or does neither.</summary>
    /// <param name="where">The reason of the payment.</param>
    public void CheckResourceToActive(ResourceRecord[] item, Action? action, Action? notEnoughAction, string where)
    {
        if (payment.Pay(item, where, $"vehicle_{_currentID}", notEnoughAction)) action?.Invoke();
    }

    public void ShowToastNotEnough() => ToastManager.Warn(ScriptLocalization.not_enough_resource);

    public void ShowInfoResource(ResourceRecord item) =>
        screenManager.OpenScreen<ResourceInfoPresenter, InfoResourceModel>(new InfoResourceModel { type = item.Type, ID = item.ItemID });

    /// <summary>An evolution has opened new nodes.</summary>
    public void ShowTuningMapWhenEvo() => View.StartRoutine(ShowTuningMap(ScriptLocalization.show_tuning_map_evo));

    /// <summary>A broken limit has opened new nodes.</summary>
    public void ShowTuningMapWhenLimitBreak() => View.StartRoutine(ShowTuningMap(ScriptLocalization.show_tuning_map));

    protected override void BindData(EnhanceModel screenModel)
    {
        _currentID = screenModel.mapId;
        screenModel.resetTab = false;
        View.VehicleTuning.BindData(screenModel, this);
        Refresh();
    }

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.Listen<ChangeTabSignal>(CloseView);
        View.BackBtn.OnClick.Add(CloseView);
        View.VehicleTuning.AddListeners();
    }

    protected override void OnViewDestroyed()
    {
        View.VehicleTuning.RemoveListeners();
        base.OnViewDestroyed();
    }

    IEnumerator<Wait> ShowTuningMap(string message)
    {
        Refresh();
        View.VehicleTuning.HideUI();
        yield return Wait.Seconds(LookTime);
        screenManager.OpenScreen<ToastConfirmPresenter, NoticeModel>(new NoticeModel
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
