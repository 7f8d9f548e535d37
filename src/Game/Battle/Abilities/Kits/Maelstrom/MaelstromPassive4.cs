/*
 * Stores the stat as a fraction, so 30 becomes 0.3; while locked, the share stays 0 and resting
 * shots release no lightning.
 */
namespace Drellix.Game.Battle.Abilities;

/// <summary>Weaker lightning also while the skill rests.</summary>
public sealed class MaelstromPassive4() : APassiveAbility(VehicleConstants.MAELSTROM, 4)
{
    [Setting] MainMaelstromAbility _maelstromAbility;

    protected override void OnCreated()
    {
        if (IsUnlockPassive) _maelstromAbility.PassiveShare = GetStat(SkillConstants.MAELSTROM_PS4) / 100;
    }
}
