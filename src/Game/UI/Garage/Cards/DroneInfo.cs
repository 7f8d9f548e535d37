/*
 * Describes one drone on the card: its stars, damage per second, options and passive text, and a
 * badge that weighs it against the drone in the current slot. A slot is first turned into a map
 * ID, so both ways in meet in ShowInfoWithMapID, which the upgrade handler of the base class calls
 * too. Init must have run by then, because the highest level and the options come from _drones. An
 * ID without an owned drone empties the card instead.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Garage;

public sealed class DroneInfo : EquipmentInfo
{
    /// <summary>Stands for the critical rate among the options.</summary>
    const int CritRate = -1;

    [Setting] TextWidget _dpsTMP;
    [Setting("Compares the drone with the fitted one.")] PowerIcon _powerIcon;
    [Setting("The options.")] RollStatScrollView _rollStatView;
    [Setting("Holds what the drone does besides shooting.")] UIRect _passiveObj;
    [Setting] TextWidget _inforTMP;

    [Inject] readonly PlayerDroneBlueprint _playerDroneBlueprint;
    [Inject] readonly DroneSO _droneSo;

    DroneUpgradableItem _drones;

    [Inject]
    void Init(EquipmentInfos infos) => _drones = infos.MakeDrones();

    public override void ShowInfoWithSlot(int slot) => ShowInfoWithMapID(_userRecordManager.GetDroneMapIDAtSlot(slot));

    public override void ShowInfoWithMapID(int mapID)
    {
        CurrentID = mapID;
        if (_userRecordManager.GetDroneItemByMapID(mapID) is not { } drone)
        {
            ShowNoneEquipment();
            return;
        }
        var row = _playerDroneBlueprint[drone.ID];
        float dps = _userRecordManager.GetDroneDPS(mapID);
        // Ranks count from 0 and stars from 1, so a highest rank of 4 makes room for 5 stars.
        int mostStars = GameServices.ConvertLevelToRank(_drones.GetMaxLevel(mapID)) + 1;
        ShowItem(LocalizationManager.GetTranslation(row.Name), _droneSo.GetItemWithID(drone.ID), drone.Level, mostStars);
        ShowDamage(_dpsTMP, dps, static damage => Figures.Number(damage, "F0"));
        _rollStatView.LoadData(ListOptions(drone));
        _passiveObj.Object.SetActive(!string.IsNullOrEmpty(row.PassiveDescription));
        if (!string.IsNullOrEmpty(row.PassiveDescription)) _inforTMP.Text = LocalizationManager.GetTranslation(row.PassiveDescription);
        Compare(mapID, dps);
    }

    protected override void ShowNoneEquipment()
    {
        base.ShowNoneEquipment();
        _dpsTMP.Text = "";
        _powerIcon.SetActive(false);
        _passiveObj.Object.Hide();
        _rollStatView.LoadData([]);
    }

    /// <summary>Its damage and whatever is awake. The critical rate belongs to drones that have more than their damage.</summary>
    List<Data> ListOptions(RollStatsUpgradableItem drone)
    {
        var options = _drones.GetRollStatData(drone.MapID, isDefault: true, getAllData: true);
        // The critical rate depends on the number of roll stats alone, even if it is marked
        // available. DMGInit stays even while it is unavailable.
        return
        [
            .. options.Where(option => option.index == CritRate
                ? drone.RollStats.Count > 1
                : option.isAvailable || option.index == (int)PerkStatType.DMGInit),
        ];
    }

    void Compare(int mapID, float dps)
    {
        int fitted = _userRecordManager.GetDroneMapIDAtSlot(BaseItem.CurrentSlot);
        // The fitted drone is not compared with itself: 0 leads to the branch that hides the
        // badge, which also keeps the division below from a zero.
        float present = fitted == mapID ? 0 : _userRecordManager.GetDroneDPS(fitted);
        if (present <= 0)
        {
            _powerIcon.SetActive(false);
            return;
        }
        // The fraction is cut off: 150 against 120 gives 125 and shows 25 up, 90 against 120 gives
        // 75 and shows 25 down. 120.5 against 120 gives 100, and SetText hides the badge for a
        // difference of 0.
        int percent = (int)(dps / present * 100);
        _powerIcon.SetText(Math.Abs(percent - 100), percent > 100);
    }
}
