namespace Drellix.Game.Battle.Projectiles;

static class PlayerShots
{
    /// <summary>A shot of the vehicle on the field, for whom the collider belongs to.</summary>
    /// <param name="debuff">What it leaves on those who live on.</param>
    /// <returns>Who was hit and lives on.</returns>
    public static ICombat? HitByShot(this SquadStats squad, Collider collider, float multiplier, Vector3 place, PlayerBulletDebuff? debuff = null)
    {
        if (collider.TryGetComponent<ICombat>() is not { } combat || combat.IsDestroyed()) return null;
        combat.TakeDamage(DamageServices.CreateDamageByPlayerShot(multiplier, squad.CurrentTotalStats, place));
        if (combat.IsDestroyed()) return null;
        debuff?.ApplyDebuff(combat);
        return combat;
    }
}
