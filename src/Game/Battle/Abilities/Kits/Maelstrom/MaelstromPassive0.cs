namespace Drellix.Game.Battle.Abilities;

/// <summary>How much the lightning hurts; from the beginning.</summary>
public sealed class MaelstromPassive0() : APassiveAbility(VehicleConstants.MAELSTROM, 0)
{
    [Setting] MainMaelstromAbility _maelstromAbility;

    protected override void OnCreated() => _maelstromAbility.PercentDamage = GetStat(SkillConstants.MAELSTROM_PS0) / 100;
}
