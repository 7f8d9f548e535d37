namespace Drellix.Game.UI.Battle;

/// <summary>One floating number of damage.</summary>
[Coming]
public sealed class UITextDamage : Component;
