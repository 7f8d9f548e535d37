/*
 * Replaces both values instead of adding to them. SetUpConfigAbility assigns ProcCd too, so Buff
 * has to come later for the shorter wait to last.
 */
namespace Drellix.Game.Battle.Abilities;

/// <summary>Lightning leaps to more targets and comes more often.</summary>
public sealed class MaelstromPassive3() : AAlivePassive(VehicleConstants.MAELSTROM, 3)
{
    [Setting] MainMaelstromAbility _maelstromAbility;
    [Setting] MaelstromLightning _maelstromLightning;

    protected override void Buff()
    {
        _maelstromLightning.BonusBounces = (int)GetStat(SkillConstants.MAELSTROM_PS3_BOUNCE_TIMES);
        _maelstromAbility.ProcCd = GetStat(SkillConstants.MAELSTROM_PS3_CD);
    }
}
