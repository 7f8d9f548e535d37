namespace Drellix.Game.Battle.Abilities;

/// <summary>Grenades end in a blast that stuns.</summary>
public sealed class NemesisPassive4() : APassiveAbility(VehicleConstants.NEMESIS, 4)
{
    protected override void OnCreated()
    {
        if (IsUnlockPassive) _kitValues.Of<NemesisGrenadeValues>().ExplodeDPS = GetStat(SkillConstants.NEMESIS_PS4);
    }
}
