/*
 * Holds the widgets that GaragePanel fills and listens to, and finds cells of the vehicle list by
 * map ID. ShowUpgrade and ShowLocked switch between two areas, each hiding the other's, so one of
 * them is visible after either call. Which slot or vehicle is chosen isn't kept here but handed in
 * by the panel.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Garage;

/// <summary>The widgets of the garage tab.</summary>
public sealed class GaragePanelView : Component, IItemFinder
{
    [Setting] public CarInfo CarInfo { get; private set; }
    [Setting] public CarScrollView CarScrollView { get; private set; }
    [Setting("The slots of the squad.")] public ButtonGroupManager Slots { get; private set; }
    /// <summary>
    /// Indexed by slot like _slotCalls. GaragePanel.ShowSlots walks through both up to SlotCount,
    /// so a shorter array would throw there.
    /// </summary>
    [Setting("For each slot, that it opens for free.")] UIRect[] _unlockSlotObjects = [];
    [Setting("For each slot, that a vehicle waits for it while it is empty.")] UIRect[] _slotCalls = [];
    [Setting("Shown for a vehicle that the player doesn't own.")] UIRect _unlockObj;
    [Setting("Says how to get it.")] TextWidget _unlockTMP;
    [Setting("Shown for his own vehicles.")] UIRect _upgradeObj;
    [Setting] public UpgradeButton1 UpgradeBtn { get; private set; }
    [Setting] public Button EnhanceBtn { get; private set; }
    [Setting("A node of the vehicle can be paid for.")] public UIRect EnhanceDot { get; private set; }
    [Setting] public Button PowerBtn { get; private set; }
    [Setting] public Button SkillBtn { get; private set; }
    [Setting] public Button SkinBtn { get; private set; }
    [Setting("Played where a slot has opened.")] Sparks? _unlockEffect;

    /// <summary>
    /// Looked up at the first access and kept from then on.
    /// </summary>
    public GaragePanel GaragePanel => field ??= Get<GaragePanel>()!;

    public IReadOnlyList<UIRect> UnlockSlotObjects => _unlockSlotObjects;

    public IReadOnlyList<UIRect> SlotCalls => _slotCalls;

    public void MoveScrollWithMapID(int mapID) => CarScrollView.MoveScrollViewToMapID(mapID);

    public BaseItem? GetItemWithMapID(int mapID) => CarScrollView.GetItemWithMapID(mapID);

    /// <summary>
    /// Null if the list gives no cell for this vehicle or the cell's menu is closed.
    /// </summary>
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
        // One effect serves all slots, so it is moved to the slot's button before it plays.
        _unlockEffect.Transform.Position = Slots.Buttons[slot].Transform.Position;
        _unlockEffect.Play();
    }
}
