/*
 * Draws the card of one vehicle. ShowItemData looks up what stands in a slot of the squad, lets
 * Show fill or empty the card, and then sets the signs for locked, free and opening level. Show
 * also serves callers that know the vehicle already, while LockVehicle changes only the alpha and
 * those signs.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Battle;

/// <summary>A vehicle of the squad, to look at.</summary>
public sealed class VehicleCardItem : Component
{
    const int Stars = 10;

    /// <summary>An empty slot is nothing to press.</summary>
    const float EmptyAlpha = 0.7f;

    [Setting] StarView _starView;
    [Setting] Image _vehicle, _classIcon, _dmgClassIcon;
    [Setting] Label _slotTMP;
    [Setting("Shown on a slot that may not take part.")] SceneObject? _lock;
    [Setting("Shown on a slot that waits for a vehicle.")] SceneObject? _free;
    [Setting("The level that opens a locked slot.")] Label? _opening;
    [Inject] readonly UserRecordManager _recordManager;
    [Inject] readonly PlayerVehicleBlueprint _playerVehicleBlueprint;
    [Inject] readonly SlotBlueprint _slotBlueprint;
    [Inject] readonly VehicleSO _vehicleSO;
    [Inject] readonly ClassIconSO _classIconSo;

    /// <summary>The slot stays at home.</summary>
    public void LockVehicle()
    {
        ((UIRect)Transform).Alpha = EmptyAlpha;
        _lock?.Show();
        _free?.Hide();
        _opening?.Object.Hide();
    }

    public void ShowItemData(int slot)
    {
        bool isOpen = _recordManager.IsSlotUnlocked(slot);
        int id = _recordManager.GetVehicleMapIDAtSlot(slot);
        // A slot without a vehicle item passes level 0.
        Show(slot, id, _recordManager.GetVehicleItemByMapID(id)?.Level ?? 0);
        _lock?.SetActive(!isOpen);
        // Must follow Show, which turns this sign on for any empty card; here the slot has to be
        // open as well.
        _free?.SetActive(isOpen && id < 0);
        if (_opening is null) return;
        int level = _slotBlueprint[slot].LevelRequire;
        _opening.Text = World.Texts.Format("level_x", level);
        _opening.Object.SetActive(_recordManager.GetMaxReachedLevel() < level);
    }

    /// <param name="slot">Below 0 for a vehicle outside the squad.</param>
    /// <param name="vehicle">One that does not exist leaves the card empty.</param>
    public void Show(int slot, int vehicle, int level)
    {
        bool isTaken = _playerVehicleBlueprint.TryGetValue(vehicle, out var row);
        _slotTMP.Object.SetActive(slot >= 0);
        // Slots count from 0, so slot 0 reads 1. Below 0 the label is hidden, and its text does
        // not matter.
        _slotTMP.Text = $"{slot + 1}";
        ((UIRect)Transform).Alpha = isTaken ? 1 : EmptyAlpha;
        _vehicle.Icon = isTaken ? _vehicleSO.GetItemWithID(vehicle) : null;
        _free?.SetActive(!isTaken);
        _starView.Object.SetActive(isTaken);
        _classIcon.Object.SetActive(isTaken);
        _dmgClassIcon.Object.SetActive(isTaken);
        if (!isTaken) return;
        // Ranks count from 0 and stars from 1: rank 3 shows 4 stars, and rank 12 stops at 10. A
        // negative level is taken as 0.
        _starView.ShowStarRate(Math.Clamp(GameServices.ConvertLevelToRank(Math.Max(0, level)) + 1, 1, Stars), Stars);
        // The row is present here, since the method has returned for a vehicle that was not found.
        _classIcon.Icon = _classIconSo.GetClassIconWithType((int)row!.Class);
        _dmgClassIcon.Icon = _classIconSo.GetDMGClassIconWithType(row.DamageClass);
    }
}
