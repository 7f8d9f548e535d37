/*
 * Init puts the unit on its first point, which must be a valid index.
 */
namespace Drellix.Game.Battle.Strategies;

/// <summary>Walks a round from point to point, with rests.</summary>
public sealed class AgentPatronMoveStrategy : AAgentWanderStrategy
{
    [Setting] PatronPath _patron;
    [Setting("The point at which it begins, counted from 0.")] int _firstPoint;

    int _next;

    public override void Init()
    {
        _next = _firstPoint;
        _base.Transform.Position = _patron.PatronPoints[_next];
    }

    protected override Vector3 ChooseGoal()
    {
        // Advances before reading, so the first goal is the point after _firstPoint; of three
        // points, 2 leads to 0.
        _next = (_next + 1) % _patron.PatronPoints.Length;
        return _patron.PatronPoints[_next];
    }
}
