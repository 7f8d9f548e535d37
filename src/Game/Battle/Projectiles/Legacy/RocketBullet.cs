/*
 * A rocket that picks one target on screen by nearness and priority, then leaves the turning to
 * its flight. UpdateMove seeks until a target is locked; Burst sends out up to two pairs of parts.
 */
namespace Drellix.Game.Battle.Projectiles;

/// <summary>Looks for a target by itself, and parts into smaller ones as it bursts.</summary>
public sealed class RocketBullet : YariRocketBullet
{
    /// <summary>Degrees a second.</summary>
    const float HomingSpeed = 320;

    /// <summary>How much nearness counts at most; beyond that the priority of the tables decides.</summary>
    const float MostNearness = 3.5f;

    [Setting("Turns after the best target near it.")] bool m_detectTarget = true;
    [Setting("World units.")] float _rangeDetect = 10;
    [Setting("Degrees from one part to the next.")] float _angleSplit = 30;
    [Setting("Template of two more parts, which leave at twice that angle.")] SceneObject? _bulletSplit2;

    bool _targetLock;

    public override void SetActive(bool isActive)
    {
        base.SetActive(isActive);
        _targetLock = false;
        // A rocket without parts lives twice as long. This must follow the base call, which sets
        // the time anew.
        if (isActive && _splitBullet is null) AutoReleaseTime *= 2;
    }

    public override void UpdateMove(float deltaTime)
    {
        if (_shooting && m_detectTarget && !_targetLock && !IsHarmless) Seek();
        base.UpdateMove(deltaTime);
    }

    protected override void Burst()
    {
        base.Burst();
        SplitToSides(_splitBullet, _angleSplit);
        SplitToSides(_bulletSplit2, _angleSplit * 2);
    }

    void Seek()
    {
        float best = -1;
        foreach (var enemy in LevelManager.Instance.OnScreenEnemies)
        {
            var target = enemy.GetColliderTarget();
            float distance = Vector2.Distance(target.Position.Flat(), Transform.Position.Flat());
            // At distance 4 with a range of 10, nearness gives 10 / 4 / 1.5, about 1.67. It stops
            // rising closer than about 1.9.
            float score = Math.Clamp(_rangeDetect / MathF.Max(distance, 0.1f) / 1.5f, 0, MostNearness) + enemy.Priority;
            // Range is measured to the enemy's edge. On a tie the earlier enemy stays.
            if (distance - enemy.EnemySize >= _rangeDetect || score <= best) continue;
            best = score;
            _targetLock = true;
            // Called at each new best, so the last call names the best target.
            _flight.TurnAfter(target, HomingSpeed);
        }
    }
}
