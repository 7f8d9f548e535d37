/*
 * Holds the widgets of an equipment panel, filled in through the Setting fields, and hands them
 * out through properties without setters. It has no behaviour of its own, so listeners, texts and
 * prices have to come from whoever reads the properties. A widget that a panel may lack is
 * nullable, and its reader has to check for that.
 */
using Drellix.Game.UI.Garage.Cards;
using Drellix.Game.UI.Garage.Lists;
using Drellix.Game.UI.Garage.Upgrades;

namespace Drellix.Game.UI.Garage.Panels;

/// <summary>The items of one kind, below the card of the chosen one.</summary>
public sealed class EquipmentPanelView : BaseView
{
    /// <summary>
    /// null! only quiets the compiler: a required widget has to be set before its property is read.
    /// </summary>
    [Setting] Button _backBtn = null!;
    [Setting] Button _shopBtn = null!;
    [Setting("The place in the shop that sells these items.")] int _shopTab;
    [Setting] EquipmentInfo _itemInfo = null!;
    [Setting] EquipmentScrollView _itemScrollView = null!;
    [Setting("Shown while the player owns none.")] UIRect _changeShopTabObj = null!;
    [Setting] BaseUpgradeButton? _upgradeBtn;
    [Setting("Raises the skill of a mod.")] BaseUpgradeButton? _upgradeSkillBtn;
    [Setting("Shows the vehicle that is fitted; may be missing.")] Image? _imgCar;
    [Setting("Leads to the options of a drone.")] Button? _enhanceBtn;
    [Setting("Chooses the perk that the list shows.")] Button? _filterBtn;
    [Setting("Turns the order of the list around.")] Button? _sortBtn;

    public Button BackBtn => _backBtn;

    public Button ShopBtn => _shopBtn;

    public int ShopTab => _shopTab;

    public EquipmentInfo ItemInfo => _itemInfo;

    public EquipmentScrollView ItemScrollView => _itemScrollView;

    public UIRect ChangeShopTabObj => _changeShopTabObj;

    public BaseUpgradeButton? UpgradeBtn => _upgradeBtn;

    public BaseUpgradeButton? UpgradeSkillBtn => _upgradeSkillBtn;

    public Image? ImgCar => _imgCar;

    public Button? EnhanceBtn => _enhanceBtn;

    public Button? FilterBtn => _filterBtn;

    public Button? SortBtn => _sortBtn;
}
