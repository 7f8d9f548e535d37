namespace Drellix.Game.UI.Shop;

// Screens that are still to be built; each moves to a file of its own then.

public sealed class FirstLoginIntervalPresenter : ComingPresenter;

public sealed class GachaPanelPresenter : ComingPresenter;

public sealed class BattlePassPresenter : ComingPresenter;

public sealed class PopupVipPresenter : ComingPresenter;
