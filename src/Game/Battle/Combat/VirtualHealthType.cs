namespace Drellix.Game.Battle.Combat;

/// <summary>Where extra health comes from.</summary>
public enum VirtualHealthType { FromAbility, FromHealingPower }
