using Drellix.Game.UI.Home;

namespace Drellix.Game.UI.Shop;

/// <summary>The attendance pack. While its days run it leads to their calendar, and its dot tells of a reward.</summary>
public sealed class AttendancePackageProduct : PackageProduct
{
    [Setting("The red dot.")] UIRect _notify;

    protected override OfferKind Kind => OfferKind.AttendancePack;

    protected override bool IsShown => true;

    public override void Init()
    {
        base.Init();
        if (!_specialIAPHandler.IsAttendancePackAvailableForSale()) ShowState(ScriptLocalization.check_in, icon: null, isOff: false);
        _notify.Object.SetActive(_specialIAPHandler.IsAttendanceRewardEnable());
    }

    protected override void OnClick_BuyProduct()
    {
        if (_specialIAPHandler.IsAttendancePackAvailableForSale()) base.OnClick_BuyProduct();
        else _screenManager.OpenScreen<CheckAttendancePresenter>();
    }
}
