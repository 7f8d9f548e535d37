namespace Drellix.Game.UI.Battle;

/// <summary>The map of the levels.</summary>
public sealed class SelectLevelPresenter : ComingPresenter;
