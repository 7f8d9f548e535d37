namespace Drellix.Game.Battle.Bosses;

/// <summary>Breaks apart at its moment, or at what it touches before; a flash of lightning joins the first two parts.</summary>
public sealed class Boss45A3SpawnableBullet : EnemySpawnableBullet
{
    [Setting("Template of the lightning; none without one.")] SceneObject? _lightningConnector;

    /// <summary>Nothing but the parts flies on.</summary>
    public override void SpawnBullet()
    {
        base.SpawnBullet();
        PoolServices.DeSpawnBullet(this);
    }

    protected override void OnSplit(List<VlyBullet> children)
    {
        if (_lightningConnector is null || children.Count < 2) return;
        PoolServices.SpawnObject(_lightningConnector, Transform.Position).Object.Get<LightningOnActiveTarget>()?
            .SetUpPoints(children[0].Transform, children[1].Transform);
    }

    protected override bool ResolveRelease() => base.ResolveRelease() || !_shooting;

    protected override void OnTriggerEnter(Contact contact)
    {
        ShowHit();
        if (contact.Other.IsSquad()) HitPlayer(contact.Other);
        SpawnBullet();
    }
}
