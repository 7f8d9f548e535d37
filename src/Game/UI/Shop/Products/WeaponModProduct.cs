using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Shop;

/// <summary>A weapon mod with the class of damage that it is made for.</summary>
public sealed class WeaponModProduct : ShopEquipmentProduct
{
    [Setting] Image _dmgClassIcon;

    [Inject] readonly ClassIconSO _classIconSo;
    [Inject] readonly WeaponModBlueprint _weaponModBlueprint;

    protected override void SetInfo()
    {
        base.SetInfo();
        _dmgClassIcon.Icon = _classIconSo.GetDMGClassIconWithType(_weaponModBlueprint[ID].GunType);
    }
}
