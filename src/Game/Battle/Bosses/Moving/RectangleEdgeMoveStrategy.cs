/*
 * Draws one point on the frame for each run and goes straight to it at its own set speed. The
 * path, not this strategy, remembers the last side, so strategies that share a path also share
 * that memory.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Goes straight to a place on the frame of its arena. Each run takes another side.</summary>
public sealed class RectangleEdgeMoveStrategy : AStraightMoveStrategy
{
    const float Near = 0.14f;

    [Setting] RectanglePath _path;
    [Setting("World units a second.")] float _speed = 12;
    [Setting("A part that aims at the squad meanwhile.")] Transform? _aimBody;
    [Inject] readonly PlayerTransform _playerTransform;

    Vector2 _destination;

    public override bool IsMoving => Vector2.Distance(Here, _destination) >= Near;

    public override void OnExecute() => _destination = _path.GetPointOnPath().Flat();

    public override Vector2 ComputeNextMovement(float deltaTime)
    {
        // Runs before the check for arrival, so the part keeps aiming while the body stands.
        if (_aimBody is not null) Heading.SnapTo(_aimBody, _playerTransform.GetPosition);
        return IsMoving ? Go(Vectors.Toward(Here, _destination, _speed * deltaTime) - Here) : Stand();
    }
}
