namespace Drellix.Game.Battle.Projectiles;

/// <summary>Where the parts and numbers of an escort's bullet stand, whatever vehicle is on the field.</summary>
public sealed class MinionRow
{
    [Setting("Row in the table of escorts.")] public WMGunType Type { get; private set; }

    [Setting("The rank in that row.")] public int Rank { get; private set; }
}
