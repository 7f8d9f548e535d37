namespace Drellix.Game.Battle.Projectiles;

/// <summary>Comes out of another bullet, and may part once more.</summary>
public class SpawnedBullet : PlayerBullet
{
    [Setting("Degrees to each side.")] float _angleSplit = 30;

    Collider? _exceptCollider2D;

    /// <summary>It passes this one until it has touched another.</summary>
    public void SetExceptCollider(Collider? collider) => _exceptCollider2D = collider;

    public override void SetActive(bool isActive)
    {
        base.SetActive(isActive);
        _exceptCollider2D = null;
    }

    public void CustomShot(float angle) => VlyUtil.ShotBullet(this, _speed, angle);

    protected override void SpawnSplitBullet() => SplitToSides(_splitBullet, _angleSplit);

    protected override void OnTriggerEnter(Contact contact)
    {
        if (contact.Other == _exceptCollider2D) return;
        _exceptCollider2D = null;
        base.OnTriggerEnter(contact);
    }
}
