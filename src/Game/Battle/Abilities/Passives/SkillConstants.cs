namespace Drellix.Game.Battle.Abilities;

/// <summary>Where the numbers of passives stand in their rows.</summary>
[Coming]
public static class SkillConstants
{
    /// <summary>Percent of its health below which another vehicle gets the Paladin's help.</summary>
    public const int PALADIN_PS3_CHECK_HEAL = 0;

    /// <summary>Percent of the damage that the Paladin then takes.</summary>
    public const int PALADIN_PS3_RECEIVE_DMG = 1;

    /// <summary>Percent of damage for each shield of the Apparition.</summary>
    public const int APPARITION_PS4 = 1;
}
