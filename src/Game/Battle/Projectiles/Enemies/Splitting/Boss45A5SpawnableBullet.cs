namespace Drellix.Game.Battle.Projectiles;

/// <summary>Plants bullets that split in their turn, and flies on through what it touches. A contact lets it plant nothing.</summary>
public sealed class Boss45A5SpawnableBullet : EnemySpawnableBullet
{
    [Setting("Goes through what it touches instead of ending there.")] bool _canPiercing = true;

    protected override void OnTriggerEnter(Contact contact)
    {
        ShowHit();
        if (contact.Other.IsSquad()) HitPlayer(contact.Other);
        if (!_canPiercing) PoolServices.DeSpawnBullet(this);
    }
}
