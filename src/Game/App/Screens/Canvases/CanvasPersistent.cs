namespace Drellix.Game.App.Screens.Canvases;

/// <summary>A canvas that stays through all scenes.</summary>
public sealed class CanvasPersistent : PersistentSingleton<CanvasPersistent>;
