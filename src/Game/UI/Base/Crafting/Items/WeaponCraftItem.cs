/*
 * Reads a gun's name and highest level, counted from 0, from the gun table.
 */
namespace Drellix.Game.UI.Base;

public sealed class WeaponCraftItem(PlayerGunBlueprint guns) : CraftPreview
{
    public override string GetName(int id) => LocalizationManager.GetTranslation(guns[id].Name);

    public override int GetMaxLevel(int id) => guns[id].GunLevelCollection.Count - 1;
}
