/*
 * Shows one vehicle slot and reports a click on it through the callback given to Init. IsUsed
 * rules the rest: once Used has set it, clicks and Select have no effect, and nothing here clears
 * it again. An empty slot is hidden and counts as used from the start.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Battle;

/// <summary>A vehicle of the squad that may come back, once a battle.</summary>
public sealed class InGameCarItem : Component
{
    const int Stars = 10;

    const float UsedAlpha = 0.4f;

    [Setting] Button _button;
    [Setting] StarView _starView;
    [Setting] Image _vehicle, _classIcon, _dmgClassIcon;
    [Setting] Label _slotTMP;
    [Setting("Around the chosen one.")] SceneObject _selected;

    /// <summary>Null for an empty slot.</summary>
    public string? Picture => _vehicle.Icon;

    public bool IsUsed { get; private set; }

    /// <param name="vehicle">Null for an empty slot.</param>
    public void Init(int slot, PlayerVehicleRecord? vehicle, int level, VehicleSO vehicles, ClassIconSO classes, Action<int> onSelect)
    {
        Object.SetActive(vehicle is not null);
        if (vehicle is null)
        {
            Used();
            return;
        }
        _slotTMP.Text = $"{slot + 1}";
        _vehicle.Icon = vehicles.GetItemWithID(vehicle.ID);
        _starView.ShowStarRate(GameServices.ConvertLevelToRank(level) + 1, Stars);
        _classIcon.Icon = classes.GetClassIconWithType((int)vehicle.Class);
        _dmgClassIcon.Icon = classes.GetDMGClassIconWithType(vehicle.DamageClass);
        // IsUsed is read at the click, not when the handler is added, so a later Used takes effect
        // without removing it.
        _button.OnClick.Add(() =>
        {
            if (!IsUsed) onSelect(slot);
        });
    }

    public void Used()
    {
        IsUsed = true;
        _selected.Hide();
        _button.Rect.Alpha = UsedAlpha;
    }

    public void Select(bool isChosen)
    {
        if (!IsUsed) _selected.SetActive(isChosen);
    }
}
