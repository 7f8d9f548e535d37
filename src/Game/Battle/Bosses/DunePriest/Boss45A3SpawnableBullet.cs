namespace Drellix.Game.Battle.Bosses;

/// <summary>Splits at its end; a flash of lightning joins the first two children.</summary>
public sealed class Boss45A3SpawnableBullet : EnemySpawnableBullet
{
    [Setting("Template of the lightning; none without one.")] SceneObject? _lightningConnector;

    protected override void OnSplit(List<VlyBullet> children)
    {
        if (_lightningConnector is null || children.Count < 2) return;
        PoolServices.SpawnObject(_lightningConnector, Transform.Position).Object.Get<LightningOnActiveTarget>()?
            .SetUpPoints(children[0].Transform, children[1].Transform);
    }
}
