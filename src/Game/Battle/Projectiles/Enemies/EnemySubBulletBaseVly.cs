namespace Drellix.Game.Battle.Projectiles;

/// <summary>Has the harm of its table, but a speed and a time of its own.</summary>
public sealed class EnemySubBulletBaseVly : EnemyBulletBaseVly
{
    [Setting("World units a second.")] float _flySpeed = 5;
    [Setting("Seconds.")] float _lifeTime = 2;

    public override void SetActive(bool isActive)
    {
        base.SetActive(isActive);
        _speed = _flySpeed;
        AutoReleaseTime = _lifeTime;
    }
}
