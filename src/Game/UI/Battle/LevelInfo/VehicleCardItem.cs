using Drellix.Game.UI.Garage;
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Battle;

/// <summary>A vehicle of the squad, to look at.</summary>
public sealed class VehicleCardItem : Component
{
    const int Stars = 10, EmptySlot = -1;

    /// <summary>An empty slot is nothing to press.</summary>
    const float EmptyAlpha = 0.45f;

    [Setting] StarView _starView;
    [Setting] Image _vehicle, _classIcon, _dmgClassIcon;
    [Setting] Label _slotTMP;
    [Setting("Shown on a slot that may not take part.")] SceneObject? _lock;
    [Inject] readonly UserRecordManager _recordManager;
    [Inject] readonly PlayerVehicleBlueprint _playerVehicleBlueprint;
    [Inject] readonly VehicleSO _vehicleSO;
    [Inject] readonly ClassIconSO _classIconSo;

    /// <summary>The slot stays at home.</summary>
    public void LockVehicle()
    {
        ((UIRect)Transform).Alpha = EmptyAlpha;
        _lock?.Show();
    }

    public void ShowItemData(int slot)
    {
        _lock?.Hide();
        int id = _recordManager.GetVehicleMapIDAtSlot(slot);
        _slotTMP.Text = $"{slot + 1}";
        ((UIRect)Transform).Alpha = id > EmptySlot ? 1 : EmptyAlpha;
        _starView.Object.SetActive(id > EmptySlot);
        _vehicle.Icon = _vehicleSO.GetItemWithID(id);
        _classIcon.Object.SetActive(id > EmptySlot);
        _dmgClassIcon.Object.SetActive(id > EmptySlot);
        int level = _recordManager.GetVehicleItemByMapID(id)?.Level ?? 0;
        _starView.ShowStarRate(id > EmptySlot ? GameServices.ConvertLevelToRank(level) + 1 : 0, Stars);
        if (id <= EmptySlot) return;
        _classIcon.Icon = _classIconSo.GetClassIconWithType((int)_playerVehicleBlueprint[id].Class);
        _dmgClassIcon.Icon = _classIconSo.GetDMGClassIconWithType(_playerVehicleBlueprint[id].DamageClass);
    }
}
