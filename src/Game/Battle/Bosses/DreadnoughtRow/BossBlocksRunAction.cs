namespace Drellix.Game.Battle.Bosses;

/// <summary>Lets some turrets run a phase of their scripts, until a condition holds.</summary>
public sealed class BossBlocksRunAction : AFragmentsRunAction<BossBlockFragment>;
