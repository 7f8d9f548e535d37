namespace Drellix.Game.UI.Garage;

/// <summary>A cell of the garage lists.</summary>
[Coming]
public abstract class BaseItem : Component;
