namespace Drellix.Game.UI.Battle;

/// <summary>What the screens of the missions share.</summary>
public abstract class BaseMissionPresenter : ComingPresenter;
