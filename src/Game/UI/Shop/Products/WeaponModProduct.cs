using Drellix.Game.UI.Home.Icons;

namespace Drellix.Game.UI.Shop;

/// <summary>A weapon mod with the class of damage that it is made for.</summary>
public sealed class WeaponModProduct : ShopEquipmentProduct
{
    [Setting] Image _dmgClassIcon = null!;

    [Inject] readonly ClassIconSO _classIconSo;
    [Inject] readonly WeaponModBlueprint _weaponModBlueprint;

    protected override void SetInfo()
    {
        base.SetInfo();
        _dmgClassIcon.Icon = _classIconSo.GetDMGClassIconWithType(_weaponModBlueprint[ID].GunType);
    }
}
