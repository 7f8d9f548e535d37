/*
 * Chooses a target afresh on each search, without holding on to the last one. FindTarget passes
 * enemies and then constructs to Consider, which compares scores and keeps the best in fields.
 * HasTarget follows from Target, so the two cannot disagree.
 */
namespace Drellix.Game.Battle.Squad;

/// <summary>The best target in range and in sight: near ones count more, up to a limit within which the priority of the tables decides.</summary>
[Coming]
public sealed class RegularAiming : IAiming
{
    /// <summary>From the middle of a vehicle to its gun, up the map.</summary>
    const float GunOffset = 1.2f;

    float _bestScore;

    public bool HasTarget => Target is not null;

    public Transform? Target { get; private set; }

    public void FindTarget(Vector3 currentPosition, float range, int layerMask, string exceptionTag)
    {
        Target = null;
        // Below any nearness, so a first target of priority 0 is taken.
        _bestScore = -1;
        var from = currentPosition.Flat() + new Vector2(0, GunOffset);
        foreach (var enemy in LevelManager.Instance.OnScreenEnemies)
            if (!enemy.IsDestroyed()) Consider(enemy.GetColliderTarget(), enemy.EnemySize, enemy.Priority);
        foreach (var construct in LevelManager.Instance.OnScreenConstructs) Consider(construct.ColliderTarget, construct.Size, construct.Priority);

        void Consider(Transform target, float size, float priority)
        {
            var way = target.Position.Flat() - from;
            float distance = way.Length();
            if (distance - size >= range) return;
            // With range 9 and priority 0, a target at 3 scores 9 / 3 / 1.5 = 2, and one at 1 or
            // nearer scores the full 6.
            float score = Math.Clamp(range / distance / 1.5f, 0, 6) + priority;
            // Equal scores keep the earlier target. The ray is cast only for a better one.
            if (score <= _bestScore || IsBlocked(from, way, distance, layerMask, exceptionTag)) return;
            _bestScore = score;
            Target = target;
        }
    }

    public void RotationToTarget(Transform rotator, Vector3 targetPosition) => rotator.Rotation = Heading.OfUnit(rotator.Position - targetPosition);

    public void RestRotation(Transform rotator, Quaternion restRotation) => rotator.LocalRotation = restRotation;

    /// <summary>
    /// An empty tag lets any hit block.
    /// </summary>
    static bool IsBlocked(Vector2 from, Vector2 way, float distance, int layerMask, string exceptionTag) =>
        World.Current.Physics.Ray(from, way, distance, layerMask, out var hit) && (exceptionTag.Length == 0 || hit.Object.Tag != exceptionTag);
}
