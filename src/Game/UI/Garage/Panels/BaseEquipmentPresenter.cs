using Drellix.Game.UI.Garage.Preview;
using Drellix.Game.UI.Garage.Upgrades;
using Drellix.Game.UI.Home;

namespace Drellix.Game.UI.Garage.Panels;

/// <summary>Fits the vehicle of a slot with one kind of equipment, and improves it.</summary>
public abstract class BaseEquipmentPresenter(SignalBus signalBus, UserRecordManager player, NotEnoughPopupManager notEnough, EquipmentKind kind)
    : BaseScreenPresenter<EquipmentPanelView, SlotModel>(signalBus)
{
    const float ToastRise = 0.4f, ToastStay = 1.2f;

    int _slot;

    public Button GetBackBtn => View.BackBtn;

    protected UserRecordManager Player => player;

    protected int CurrentID => View.ItemInfo.CurrentID;

    public override void CloseView()
    {
        base.CloseView();
        SignalBus.Fire<BackToGarage>();
    }

    protected static void Tell(string message) => ToastManager.Instance.ShowToast(message, ToastManager.Instance.MessageColor, ToastRise, ToastStay);

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.BackBtn.OnClick.Add(CloseView);
        View.ShopBtn.OnClick.Add(() => GoToShop(View.ShopTab));
        View.UpgradeBtn?.SetListener(OnClick_UpgradeBtn);
    }

    protected override void BindData(SlotModel model)
    {
        Dispose();
        _slot = model.slot;
        Listen<ChangeTabSignal>(OnChangeTab);
        Listen<ChangeEquipmentSignal>(OnChangeEquipment);
        Listen<RemoveEquipmentSignal>(OnRemoveEquipment);
        Listen<ChooseEquipmentSignal>(OnChooseEquipment);
        Listen<BackToEquipmentPanel>(Refresh);
        View.ImgCar?.Picture = GarageViewer.Instance.GetVisual();
        LoadData();
    }

    /// <summary>What the buttons offer for the item on the card.</summary>
    protected virtual void ShowInfoUpdate(int mapID) => ShowPrice(View.UpgradeBtn, kind.UpgradeCost(mapID));

    protected void ShowPrice(BaseUpgradeButton? button, ResourceRecord? cost)
    {
        if (button is null) return;
        button.SetGrayColor(CurrentID >= 0);
        if (cost is { } price)
        {
            button.SetResourceIcon(price.Type, price.ItemID);
            button.SetText(price.Amount, player.GetResourceWithType(price.Type, price.ItemID));
        }
        else if (CurrentID >= 0) button.SetMax();
        else button.SetText(LocalizationManager.GetTranslation("upgrade"), false);
    }

    /// <summary>Improves the item on the card and takes the price, or says what is missing.</summary>
    /// <param name="celebrate">Lets the card show what has changed.</param>
    protected void Buy(ResourceRecord? cost, string where, Func<int, bool> improve, Action celebrate)
    {
        int mapID = CurrentID;
        if (mapID < 0) return;
        if (cost is not { } price) Tell(LocalizationManager.GetTranslation("max_upgrade"));
        else if (!player.IsEnoughResource(price)) notEnough.ShowPopup(price, () => GoToShop(1));
        else if (improve(mapID))
        {
            player.MinusResources(price, where, where);
            AudioManager.Play2DSfx("ui_equip_upgrade");
            View.ItemScrollView.RefreshItems();
            celebrate();
            ShowInfoUpdate(mapID);
        }
    }

    protected void LoadList()
    {
        var data = kind.List(_slot);
        View.ItemScrollView.LoadData(data);
        View.ChangeShopTabObj.Object.SetActive(data.Count == 0);
    }

    void OnClick_UpgradeBtn() =>
        Buy(kind.UpgradeCost(CurrentID), $"upgrade_{kind.Type}".ToLowerInvariant(), kind.Upgrade, SignalBus.Fire<UpgradeEquipmentSignal>);

    void LoadData()
    {
        LoadList();
        View.ItemInfo.ShowInfoWithSlot(_slot);
        ShowInfoUpdate(CurrentID);
    }

    void ShowInfo(int mapID)
    {
        View.ItemInfo.ShowInfoWithMapID(mapID);
        ShowInfoUpdate(mapID);
    }

    void GoToShop(int tab)
    {
        CloseView();
        SignalBus.Fire(new ChangeTabSignal { targetTab = NavigateBtnEnum.Shop, tab = tab });
    }

    void OnChangeEquipment(ChangeEquipmentSignal signal)
    {
        if (kind.Fit(signal.mapID, _slot) is { } refusal) Tell(refusal);
        else LoadData();
    }

    void OnRemoveEquipment(RemoveEquipmentSignal signal)
    {
        kind.Remove(CurrentID, _slot);
        LoadData();
    }

    void OnChooseEquipment(ChooseEquipmentSignal signal) => ShowInfo(signal.mapID);

    void Refresh(BackToEquipmentPanel signal)
    {
        if (signal.reloadData) LoadData();
        if (signal.mapID >= 0) ShowInfo(signal.mapID);
    }

    void OnChangeTab(ChangeTabSignal signal)
    {
        if (signal.targetTab is not (NavigateBtnEnum.Garage or NavigateBtnEnum.None)) CloseView();
    }
}
