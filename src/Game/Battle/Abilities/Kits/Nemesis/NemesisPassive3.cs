/*
 * Once unlocked, writes the extra seconds into the shared grenade values at creation; each grenade
 * adds them in SetActive.
 */
namespace Drellix.Game.Battle.Abilities;

/// <summary>Grenades last longer.</summary>
public sealed class NemesisPassive3() : APassiveAbility(VehicleConstants.NEMESIS, 3)
{
    protected override void OnCreated()
    {
        if (IsUnlockPassive) _kitValues.Of<NemesisGrenadeValues>().ExistTime = GetStat(SkillConstants.NEMESIS_PS3);
    }
}
