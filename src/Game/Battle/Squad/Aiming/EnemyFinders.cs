/*
 * Searches the enemies and constructs on screen for shots already under way: one class picks a
 * single next target, the other gathers what a blast reaches. Both measure on the flat map and
 * subtract the target's size, so its edge counts and not its middle. The first keeps ids between
 * calls: its user adds the id of each object already hit, searches, and resets it before a new
 * chain begins. The second holds no state and fills a list that the caller owns.
 */
namespace Drellix.Game.Battle.Squad;

/// <summary>Chooses the next target of a bullet that goes on from one to the other, and takes none twice.</summary>
public sealed class EnemyExceptIDFinder
{
    readonly List<int> _exceptionInstanceID = new(10);

    public Transform? Target { get; private set; }

    public bool HasTarget { get; private set; }

    public void ResetSelector()
    {
        Target = null;
        HasTarget = false;
        _exceptionInstanceID.Clear();
    }

    /// <param name="id">Of the object that carries the collider.</param>
    public void AddExceptionInstanceID(int id)
    {
        if (!_exceptionInstanceID.Contains(id)) _exceptionInstanceID.Add(id);
    }

    public void FindTarget(Vector3 currentPosition, float range, int blockSightLayer)
    {
        // Target is not cleared here, so after a search without result it still holds the earlier
        // find; HasTarget tells whether it counts.
        HasTarget = false;
        // Lies below the lowest nearness, which is 0, so that a far target of priority 0 can still
        // win.
        float best = -1;
        var from = currentPosition.Flat();
        foreach (var enemy in LevelManager.Instance.OnScreenEnemies)
            if (!enemy.IsDestroyed()) Consider(enemy.GetColliderTarget(), enemy.EnemySize, enemy.Priority);
        foreach (var construct in LevelManager.Instance.OnScreenConstructs) Consider(construct.ColliderTarget, construct.Size, construct.Priority);

        void Consider(Transform target, float size, float priority)
        {
            if (_exceptionInstanceID.Contains(target.Object.Id)) return;
            var way = target.Position.Flat() - from;
            float distance = way.Length();
            float score = TargetChoice.Score(range, distance, priority);
            // The ray comes last, so it is cast only for a target that would win. With range 6, a
            // target of size 1 at 6.5 passes, as 5.5 is below 6.
            if (distance - size >= range || score <= best || World.Current.Physics.Ray(from, way, distance, blockSightLayer, out _)) return;
            best = score;
            Target = target;
            HasTarget = true;
        }
    }
}

public static class EnemyInRangeFinder
{
    /// <summary>All that a blast reaches. Nothing gives cover.</summary>
    /// <param name="found">Is filled anew.</param>
    public static void FindInRange(Vector3 currentPosition, float range, List<(ICombat Combat, Vector3 Position)> found)
    {
        found.Clear();
        var from = currentPosition.Flat();
        foreach (var enemy in LevelManager.Instance.OnScreenEnemies)
        {
            var place = enemy.GetColliderTarget().Position;
            if (!enemy.IsDestroyed() && Vector2.Distance(from, place.Flat()) - enemy.EnemySize < range) found.Add((enemy, place));
        }
        foreach (var construct in LevelManager.Instance.OnScreenConstructs)
        {
            float distance = Vector2.Distance(from, construct.Transform.Position.Flat());
            // Reach is measured to the construct's own transform, but the place reported is that
            // of its collider target.
            if (!construct.IsDestroyed() && distance - construct.Size < range) found.Add((construct, construct.ColliderTarget.Position));
        }
    }
}
