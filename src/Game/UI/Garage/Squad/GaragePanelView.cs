using Drellix.Game.UI.Garage.Lists;
using Drellix.Game.UI.Garage.Upgrades;
using Drellix.Game.UI.Home.Buttons;

namespace Drellix.Game.UI.Garage.Squad;

/// <summary>The widgets of the garage tab.</summary>
public sealed class GaragePanelView : Component, IItemFinder
{
    [Setting] CarInfo _carInfo = null!;
    [Setting] CarScrollView _carScrollView = null!;
    [Setting("The slots of the squad.")] ButtonGroupManager _slots = null!;
    [Setting("For each slot, that it opens for free.")] UIRect[] _unlockSlotObjects = [];
    [Setting("For each slot, that a vehicle waits for it while it is empty.")] UIRect[] _slotCalls = [];
    [Setting("Shown for a vehicle that the player doesn't own.")] UIRect _unlockObj = null!;
    [Setting("Says how to get it.")] TextWidget _unlockTMP = null!;
    [Setting("Shown for his own vehicles.")] UIRect _upgradeObj = null!;
    [Setting] UpgradeButton1 _upgradeBtn = null!;
    [Setting] Button _enhanceBtn = null!;
    [Setting("Something of the vehicle can evolve.")] UIRect _enhanceDot = null!;
    [Setting] Button _powerBtn = null!;
    [Setting] Button _skillBtn = null!;
    [Setting] Button _skinBtn = null!;
    [Setting("Played where a slot has opened.")] Sparks? _unlockEffect;

    public GaragePanel GaragePanel => field ??= Get<GaragePanel>()!;

    public CarInfo CarInfo => _carInfo;

    public CarScrollView CarScrollView => _carScrollView;

    public ButtonGroupManager Slots => _slots;

    public IReadOnlyList<UIRect> UnlockSlotObjects => _unlockSlotObjects;

    public IReadOnlyList<UIRect> SlotCalls => _slotCalls;

    public UpgradeButton1 UpgradeBtn => _upgradeBtn;

    public Button EnhanceBtn => _enhanceBtn;

    public UIRect EnhanceDot => _enhanceDot;

    public Button PowerBtn => _powerBtn;

    public Button SkillBtn => _skillBtn;

    public Button SkinBtn => _skinBtn;

    public void MoveScrollWithMapID(int mapID) => _carScrollView.MoveScrollViewToMapID(mapID);

    public BaseItem? GetItemWithMapID(int mapID) => _carScrollView.GetItemWithMapID(mapID);

    public void ShowUpgrade()
    {
        _unlockObj.Object.Hide();
        _upgradeObj.Object.Show();
    }

    /// <param name="reason">Why the player does not own the vehicle.</param>
    public void ShowLocked(string reason)
    {
        _upgradeObj.Object.Hide();
        _unlockObj.Object.Show();
        _unlockTMP.Text = reason;
    }

    public void CelebrateSlot(int slot)
    {
        if (_unlockEffect is null) return;
        _unlockEffect.Transform.Position = _slots.Buttons[slot].Transform.Position;
        _unlockEffect.Play();
    }
}
