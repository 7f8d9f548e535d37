/*
 * Builds the rows of one equipment page, for drones or attachments as _itemType says, and answers
 * its cards when they ask what to show. LoadData turns the table into rows of IDs; the details are
 * looked up later, card by card, in GetInfoProduct. A tap opens the info screen that fits the
 * type.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Shop;

/// <summary>The page for drones, and the one for attachments. The best ones come first.</summary>
public sealed class PanelEquipmentShop : AShop
{
    /// <summary>Rows of the tables that the shop sells at most.</summary>
    const int MostDrones = 7, MostAttachments = 99;

    const int InRow = 3;

    [Setting("Drone or Attachment.")] ItemType _itemType = ItemType.Drone;
    /// <summary>
    /// Indexed directly by the number of the damage class for drones and by rank for attachments,
    /// so it needs an entry for each value that the sold items use.
    /// </summary>
    [Setting("Of the cards, by class of damage or by rank.", Names = "Style")] string[] _looks = [];
    [Setting] AdvanceListScrollView _scrollView;

    [Inject] readonly PlayerDroneBlueprint _playerDrone;
    [Inject] readonly PlayerAttachmentBlueprint _playerAttachmentBlueprint;
    [Inject] readonly StatsBlueprint _statsBlueprint;
    [Inject] readonly DroneSO _droneSo;
    [Inject] readonly AttachmentSO _attachmentSo;
    [Inject] readonly IconRollStatSO _rollStatSo;
    [Inject] readonly ClassIconSO _classIconSo;

    public override InfoShopModel? GetInfoProduct(ShopProduct product)
    {
        // Other kinds of product get null, and their IDs are not looked up in these tables.
        if (product is not ShopEquipmentProduct) return null;
        return _itemType == ItemType.Drone ? InfoOfDrone(_playerDrone[product.ID]) : InfoOfAttachment(_playerAttachmentBlueprint[product.ID]);
    }

    public override void ShowInfo(ShopProduct product)
    {
        // Carries only the type, ID and price; the info screen gets no name or picture from here.
        var model = new InfoEquipmentModel { itemType = _itemType, ID = product.ID, price = product.Price, hideButtons = false };
        if (_itemType == ItemType.Drone) _screenManager.OpenScreen<InfoShopPresenter, InfoEquipmentModel>(model);
        else _screenManager.OpenScreen<InfoAttachmentShopPresenter, InfoEquipmentModel>(model);
    }

    protected override void OnStarted()
    {
        LoadData();
        Listen<ChangeLanguageSignal>(LoadData);
        // A change to the inventory alters the owned counts but not which items are sold, so the
        // visible cells are refreshed and the rows stay.
        Listen<UpdateInventoryItemSignal>(_scrollView.RefreshActiveCellView);
    }

    /// <summary>
    /// Also run on a change of language, which builds the rows anew.
    /// </summary>
    void LoadData() => _scrollView.LoadData([.. _itemType == ItemType.Drone ? Drones() : Attachments()]);

    /// <summary>The dearest one on a large card, then the others from the cheapest on.</summary>
    IEnumerable<Data> Drones()
    {
        // The limit applies before the filter, so a drone without a price uses up one of the
        // places. Prices of 300, 0, 100 and 200 leave 100, 200 and 300 in order.
        int[] drones = [.. _playerDrone.Take(MostDrones).Where(drone => drone.Price.Amount > 0).OrderBy(drone => drone.Price.Amount).Select(drone => drone.ID)];
        // Moves the last, dearest drone to the front: 100, 200, 300 becomes 300, 100, 200. With no
        // drones both parts are empty, and with one it is the large card alone.
        return ShopRows.WithBestFirst([.. drones.TakeLast(1), .. drones.SkipLast(1)], this, best: 1, InRow);
    }

    /// <summary>A group for each rank, the highest one on large cards.</summary>
    IEnumerable<Data> Attachments() => _playerAttachmentBlueprint.Take(MostAttachments).Where(item => item.Price.Amount > 0)
        .GroupBy(item => item.GetLevelRecord(0).Rank, item => item.ID).OrderByDescending(rank => rank.Key)
        .SelectMany((rank, place) => (place == 0 ? ShopRows.OfBest(rank, this, InRow) : ShopRows.Of(rank, this, InRow))
            .Prepend<Data>(new DataWMTab { stars = rank.Key }));

    /// <summary>
    /// Joins the table row with its icons, the computed Dps and the number of this drone that the
    /// player has.
    /// </summary>
    DataEquipmentModel InfoOfDrone(PlayerDroneRecord drone)
    {
        var offer = new DroneOffer(drone, _statsBlueprint);
        // A drone without a passive of its own is described by its damage class. Either way this
        // is a term, which is translated below.
        string ability = string.IsNullOrEmpty(drone.PassiveDescription)
            ? _classIconSo.GetDMGClassDescriptionWithType(drone.DamageClass) : drone.PassiveDescription;
        return new DataEquipmentModel
        {
            tmpName = drone.Name,
            visualImg = _droneSo.GetItemWithID(drone.ID),
            bgImg = _looks[(int)drone.DamageClass],
            classImg = _classIconSo.GetDMGClassIconWithType(drone.DamageClass),
            strength = offer.Dps,
            ability = LocalizationManager.GetTranslation(ability),
            owned = _userRecordManager.GetDrones().Count(owned => owned.ID == drone.ID),
            price = drone.Price,
        };
    }

    /// <summary>
    /// Bought attachments are described at their first level, so name, look and strength come from
    /// level 0. A stat without a name gives an empty title.
    /// </summary>
    DataEquipmentModel InfoOfAttachment(PlayerAttachmentRecord attachment)
    {
        var level = attachment.GetLevelRecord(0);
        return new DataEquipmentModel
        {
            tmpName = _rollStatSo.GetNameWithID((int)level.GetPerkStatType()) ?? "",
            visualImg = _attachmentSo.GetItemWithID(attachment.ID),
            bgImg = _looks[level.Rank],
            strength = attachment.GetPerkText(0),
            owned = _userRecordManager.GetAttachments().Count(owned => owned.ID == attachment.ID),
            price = attachment.Price,
        };
    }
}
