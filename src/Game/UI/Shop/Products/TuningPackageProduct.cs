namespace Drellix.Game.UI.Shop;

/// <summary>
/// The tuning pack. Each week it is presented in another way, so that there is always one card for it, never three for the
/// same thing.
/// </summary>
public abstract class TuningKitProduct : PackageProduct
{
    const int Ways = 3;

    protected override OfferKind Kind => OfferKind.TuningKitPack;

    /// <summary>Which of the ways, from 0.</summary>
    protected abstract int Way { get; }

    protected override bool IsShown => base.IsShown && TimeUtils.GetCurrentWeekNumber() % Ways == Way;
}

/// <summary>It stays in its place when the player has it.</summary>
public sealed class TuningPackageProduct : TuningKitProduct
{
    /// <summary>Where its message ends, in canvas units, and seconds.</summary>
    const float ToastEnd = -100, ToastRise = 0.4f, ToastStay = 1;

    protected override int Way => 0;

    protected override bool IsShown => base.IsShown || _userRecordManager.IsBoughtTuningKitPack();

    public override void Init()
    {
        base.Init();
        if (_userRecordManager.IsBoughtTuningKitPack()) ShowState(ScriptLocalization.claimed, "check", isOff: true);
    }

    protected override void OnClick_BuyProduct()
    {
        if (!_userRecordManager.IsBoughtTuningKitPack()) base.OnClick_BuyProduct();
        else ToastManager.Instance.ShowToast(ScriptLocalization.pack_already_been_bought, ToastEnd, ToastRise, ToastStay);
    }
}

public sealed class SuperSupplyPackageProduct : TuningKitProduct
{
    protected override int Way => 1;

    protected override void OnClick_BuyProduct() => _screenManager.OpenScreen<SupperSupplyPackagePresenter, BasePackageModel>(new BasePackageModel());
}

public sealed class EvoPackageProduct : TuningKitProduct
{
    protected override int Way => 2;

    protected override void OnClick_BuyProduct() => _screenManager.OpenScreen<EvoPackagePresenter, BasePackageModel>(new BasePackageModel());
}
