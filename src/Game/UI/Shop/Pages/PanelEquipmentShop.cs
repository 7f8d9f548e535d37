using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Shop;

/// <summary>The page for drones, and the one for attachments. Attachments of the highest rank come first.</summary>
public sealed class PanelEquipmentShop : AShop
{
    /// <summary>Rows of the tables that the shop sells at most.</summary>
    const int MostDrones = 7, MostAttachments = 99;

    [Setting("Drone or Attachment.")] ItemType _itemType = ItemType.Drone;
    [Setting] EShopScrollView _eScrollView;

    [Inject] readonly PlayerDroneBlueprint _playerDrone;
    [Inject] readonly PlayerAttachmentBlueprint _playerAttachmentBlueprint;
    [Inject] readonly DroneSO _droneSo;
    [Inject] readonly AttachmentSO _attachmentSo;
    [Inject] readonly IconRollStatSO _rollStatSo;
    [Inject] readonly ItemBGSO _itemBgso;

    public override InfoShopModel? GetInfoProduct(ShopProduct product)
    {
        if (product is not ShopEquipmentProduct) return null;
        return _itemType == ItemType.Drone ? InfoOfDrone(_playerDrone[product.ID]) : InfoOfAttachment(_playerAttachmentBlueprint[product.ID]);
    }

    public override void ShowInfo(ShopProduct product)
    {
        var model = new InfoEquipmentModel { itemType = _itemType, ID = product.ID, price = product.Price, hideButtons = false };
        if (_itemType == ItemType.Drone) _screenManager.OpenScreen<InfoShopPresenter, InfoEquipmentModel>(model);
        else _screenManager.OpenScreen<InfoAttachmentShopPresenter, InfoEquipmentModel>(model);
    }

    protected override void OnStarted()
    {
        LoadData();
        Listen<ChangeLanguageSignal>(LoadData);
    }

    void LoadData() => _eScrollView.LoadData([.. ItemsForSale().Select(id => new DataShop { id = id, shop = this })]);

    IEnumerable<int> ItemsForSale() => _itemType == ItemType.Drone
        ? _playerDrone.Take(MostDrones).Where(drone => drone.Price.Amount > 0).Select(drone => drone.ID)
        : _playerAttachmentBlueprint.Take(MostAttachments).Where(item => item.Price.Amount > 0)
            .OrderByDescending(item => item.GetLevelRecord(0).Rank).Select(item => item.ID);

    DataEquipmentModel InfoOfDrone(PlayerDroneRecord drone) =>
        new() { tmpName = drone.Name, visualImg = _droneSo.GetItemWithID(drone.ID), price = drone.Price };

    DataEquipmentModel InfoOfAttachment(PlayerAttachmentRecord attachment)
    {
        var level = attachment.GetLevelRecord(0);
        int perk = (int)level.GetPerkStatType();
        return new DataEquipmentModel
        {
            tmpName = _rollStatSo.GetNameWithID(perk) ?? "",
            visualImg = _attachmentSo.GetItemWithID(attachment.ID),
            bgImg = _itemBgso.GetAttachmentBGWithStar(level.Rank),
            price = attachment.Price,
            star = level.Rank,
        };
    }
}
