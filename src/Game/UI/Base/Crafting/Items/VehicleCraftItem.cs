/*
 * Answers a vehicle's name, highest level and starting rank from the vehicle table, which
 * SetBlueprint must hand over before the other methods are called, since they read it without a
 * check.
 */
namespace Drellix.Game.UI.Base.Crafting.Items;

public sealed class VehicleCraftItem : CraftPreview
{
    PlayerVehicleBlueprint _playerVehicleBlueprint = null!;

    public override void SetBlueprint<T>(GenericBlueprintByRow<int, T> blueprint) => _playerVehicleBlueprint = (blueprint as PlayerVehicleBlueprint)!;

    public override int GetMaxLevel(int mapId) => _playerVehicleBlueprint.GetMaxLevelOfVehicle(mapId);

    public override int GetRank(int id) => GameServices.ConvertLevelToRank(_playerVehicleBlueprint[id].StartingLevel);

    public override string GetName(int id) => LocalizationManager.GetTranslation(_playerVehicleBlueprint[id].Name);
}
