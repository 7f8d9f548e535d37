using Drellix.Game.UI.Home.Windows;

namespace Drellix.Game.UI.Garage.Enhance;

/// <summary>Numbers of the tabs that an item may have.</summary>
public enum EnhanceEquipmentTab { LockOption = 0, LimitBreak = 1, StrengThening = 2 }

/// <summary>The screen on which a drone is enhanced. Its tabs pay through it and tell it what they did.</summary>
[ScreenInfo("EnhanceEquipmentPanel")]
public sealed class EnhanceEquipmentPanelPresenter(SignalBus signalBus, IScreenManager screenManager, EnhancePayment payment)
    : BaseScreenPresenter<EnhanceEquipmentPanelView, EnhanceModel>(signalBus)
{
    int _currentMapID;
    ItemType _currentType;
    bool _isUpgrade, _reloadData;

    /// <summary>Set by a tab after it changed the item.</summary>
    public bool IsUpgrade { set => _isUpgrade = value; }

    /// <summary>Set by a tab whose change concerns the list of items.</summary>
    public bool ReloadData { set => _reloadData = value; }

    /// <summary>Names the item in payments.</summary>
    public string Detail => (_currentType == ItemType.Weapon ? "weapon_" : "drone_") + _currentMapID;

    public override void CloseView()
    {
        if (_isUpgrade)
        {
            SignalBus.Fire(new BackToEquipmentPanel { mapID = _currentMapID, reloadData = _reloadData });
            (_isUpgrade, _reloadData) = (false, false);
        }
        base.CloseView();
    }

    public void Refresh() => View.EquipmentChangeOption.Refresh();

    /// <summary>All tabs but the one that has just changed something.</summary>
    public void RefreshWithoutTab(EnhanceEquipmentTab tab)
    {
        if (tab != EnhanceEquipmentTab.LockOption) View.EquipmentChangeOption.Refresh();
    }

    /// <summary>Pays and then acts, or does neither.</summary>
    /// <param name="where">The reason of the payment.</param>
    public void CheckResourceToActive(ResourceRecord[] item, Action? action, Action? notEnoughAction, string where)
    {
        if (payment.Pay(item, where, Detail, notEnoughAction)) action?.Invoke();
    }

    public void ShowNotEnoughResource(ResourceRecord resource) => payment.ShowNotEnough(resource);

    public void ShowInfoResource(ResourceRecord item) =>
        screenManager.OpenScreen<ResourceInfoPresenter, InfoResourceModel>(new InfoResourceModel { type = item.Type, ID = item.ItemID });

    protected override void BindData(EnhanceModel screenModel)
    {
        (_currentMapID, _currentType) = (screenModel.mapId, screenModel.itemType);
        screenModel.resetTab = false;
        View.EquipmentChangeOption.BindData(screenModel, this);
        Refresh();
    }

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.Listen<ChangeTabSignal>(CloseView);
        View.BackBtn.OnClick.Add(CloseView);
        View.EquipmentChangeOption.AddListeners();
    }

    protected override void OnViewDestroyed()
    {
        View.EquipmentChangeOption.RemoveListeners();
        base.OnViewDestroyed();
    }
}
