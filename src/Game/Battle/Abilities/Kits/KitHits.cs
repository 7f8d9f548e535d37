namespace Drellix.Game.Battle.Abilities;

/// <summary>The harm that kits of vehicles do.</summary>
public static class KitHits
{
    /// <param name="vehicleID">Whose kit it is.</param>
    /// <param name="multiplyDps">Damage as a share of what that vehicle does in a second.</param>
    public static DamageInfo GetKitHit(this SquadStats stats, IndexDriver driver, int vehicleID, float multiplyDps)
    {
        int slot = driver.TryGetSlotByVehicleMapID(vehicleID);
        return new DamageInfo(stats.GetDPSAtSlot(slot) * multiplyDps, 0, stats.GetTotalStatsAtSlot(slot)?.damageClass ?? WMGunType.Neutral);
    }
}

/// <summary>Hurts all that stands in a circle.</summary>
public sealed class AreaHit
{
    const int MostHits = 32;

    readonly CastHit[] _hits = new CastHit[MostHits];

    /// <param name="radius">World units.</param>
    public void Strike(Vector2 centre, float radius, int layers, in DamageInfo damage)
    {
        int count = World.Current.Physics.CircleOverlap(centre, radius, layers, _hits);
        for (int i = 0; i < count; i++) _hits[i].Collider.TryGetComponent<ICombat>()?.TakeDamage(damage);
    }
}
