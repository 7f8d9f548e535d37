/*
 * Picks one place near the squad in OnExecute and walks straight there, without following the
 * squad afterwards. IsMoving is worked out from the distance left, so arrival needs no flag.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Goes to a place near the squad.</summary>
public sealed class MoveToRandomPointAroundPlayer : AStraightMoveStrategy
{
    /// <summary>World units at which it has arrived.</summary>
    const float Near = 0.3f;

    [Setting("World units from the squad, at most.")] float _radius = 8;
    [Setting("It stays inside.")] RectanglePath? _limit;
    [Inject] readonly PlayerTransform _playerTransform;

    Vector2 _newPosition;

    public override bool IsMoving => Vector2.Distance(Here, _newPosition) >= Near;

    public override void OnExecute()
    {
        var place = _playerTransform.GetPosition.Flat() + World.Random.InDisc() * _radius;
        // Clamping may shift the place, so it can end up farther from the squad than `_radius`.
        _newPosition = _limit is null ? place : _limit.Clamp(place);
    }

    public override Vector2 ComputeNextMovement(float deltaTime) =>
        IsMoving ? Go(Vectors.Toward(Here, _newPosition, TableSpeed * deltaTime) - Here) : Stand();
}
