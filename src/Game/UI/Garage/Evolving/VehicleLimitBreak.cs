using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Garage;

/// <summary>Limits of vehicles cannot be broken yet: the tab says so. No screen of the game shows it.</summary>
public sealed class VehicleLimitBreak : Component, IEnhancePanel
{
    [Setting] TextWidget _nameTMP;
    [Setting] Image _iconImg;
    [Setting] Button _confirmBtn;

    [Inject] readonly VehicleSO _vehicleSo;

    public void BindData(EnhanceModel enhanceModel, EnhanceCarPanelPresenter presenter)
    {
        _nameTMP.Text = _vehicleSo.GetNameWithID(enhanceModel.mapId) ?? "";
        _iconImg.Icon = _vehicleSo.GetItemWithID(enhanceModel.mapId);
    }

    public void AddListeners() => _confirmBtn.OnClick.Add(OnClickConfirmLimitBreak);

    public void RemoveListeners() => _confirmBtn.OnClick.RemoveAll();

    public void Refresh()
    {
    }

    static void OnClickConfirmLimitBreak() => ToastManager.Say(ScriptLocalization._feature_coming_soon);
}
