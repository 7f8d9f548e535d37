/*
 * Moves along a cubic curve from where it was created to the goal, facing the way it goes. Begin
 * draws new control points for each flight, and OnStep calls it again once the share of the flight
 * reaches 1.
 */
namespace Drellix.Game.DevTools.Stands;

/// <summary>Flies to a goal on a curve of its own, again and again.</summary>
public sealed class BezierFlight : Component
{
    [Setting("Where it flies.")] Transform _goal;
    [Setting("Seconds of a flight.")] float _time = 2;

    Vector3 _start, _first, _second;
    float _share;

    protected override void OnCreated()
    {
        _start = Transform.Position;
        Begin();
    }

    protected override void OnStep()
    {
        _share += World.Time.Delta / _time;
        var from = Transform.Position;
        // The cap at 1 makes the last step end exactly on the goal, which is read each step and
        // may move.
        var to = Vectors.Bezier(_start, _first, _second, _goal.Position, Math.Min(_share, 1));
        // Too short a move gives no direction to look in, so it is left out.
        if ((to - from).Length() > 1e-4f) Transform.Place(to, Rotations.Look(to - from, -Vector3.UnitZ));
        if (_share >= 1) Begin();
    }

    /// <summary>The curve bends to one side first, then to the other.</summary>
    void Begin()
    {
        _share = 0;
        var random = World.Random;
        var way = _goal.Position - _start;
        // At right angles to the way and level in z, on a random side; the way must not run
        // straight along z.
        var side = Vector3.Normalize(Vector3.Cross(way, Vector3.UnitZ)) * (random.Range(0, 2) == 0 ? 1 : -1);
        // For a way of 10 units this point lies 2 to 3 along it, and the second 6.5 to 7.5 on the
        // opposite side.
        _first = _start + way * random.Range(0.2f, 0.3f) + side * random.Range(0, 4f) - Vector3.UnitZ * random.Range(0, 2f);
        _second = _start + way * random.Range(0.65f, 0.75f) - side * random.Range(0, 2f) - Vector3.UnitZ * random.Range(0, 1f);
    }
}
