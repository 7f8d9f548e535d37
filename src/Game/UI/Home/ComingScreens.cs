namespace Drellix.Game.UI.Home;

// Screens that are still to be built; each moves to a file of its own then.

public sealed class UIPopupSettingPresenter : ComingPresenter;

public sealed class RatingPresenter : ComingPresenter;
