/*
 * Guards each enemy that enters and ties it to the ore with a link and a shield from the pool.
 * _wards holds one entry for each Guard still to be undone, and every way out, be it leaving,
 * vanishing or the ore being disabled, goes through Release. OnFrame keeps link and shield on the
 * moving enemy.
 */
namespace Drellix.Game.Battle.Level;

/// <summary>Keeps all harm from the enemies around it, until it is broken or they leave.</summary>
public sealed class ShieldingOre : AHazardGround
{
    /// <summary>World units above the ground.</summary>
    const float LinkHeight = 0.3f;

    [Setting("From the ore to each of them, one unit long along its forward axis.")] SceneObject _link;
    [Setting("The shield around each unit that it guards.")] SceneObject _shield;

    readonly List<Ward> _wards = [];

    protected override void OnEnemyEntered(BaseEnemy enemy)
    {
        enemy.Guard();
        var link = PoolServices.SpawnObject(_link, Transform.Position);
        var shield = PoolServices.SpawnObject(_shield, enemy.Transform.Position, GameServices.RotIdentity);
        _wards.Add(new Ward(enemy, link, shield));
    }

    protected override void OnEnemyLeft(BaseEnemy enemy)
    {
        int at = _wards.FindIndex(ward => ward.Enemy == enemy);
        // The enemy may have been released already by OnFrame; then there is no ward left to undo.
        if (at >= 0) Release(at);
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        // Backwards, since Release removes the entry and shifts those after it.
        for (int i = _wards.Count - 1; i >= 0; i--) Release(i);
    }

    protected override void OnFrame()
    {
        for (int i = _wards.Count - 1; i >= 0; i--)
        {
            var (enemy, link, shield) = _wards[i];
            if (!IsThere(enemy))
            {
                Release(i);
                continue;
            }
            shield.Position = enemy.Transform.Position;
            var way = (enemy.Transform.Position - Transform.Position).WithZ(0);
            // An enemy right on the ore gives no direction to look in, so the link stays as it
            // was.
            if (!way.HasDirection()) continue;
            link.Place(Transform.Position - Vector3.UnitZ * LinkHeight, Rotations.Look(way, -Vector3.UnitZ));
            // The link is one unit long, so an enemy 3 units away gives a scale of 3.
            link.LocalScale = new Vector3(1, 1, way.Length());
        }
    }

    void Release(int at)
    {
        var (enemy, link, shield) = _wards[at];
        _wards.RemoveAt(at);
        if (enemy.IsAlive()) enemy.Unguard();
        PoolServices.DeSpawnObject(link.Object);
        PoolServices.DeSpawnObject(shield.Object);
    }

    readonly record struct Ward(BaseEnemy Enemy, Transform Link, Transform Shield);
}
