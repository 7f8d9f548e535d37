namespace Drellix.Game.UI.Shop;

// Screens that are still to be built; each moves to a file of its own then.

public sealed class StarterPackagePresenter : ComingPresenter;

public sealed class StarterPackage2Presenter : ComingPresenter;

public sealed class PackageAttendancePresenter : ComingPresenter;

public sealed class PackageBasePresenter : ComingPresenter;

public sealed class EquipmentEnhancePackagePresenter : ComingPresenter;

public sealed class TuningPackagePresenter : ComingPresenter;

public sealed class SpecialCashPackagePresenter : ComingPresenter;

public sealed class PackageChapterCompletionPresenter : ComingPresenter;

public sealed class PopupRewardWithAdsPresenter : ComingPresenter;

public sealed class PopupDailyAdsPackPresenter : ComingPresenter;

public sealed class ShopGemPresenter : ComingPresenter;
