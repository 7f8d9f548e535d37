/*
 * Draws a vehicle in the list, owned or on sale, and offers the action that suits it. Show and
 * ShowAction both ask the player's record whether it is owned: an owned one can be selected or
 * removed by signal, another one shows its price and leads to Unlock. Unlock pays through the
 * till, adds the vehicle to the record and then announces it. A negative price stands for a
 * required level throughout, so such a vehicle is never paid for here.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Garage;

/// <summary>A vehicle of the garage, or one that can be bought.</summary>
public sealed class CarItem : BaseItem
{
    const int MostStars = 10;
    const string Where = "unlock_vehicle";

    [Setting] Image _classIcon;
    [Setting] Image _dmgClassIcon;
    [Setting("A skill of it can be improved.")] UIRect? _vehicleNotify;
    [Setting("Tells all about the vehicle.")] Button _infoButton;
    [Setting("Says what opens a locked one.")] TextWidget _opening;

    [Inject] readonly PlayerVehicleBlueprint _vehicles;
    [Inject] readonly VehicleSO _vehicleSo;
    [Inject] readonly ClassIconSO _classIconSo;
    [Inject] readonly IScreenManager _screenManager;
    [Inject] readonly Till _till;

    protected override void OnCreated()
    {
        base.OnCreated();
        _infoButton.OnClick.Add(OnClick_InfoBtn);
        // Cash and skills both bear on the mark, so it is refreshed on these signals without
        // drawing the whole cell again.
        ListenWhileOn<CashChangedSignal>(ShowNotify);
        ListenWhileOn<ClickSkillSignal>(ShowNotify);
    }

    protected override void Show(ItemData data)
    {
        var row = _vehicles[data.id];
        var owned = _userRecordManager.GetVehicleItemByMapID(data.id);
        // A vehicle on sale is shown at its starting level, the same that Unlock gives it.
        int level = owned?.Level ?? row.StartingLevel;
        ShowItem(_vehicleSo.GetItemWithID(data.id), level, owned is { IsNew: true }, isLocked: owned is null);
        // What opens a locked one matters more than the level that it will have, of which its stars tell.
        LevelLabel.Object.SetActive(owned is not null);
        if (owned is null) _opening.Text = PriceText(row.Price);
        ShowRank(GameServices.ConvertLevelToRank(level), MostStars, frame: null);
        _classIcon.Icon = _classIconSo.GetClassIconWithType((int)row.Class);
        _dmgClassIcon.Icon = _classIconSo.GetDMGClassIconWithType(row.DamageClass);
        ShowNotify();
    }

    protected override bool ShowAction(ItemData data)
    {
        // Owned vehicles return here, so the price below is only read for those on sale.
        if (_userRecordManager.IsVehicleInInventory(data.id))
        {
            if (data.slot == CurrentSlot) SetStateButton(ScriptLocalization.remove, () => _signal.Fire<RemoveCarPopupSignal>(), "danger");
            else SetStateButton(ScriptLocalization.select, () => _signal.Fire(new ChangeCarSignal { idCar = data.id, currentSlot = data.slot }), "bone");
            return true;
        }
        var price = _vehicles[data.id].Price;
        bool isByLevel = price.Amount < 0;
        SetStateButton(PriceText(price), () => Unlock(data.id), "main");
        // A price of -12 means level 12, and the button is off however much the player owns. A
        // real price turns it off only while the player cannot pay.
        GetDropdownButton.IsOff = isByLevel || !_userRecordManager.IsEnoughResource(price);
        return true;
    }

    protected override void OnChosen(ItemData data) => _signal.Fire(new ChooseCarSignal { id = data.id });

    protected override void Inspect(ItemData data)
    {
        if (_userRecordManager.GetVehicleItemByMapID(data.id) is { IsNew: true }) _userRecordManager.SetNewVehicleInspectedByMapID(data.id);
    }

    /// <summary>A price below 0 is the level of the map that brings the vehicle.</summary>
    string PriceText(ResourceRecord price) =>
        price.Amount < 0 ? World.Texts.Format("unlock_at_x", -price.Amount).Trim('(', ')') : UIServices.ToResourceText(price);

    void ShowNotify()
    {
        // A signal may come while the cell has no data; then there is nothing to mark.
        if (Data is { } data) _vehicleNotify?.Object.SetActive(_userRecordManager.HasNotifyVehicle(data.id));
    }

    void OnClick_InfoBtn()
    {
        if (Data is { } data) _signal.Fire(new ShowInfoCar { idCar = data.id, slot = CurrentSlot });
    }

    void Unlock(int id)
    {
        var row = _vehicles[id];
        // Asked before paying, so that a second press does not charge for a vehicle that is
        // already owned.
        if (_userRecordManager.IsVehicleInInventory(id)) return;
        if (row.Price.Amount < 0)
        {
            // The sign is turned for the text: -12 is written as 12.
            string notice = World.Texts.Format("unlock_vehicle_at_lv_x", -row.Price.Amount);
            _screenManager.OpenScreen<ToastCWPresenter, ConfirmWindowBaseModel>(new ConfirmWindowBaseModel { title = notice });
            return;
        }
        // False means that nothing was bought, and the vehicle must not be added. If the resource
        // is short, the shop for its type opens.
        if (!_till.Buy([row.Price], Where, $"vehicle_{id}", notEnough: () => _till.GoToShop(row.Price.Type))) return;
        // Must come before the signal, so that its listeners find the vehicle in the record.
        _userRecordManager.AddVehicleToInventory(id, row.StartingLevel, Where);
        AudioManager.Play2DSfx("ui_item_unlock");
        _signal.Fire(new UnlockSuccessSignal { vehicleID = id });
        _screenManager.OpenScreen<ReceiveVehiclePresenter, VehicleModel>(new VehicleModel { vehicleID = id });
    }
}
