namespace Drellix.Game.UI.Garage;

/// <summary>A node button of a tuning map.</summary>
[Coming]
public class TuningNode : Component;
