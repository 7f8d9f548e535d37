namespace Drellix.Game.UI.Base;

// Screens that are still to be built; each moves to a file of its own then.

public sealed class TechLabPresenter : ComingPresenter;

public sealed class PopupStaffReceiveCWPresenter : ComingPresenter;
