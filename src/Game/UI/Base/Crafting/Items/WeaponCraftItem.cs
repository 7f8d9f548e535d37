namespace Drellix.Game.UI.Base.Crafting.Items;

public sealed class WeaponCraftItem : CraftPreview
{
    PlayerGunBlueprint _playerGunBlueprint = null!;

    public override void SetBlueprint<T>(GenericBlueprintByRow<int, T> blueprint) => _playerGunBlueprint = (blueprint as PlayerGunBlueprint)!;

    public override int GetMaxLevel(int mapId) => _playerGunBlueprint[mapId].GunLevelCollection.Count - 1;

    public override string GetName(int id) => LocalizationManager.GetTranslation(_playerGunBlueprint[id].Name);
}
