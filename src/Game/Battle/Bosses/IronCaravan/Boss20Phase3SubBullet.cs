namespace Drellix.Game.Battle.Bosses;

/// <summary>Goes out after a time of its own.</summary>
public sealed class Boss20Phase3SubBullet : EnemyBulletBaseVly
{
    [Setting("Seconds.")] float _lifeTime = 1.6f;

    public override void SetActive(bool isActive)
    {
        base.SetActive(isActive);
        AutoReleaseTime = _lifeTime;
    }
}
