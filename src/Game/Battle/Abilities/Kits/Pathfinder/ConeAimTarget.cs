/*
 * AimTarget looks for enemies anew and puts marks on the nearest. GetNearestExcept only reads the
 * list that this look has left in _seen, so AimTarget has to run first for its answer to be fresh.
 * Hide frees the marks but keeps the list.
 */
namespace Drellix.Game.Battle.Abilities;

/// <summary>Finds and marks the enemies in a cone ahead. It looks along its forward axis.</summary>
[Partner]
public sealed class ConeAimTarget : Component
{
    [Setting("What is seen of the cone.")] SceneObject _effect;
    [Setting("Marks; no more targets are shown than there are.")] TransformFollower[] _targetFXs = [];
    [Setting("Degrees from side to side.")] float _aimAngle = 60;
    [Setting("World units.")] float _radius = 20;

    /// <summary>
    /// Sorted by distance, nearest first, once Look is done; both readers rely on that order.
    /// </summary>
    readonly List<(Transform Target, float Distance)> _seen = new(32);

    public void Aim() => _effect.Show();

    public void Hide()
    {
        _effect.Hide();
        foreach (var mark in _targetFXs) mark.Follow(null);
    }

    /// <summary>Puts marks on the nearest ones.</summary>
    /// <param name="others">They get marks only when nobody else is there.</param>
    public void AimTarget(int number, List<Transform> others)
    {
        Look();
        bool isAnyNew = GetNearestExcept(others) is not null;
        int marked = 0;
        // With number 3 and five marks, the three nearest that qualify get one, and the loop below
        // frees the other two.
        foreach (var (target, _) in _seen)
            if (marked < Math.Min(number, _targetFXs.Length) && !(isAnyNew && others.Contains(target))) _targetFXs[marked++].Follow(target);
        while (marked < _targetFXs.Length) _targetFXs[marked++].Follow(null);
    }

    /// <summary>Among those that were last seen.</summary>
    public Transform? GetNearestExcept(List<Transform> others)
    {
        // The first that is not excluded is also the nearest.
        foreach (var (target, _) in _seen)
            if (!others.Contains(target)) return target;
        return null;
    }

    void Look()
    {
        _seen.Clear();
        var from = Transform.Position.Flat();
        var ahead = Transform.Forward.Flat();
        foreach (var enemy in LevelManager.Instance.OnScreenEnemies)
        {
            if (enemy.IsDestroyed()) continue;
            var target = enemy.GetColliderTarget();
            var way = target.Position.Flat() - from;
            float distance = way.Length();
            // The angle is split to both sides: 60 degrees reach 30 to the left and 30 to the
            // right.
            if (distance > _radius || Vectors.AngleBetween(ahead, way) > _aimAngle / 2) continue;
            // The ray ends at the target, so only what stands between hides it. It comes last, for
            // those already within the cone.
            if (!World.Physics.Ray(from, way, distance, LevelServices.RAYCAST_OBSTACLE_N_CONSTRUCT, out _)) _seen.Add((target, distance));
        }
        _seen.Sort(static (one, other) => one.Distance.CompareTo(other.Distance));
    }
}
