namespace Drellix.Game.UI.Battle;

/// <summary>Stops the battle while the player rests.</summary>
public sealed class UIPopupPausePresenter : ComingPresenter;
