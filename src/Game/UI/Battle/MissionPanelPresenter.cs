namespace Drellix.Game.UI.Battle;

/// <summary>The resource missions.</summary>
public sealed class MissionPanelPresenter : ComingPresenter;
