namespace Drellix.Game.Battle.Bosses;

/// <summary>Its special shots are walls.</summary>
public sealed class Boss105Shooting : Boss05Phase1Shotting;
