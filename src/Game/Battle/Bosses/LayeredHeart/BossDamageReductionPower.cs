namespace Drellix.Game.Battle.Bosses;

/// <summary>Cuts every hit by a share.</summary>
/// <param name="reductionPercentage">Percent.</param>
public sealed class BossDamageReductionPower(float reductionPercentage) : IBossDefendPower
{
    public float ReductionPercentage => reductionPercentage;

    public void Defend(float damageIncome, out float damageOutcome) => damageOutcome = damageIncome * (1 - reductionPercentage / 100);
}
