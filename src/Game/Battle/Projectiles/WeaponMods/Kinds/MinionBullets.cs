/*
 * Gives projectile, lob, ray and continuous ray a variant each that takes its data from a
 * blueprint, looked up by gun type and then by rank. The lookup happens in OnCreated; flight,
 * casting and contacts stay with the base classes.
 */
namespace Drellix.Game.Battle.Projectiles;

// Bullets of escorts. Their parts and numbers stand in the table of the escorts, whatever vehicle is on the field.

public sealed class MinionProjectile : AWMProjectile
{
    [Setting("Row in the table of escorts.")] WMGunType _minionType;
    [Setting("The rank in that row.")] int _minionRank;
    [Inject] readonly PrisonerMinionGunBlueprint _prisonerMinionGunBlueprint;

    protected override void OnCreated()
    {
        // Comes before base.OnCreated, so that the inherited set-up already finds the bullet tied
        // to its row. The blueprint must be injected by then.
        BelongTo(_minionType, _prisonerMinionGunBlueprint[_minionType].GunRankCollection.GetDataByRank(_minionRank));
        base.OnCreated();
    }
}

public sealed class MinionBezierBullet : AWMBezierBullet
{
    [Setting("Row in the table of escorts.")] WMGunType _minionType;
    [Setting("The rank in that row.")] int _minionRank;
    [Inject] readonly PrisonerMinionGunBlueprint _prisonerMinionGunBlueprint;

    protected override void OnCreated()
    {
        BelongTo(_minionType, _prisonerMinionGunBlueprint[_minionType].GunRankCollection.GetDataByRank(_minionRank));
        base.OnCreated();
    }
}

/// <summary>
/// Shooting and the rays that go on from it are those of AWMRay; only the source of the data
/// differs.
/// </summary>
public sealed class MinionRay : AWMRay
{
    [Setting("Row in the table of escorts.")] WMGunType _minionType;
    [Setting("The rank in that row.")] int _minionRank;
    [Inject] readonly PrisonerMinionGunBlueprint _prisonerMinionGunBlueprint;

    protected override void OnCreated()
    {
        BelongTo(_minionType, _prisonerMinionGunBlueprint[_minionType].GunRankCollection.GetDataByRank(_minionRank));
        base.OnCreated();
    }
}

public sealed class MinionContinuousRay : AWMContinuousRay
{
    [Setting("Row in the table of escorts.")] WMGunType _minionType;
    [Setting("The rank in that row.")] int _minionRank;
    [Inject] readonly PrisonerMinionGunBlueprint _prisonerMinionGunBlueprint;

    protected override void OnCreated()
    {
        // The same order as in the other kinds: row first, inherited set-up after.
        BelongTo(_minionType, _prisonerMinionGunBlueprint[_minionType].GunRankCollection.GetDataByRank(_minionRank));
        base.OnCreated();
    }
}
