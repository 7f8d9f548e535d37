namespace Drellix.Game.UI.Garage.Panels;

/// <summary>What the card of an equipment panel tells about an item.</summary>
/// <param name="Id">Key of its table.</param>
/// <param name="Level">From 0.</param>
/// <param name="Value">What it adds to the vehicle.</param>
/// <param name="ValueIcon">What that value is.</param>
public readonly record struct ItemFacts(int Id, string Name, int Level, int Stars, string Value, string Description, string? ValueIcon = "attack");
