/*
 * Dashes straight along the facing it starts with, for a set distance or until shortly before an
 * obstacle. OnExecute measures the way once with a ray; HasArrived feels ahead again in each step,
 * so an obstacle that comes in later stops it too.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Runs where it looks, and stops early before a wall.</summary>
public sealed class DashForwardMoveStrategy : ADashMoveStrategy
{
    [Setting("World units that it runs.")] float _threshHoldDistance = 10;
    [Setting("World units that must be free ahead of it.")] float _clearance = 1;
    [Setting("Layers that stop it, as a mask.")] int _layerMask = 1 << Layers.Obstacle;

    Vector2 _startPos;

    protected override bool HasArrived => Vector2.Distance(_startPos, Here) >= Vector2.Distance(_startPos, Goal) || IsBlocked(_clearance, out _);

    public override void OnExecute()
    {
        base.OnExecute();
        _startPos = Here;
        // With the defaults the ray is 11 long: a hit at 6 leaves a way of 5, and one at 0.5
        // leaves none.
        float way = IsBlocked(_threshHoldDistance + _clearance, out float free) ? MathF.Max(0, free - _clearance) : _threshHoldDistance;
        GoTo(_startPos + Ahead * way);
    }

    bool IsBlocked(float length, out float free)
    {
        bool isBlocked = World.Physics.Ray(Here, Ahead, length, _layerMask, out var hit);
        free = isBlocked ? Vector2.Distance(Here, hit.Point) : length;
        return isBlocked;
    }
}
