namespace Drellix.Game.UI.Shop;

/// <summary>The shop over another screen.</summary>
public sealed class ScreenShopPresenter : ComingPresenter;
