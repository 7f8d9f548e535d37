namespace Drellix.Game.UI.Garage;

// Screens that are still to be built; each moves to a file of its own then.

public sealed class InfoCarPresenter : ComingPresenter;

public sealed class SkillInfoPresenter : ComingPresenter;
