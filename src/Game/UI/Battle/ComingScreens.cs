namespace Drellix.Game.UI.Battle;

// Screens that are still to be built; each moves to a file of its own then.

public sealed class MissionHUDPresenter : ComingPresenter;

public sealed class IntroPresenter : ComingPresenter;
