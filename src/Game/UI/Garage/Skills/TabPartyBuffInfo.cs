/*
 * Describes the squad bonus of a vehicle through the shared details panel. SetInfo finds the bonus
 * level from the vehicle's level, lists the bonus values, and then tells at which vehicle level
 * the bonus rises next. Nothing is bought here, so the container for price and button is hidden
 * each time.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Garage;

/// <summary>What a vehicle gives to the whole squad. It rises by itself with the vehicle's level.</summary>
public sealed class TabPartyBuffInfo : Component
{
    [Setting] SkillDetails _details;
    [Setting("Belongs to what can be bought.")] UIRect _pressUnlockContainer;
    [Setting(Names = "Icon")] string _partyBuffDesImg = "flag";

    [Inject] readonly VehiclePartyBuffBlueprint _vehiclePartyBuffBlueprint;
    [Inject] readonly UserRecordManager _userRecordManager;
    [Inject] readonly PlayerVehicleBlueprint _playerVehicleBlueprint;
    [Inject] readonly BuffTypeSO _buffTypeSo;
    [Inject] readonly ClassIconSO _classIconSo;

    public void SetInfo(int vehicleID)
    {
        var vehicle = _userRecordManager.GetVehicleItemByID(vehicleID);
        // A vehicle that isn't owned is described at its starting level.
        int level = _vehiclePartyBuffBlueprint.GetLevelPartyBuff(vehicleID, vehicle?.Level ?? _playerVehicleBlueprint[vehicleID].StartingLevel);
        _pressUnlockContainer.Object.Hide();
        _details.Show(ScriptLocalization.party_buff, _vehiclePartyBuffBlueprint.GetDescriptionPartyBuff(vehicleID), _partyBuffDesImg);
        // Next values are listed only for an owned vehicle whose bonus has begun.
        _details.ShowStats(ListBuffs(vehicleID, level, vehicle is not null && level >= 0));
        int nextAt = _vehiclePartyBuffBlueprint.GetNextLevelToUpgrade(vehicleID, level);
        // The level counts from 0, so a rise at 19 is announced as 20. A negative nextAt means no
        // further rise; Tell then drops the notice and shows the finished mark.
        _details.Tell(vehicle is null ? ScriptLocalization.require_unlock : World.Texts.Format("auto_upgrade_at_x", nextAt + 1),
            isFull: nextAt < 0);
    }

    List<(string? Icon, string Name, string Now, string Next)> ListBuffs(int vehicleID, int level, bool showsNext)
    {
        var buffs = new List<(string?, string, string, string)>();
        for (int i = 0; i < _vehiclePartyBuffBlueprint.GetBuffOfPartyBuffQuantity(vehicleID, level); i++)
        {
            var type = _vehiclePartyBuffBlueprint.GetTypeBuffOfPartyBuff(vehicleID, level, i);
            string name = _buffTypeSo.GetName(type, _vehiclePartyBuffBlueprint.GetDetailIDBuffOfPartyBuff(vehicleID, level, i), _classIconSo);
            int now = _vehiclePartyBuffBlueprint.GetValueBuffOfPartyBuff(vehicleID, level, i);
            // Repeating the current value makes the row hide its arrow and next value.
            int next = showsNext ? _vehiclePartyBuffBlueprint.GetNextValuePartyBuff(vehicleID, level, i) : now;
            buffs.Add((_buffTypeSo.GetInfo(type)?.Icon, name, Figures.Share(now), Figures.Share(next)));
        }
        return buffs;
    }
}
