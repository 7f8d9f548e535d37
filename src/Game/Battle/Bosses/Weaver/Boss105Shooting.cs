namespace Drellix.Game.Battle.Bosses;

/// <summary>Some slow shots at the squad, of which every few are walls.</summary>
public sealed class Boss105Shooting : Boss05Phase1Shotting;
