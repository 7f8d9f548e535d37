using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Garage;

/// <summary>The widgets of the garage tab.</summary>
public sealed class GaragePanelView : Component, IItemFinder
{
    [Setting] CarInfo _carInfo;
    [Setting] CarScrollView _carScrollView;
    [Setting("The slots of the squad.")] ButtonGroupManager _slots;
    [Setting("For each slot, that it opens for free.")] UIRect[] _unlockSlotObjects = [];
    [Setting("For each slot, that a vehicle waits for it while it is empty.")] UIRect[] _slotCalls = [];
    [Setting("Shown for a vehicle that the player doesn't own.")] UIRect _unlockObj;
    [Setting("Says how to get it.")] TextWidget _unlockTMP;
    [Setting("Shown for his own vehicles.")] UIRect _upgradeObj;
    [Setting] UpgradeButton1 _upgradeBtn;
    [Setting] Button _enhanceBtn;
    [Setting("A node of the vehicle can be paid for.")] UIRect _enhanceDot;
    [Setting] Button _powerBtn;
    [Setting] Button _skillBtn;
    [Setting] Button _skinBtn;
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

    public Button? GetFitButton(int mapID) => GetItemWithMapID(mapID) is { IsMenuOpen: true } cell ? cell.GetDropdownButton : null;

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
