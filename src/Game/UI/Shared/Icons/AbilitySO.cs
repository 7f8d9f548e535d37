/*
 * Finds the pictures of a vehicle by its id in a list that is filled from settings. An unknown
 * vehicle gives null, so callers must be ready for no picture.
 */
namespace Drellix.Game.UI.Shared;

/// <summary>Pictures of the skills of the vehicles.</summary>
public sealed class AbilitySO
{
    [Setting] public List<VehicleAbilityItem> AbilityItems { get; private set; } = [];

    /// <summary>Passives count from 1; 0 and what is unknown show the main skill.</summary>
    public string? GetImgPassive(int vehicleId, int passiveId)
    {
        if (Find(vehicleId) is not { } vehicle) return null;
        // Index 0 is left to the main skill. With 3 entries, 1 and 2 give their own pictures,
        // while 0, 3 and -1 give the main one. A passive that is listed without a picture gives
        // null, not the main picture.
        return passiveId > 0 && passiveId < vehicle.Passives.Count ? vehicle.Passives[passiveId].PassiveImg : vehicle.MainAbilityImg;
    }

    public string? GetImgDescription(int vehicleId) => Find(vehicleId)?.DescriptionImg;

    /// <summary>
    /// The first entry with the id counts; a second one with the same id is never reached.
    /// </summary>
    VehicleAbilityItem? Find(int vehicleId) => AbilityItems.Find(item => item.VehicleID == vehicleId);
}

public sealed class VehicleAbilityItem
{
    [Setting] public int VehicleID { get; private set; }

    [Setting(Names = "Icon")] public string? MainAbilityImg { get; private set; }

    [Setting("Beside the description.", Names = "Icon")] public string? DescriptionImg { get; private set; }

    [Setting("The first one stands for the main skill and is never shown.")] public List<VehiclePassiveItem> Passives { get; private set; } = [];
}

public sealed class VehiclePassiveItem
{
    [Setting(Names = "Icon")] public string? PassiveImg { get; private set; }
}
