using Drellix.Game.UI.Garage.Cards;
using Drellix.Game.UI.Garage.Lists;
using Drellix.Game.UI.Garage.Upgrades;
using Drellix.Game.UI.Home.Buttons;
using Drellix.Game.UI.Shop;

namespace Drellix.Game.UI.Garage.Panels;

/// <summary>The items of one kind, below the card of the chosen one.</summary>
public abstract class BaseEquipmentView : BaseView
{
    [Setting] Button _backBtn = null!;
    [Setting] Button _shopBtn = null!;
    [Setting("The place in the shop that sells these items.")] ShopTab _shopTab;
    [Setting] EquipmentInfo _itemInfo = null!;
    [Setting] EquipmentScrollView _itemScrollView = null!;
    [Setting("Shown while the player owns none.")] UIRect _changeShopTabObj = null!;
    [Setting("Shows the vehicle of the turntable; may be missing.")] Image? _imgCar;
    [Setting] BaseUpgradeButton? _upgradeBtn;
    [Setting("Gives the buttons one size of type.")] GroupButtonChanger? _groupButtonChanger;

    public Button BackBtn => _backBtn;

    public Button ShopBtn => _shopBtn;

    public ShopTab ShopTab => _shopTab;

    public EquipmentInfo ItemInfo => _itemInfo;

    public EquipmentScrollView ItemScrollView => _itemScrollView;

    public UIRect ChangeShopTabObj => _changeShopTabObj;

    public Image? ImgCar => _imgCar;

    public BaseUpgradeButton? UpgradeBtn => _upgradeBtn;

    public GroupButtonChanger? GroupButtonChanger => _groupButtonChanger;
}

public sealed class DronePanelView : BaseEquipmentView
{
    [Setting("Leads to the options.")] Button _enhanceBtn = null!;

    public Button EnhanceBtn => _enhanceBtn;
}

public sealed class WeaponModView : BaseEquipmentView
{
    [Setting] BaseUpgradeButton _upgradeSkillBtn = null!;

    public BaseUpgradeButton UpgradeSkillBtn => _upgradeSkillBtn;
}

public sealed class AttachmentPanelView : BaseEquipmentView
{
    [Setting("Chooses the perk that the list shows.")] Button _filterBtn = null!;
    [Setting("Turns the order of the list around.")] Button _sortBtn = null!;

    public Button FilterBtn => _filterBtn;

    public Button SortBtn => _sortBtn;
}
