namespace Drellix.Game.Battle.Abilities;

/// <summary>Walks over all that a drone may aim at, and keeps the best. What is near counts more, as with the squad's guns.</summary>
/// <param name="range">World units.</param>
public struct DroneTargetChoice(Vector2 from, float range, int blockMask)
{
    float _bestScore = -1;

    /// <summary>Neither walls nor distance count.</summary>
    public bool SeesAll { get; init; }

    /// <summary>Another drone aims at it.</summary>
    public Transform? Spared { get; init; }

    public HashSet<Transform>? Avoided { get; init; }

    /// <summary>Is filled with the best ones.</summary>
    public DroneTargetList? Ranking { get; init; }

    public Transform? Target { get; private set; }

    /// <summary>Radius of the target in world units.</summary>
    public float Size { get; private set; }

    public void LookAtAll(LevelManager level)
    {
        foreach (var enemy in level.OnScreenEnemies)
            if (!enemy.IsDestroyed()) Consider(enemy.GetColliderTarget(), enemy.EnemySize, enemy.Priority);
        foreach (var construct in level.OnScreenConstructs) Consider(construct.ColliderTarget, construct.Size, construct.Priority);
    }

    void Consider(Transform target, float size, float priority)
    {
        if (target == Spared || Avoided?.Contains(target) == true) return;
        float distance = 1;
        if (!SeesAll)
        {
            var way = target.Position.Flat() - from;
            distance = way.Length();
            if (distance - size >= range || World.Current.Physics.Ray(from, way, distance, blockMask, out _)) return;
        }
        float score = TargetChoice.Score(range, distance, priority);
        Ranking?.Insert(target, size, score);
        if (score <= _bestScore) return;
        _bestScore = score;
        Target = target;
        Size = size;
    }
}
