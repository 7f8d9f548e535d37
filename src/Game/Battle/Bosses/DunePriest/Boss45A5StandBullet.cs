namespace Drellix.Game.Battle.Bosses;

/// <summary>Is planted by another bullet, stands there and splits in its turn. Whoever touches it is hurt, but does not end it.</summary>
public sealed class Boss45A5StandBullet : EnemySpawnableBullet, ISpawnedBullet
{
    public void SetUpBullet(EnemySpawnableBullet parent, Vector3 localOffsetPos, float offsetAngle, bool usingTransition)
    {
        parent.PlaceChild(this, localOffsetPos, offsetAngle, usingTransition);
        CustomShot();
    }

    public void CustomShot() => VlyUtil.ShotBullet(this, 0, MAngle);

    public override void UpdateMove(float deltaTime)
    {
        if (!_shooting) return;
        _selfTimeCount += deltaTime;
        ResolveRelease();
    }

    protected override void OnTriggerEnter(Contact contact)
    {
        ShowHit();
        if (!contact.Other.IsSquad()) return;
        HitPlayer(contact.Other);
        if (Splits(BulletSpawnedTime.OnTriggerPlayer)) SpawnBullet();
    }
}
