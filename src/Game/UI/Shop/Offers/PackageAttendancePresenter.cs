using Drellix.Game.UI.Home;

namespace Drellix.Game.UI.Shop;

/// <summary>Some cash now and some on each of the days that follow. Its calendar opens after the purchase.</summary>
[PopupInfo("PackageAttendance", isCloseWhenTapOutside: true)]
public sealed class PackageAttendancePresenter(SignalBus signalBus) : BasePackagePresenter<BasePackageModel>(signalBus)
{
    protected override Offer Offer => new(OfferKind.AttendancePack);

    protected override void OnPurchaseSuccess() => ShowCash(() => _screenManager.OpenScreen<CheckAttendancePresenter>());
}
