namespace Drellix.Game.Battle.Squad;

/// <summary>
/// Walks over all that guns may aim at, and keeps the best: near targets count more, up to a limit within which the priority of
/// the tables decides. Of equal ones the earlier stays, and enemies come before constructs.
/// </summary>
public struct TargetChoice(Vector2 from, float range, int layerMask, string exceptionTag)
{
    /// <summary>How much nearness counts at most.</summary>
    const float MostNearness = 6;

    float _bestScore = -1;

    /// <summary>Casts a circle in place of a line, in world units.</summary>
    public float SightRadius { get; init; }

    /// <summary>Somebody could be hit, chosen or not.</summary>
    public bool IsAnyThere { get; private set; }

    public Transform? Target { get; private set; }

    public ICombat? Combat { get; private set; }

    /// <summary>Hears of each target that could be hit, with its score.</summary>
    public Action<Transform, float>? Seen { get; init; }

    public static float Score(float range, float distance, float priority) => Math.Clamp(range / distance / 1.5f, 0, MostNearness) + priority;

    public void LookAtAll(List<BaseEnemy> enemies)
    {
        foreach (var enemy in enemies)
            if (!enemy.IsDestroyed()) Consider(enemy);
        foreach (var construct in LevelManager.Instance.OnScreenConstructs) Consider(construct);
    }

    void Consider(BaseEnemy enemy)
    {
        var target = enemy.GetColliderTarget();
        var way = target.Position.Flat() - from;
        float distance = way.Length();
        if (distance - enemy.EnemySize >= range || IsBlocked(way, distance, exceptionTag)) return;
        Take(target, target, enemy, Score(range, distance, enemy.Priority));
    }

    /// <summary>Nothing covers for a construct.</summary>
    void Consider(ADestroyableConstruct construct)
    {
        var way = construct.Transform.Position.Flat() - from;
        float distance = way.Length();
        if (distance - construct.Size >= range || IsBlocked(way, distance, "")) return;
        Take(construct.ColliderTarget, construct.Transform, construct, Score(range, distance, construct.Priority));
    }

    void Take(Transform target, Transform key, ICombat combat, float score)
    {
        IsAnyThere = true;
        Seen?.Invoke(key, score);
        if (score <= _bestScore) return;
        _bestScore = score;
        Target = target;
        Combat = combat;
    }

    readonly bool IsBlocked(Vector2 way, float distance, string exception)
    {
        var physics = World.Current.Physics;
        CastHit hit;
        bool isHit = SightRadius > 0
            ? physics.CircleCast(from, SightRadius, way, distance, layerMask, out hit)
            : physics.Ray(from, way, distance, layerMask, out hit);
        return isHit && (exception.Length == 0 || hit.Object.Tag != exception);
    }
}
