namespace Drellix.Game.UI.Battle;

/// <summary>A mission level in its list.</summary>
[Coming]
public class LevelItemView : Component;
