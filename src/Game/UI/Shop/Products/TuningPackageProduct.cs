namespace Drellix.Game.UI.Shop;

/// <summary>The tuning pack stays in its place when the player has it.</summary>
public sealed class TuningPackageProduct : PackageProduct
{
    /// <summary>Where its message ends, in canvas units, and seconds.</summary>
    const float ToastEnd = -100, ToastRise = 0.4f, ToastStay = 1;

    [Setting("Shown while it can be had.")] UIRect _priceObj = null!;
    [Setting("Shown once the player has it.")] UIRect _tickObj = null!;

    protected override bool IsShown => true;

    public override void Init()
    {
        base.Init();
        bool isBought = _userRecordManager.IsBoughtTuningKitPack();
        _priceObj.Object.SetActive(!isBought);
        _tickObj.Object.SetActive(isBought);
    }

    protected override void OnClick_BuyProduct()
    {
        if (!_userRecordManager.IsBoughtTuningKitPack()) base.OnClick_BuyProduct();
        else ToastManager.Instance.ShowToast(ScriptLocalization.pack_already_been_bought, ToastEnd, ToastRise, ToastStay);
    }
}
