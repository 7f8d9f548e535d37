/*
 * Measures from the unit to the player's own position, handing the range over squared: 10 becomes
 * 100.
 */
namespace Drellix.Game.Battle.Units;

/// <summary>The player itself, whatever the unit attacks.</summary>
public sealed class PlayerInRangeCondition : ACondition
{
    [Setting("World units.")] float _distance = 10;
    [Inject] readonly PlayerTransform _playerTransform;

    public override bool IsFilled() =>
        GameServices.IsInSqrRangeWithPlayerSize(Transform.Position, _playerTransform.GetPosition, _distance * _distance);
}
