using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Garage;

/// <summary>The items of one kind, below the card of the chosen one.</summary>
public abstract class BaseEquipmentView : BaseView
{
    [Setting] Button _backBtn;
    [Setting] Button _shopBtn;
    [Setting("The place in the shop that sells these items.")] ShopTab _shopTab;
    [Setting] EquipmentInfo _itemInfo;
    [Setting] EquipmentScrollView _itemScrollView;
    [Setting("Says where these items come from, while the list leaves room for that.")] UIRect _changeShopTabObj;
    [Setting("Shown with it while the list is empty.")] UIRect _nothingYet;
    [Setting("Leads to the shop, too.")] Button _changeShopTabBtn;
    [Setting("Names the vehicle.")] TextWidget _nameCar;
    [Setting("Fits the chosen item, or takes it off; missing where the card does that.")] Button? _selectBtn;
    [Setting] BaseUpgradeButton? _upgradeBtn;
    [Setting("Puts the strongest first, or the newest again; missing where the list has an order of its own.")] Button? _strongestBtn;
    [Setting("Gives the buttons one size of type.")] GroupButtonChanger? _groupButtonChanger;

    public Button BackBtn => _backBtn;

    public Button ShopBtn => _shopBtn;

    public ShopTab ShopTab => _shopTab;

    public EquipmentInfo ItemInfo => _itemInfo;

    public EquipmentScrollView ItemScrollView => _itemScrollView;

    public UIRect ChangeShopTabObj => _changeShopTabObj;

    public UIRect NothingYet => _nothingYet;

    public Button ChangeShopTabBtn => _changeShopTabBtn;

    public TextWidget NameCar => _nameCar;

    public Button? SelectBtn => _selectBtn;

    public BaseUpgradeButton? UpgradeBtn => _upgradeBtn;

    public Button? StrongestBtn => _strongestBtn;

    public GroupButtonChanger? GroupButtonChanger => _groupButtonChanger;
}

public sealed class DronePanelView : BaseEquipmentView
{
    [Setting("Leads to the options.")] Button _enhanceBtn;

    public Button EnhanceBtn => _enhanceBtn;
}

public sealed class WeaponModView : BaseEquipmentView
{
    [Setting] BaseUpgradeButton _upgradeSkillBtn;

    public BaseUpgradeButton UpgradeSkillBtn => _upgradeSkillBtn;
}

public sealed class AttachmentPanelView : BaseEquipmentView
{
    [Setting("Chooses the perk that the list shows.")] Button _filterBtn;
    [Setting("Turns the order of the list around.")] Button _sortBtn;

    // What a lesson about attachments points at.

    [Setting] UIRect _attachmentInfo;
    [Setting] Button _attachmentEquipBtn;
    [Setting] UIRect _currentAttachmentSlotArea;
    [Setting] UIRect _bonusStatsArea;
    [Setting] UIRect _capacitySlotText;

    public Button FilterBtn => _filterBtn;

    public Button SortBtn => _sortBtn;

    public UIRect AttachmentInfo => _attachmentInfo;

    public Button AttachmentEquipBtn => _attachmentEquipBtn;

    public UIRect CurrentAttachmentSlotArea => _currentAttachmentSlotArea;

    public UIRect BonusStatsArea => _bonusStatsArea;

    public UIRect CapacitySlotText => _capacitySlotText;
}
