namespace Drellix.Game.UI.Shop;

/// <summary>Sells energy.</summary>
public sealed class RefillGasPresenter : ComingPresenter;
