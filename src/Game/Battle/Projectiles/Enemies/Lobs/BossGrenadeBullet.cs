namespace Drellix.Game.Battle.Projectiles;

/// <summary>Tumbles through the air, and hurts whatever of the squad stands where it lands.</summary>
public class BossGrenadeBullet : ACurveMissile
{
    public BossGrenadeBullet()
    {
        _sqrtRange = 2;
        _acceleration = 0;
        _rotateSpeed = new Vector3(5, 9, 5);
    }

    protected override void Hurt() => BulletServices.DealExplodeDamage(_bullet.Position, MathF.Sqrt(_sqrtRange), _bulletDamage);
}
