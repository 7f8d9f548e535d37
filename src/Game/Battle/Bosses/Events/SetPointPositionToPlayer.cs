namespace Drellix.Game.Battle.Bosses;

/// <summary>Puts a point where the squad is at the time of a call, or where it is about to be.</summary>
public sealed class SetPointPositionToPlayer : Component
{
    [Setting] Transform _point;
    [Setting("Looks ahead.")] APredictStrategy? _predict;
    [Inject] readonly PlayerTransform _playerTransform;

    public void AttachToPlayerPosition() => _point.Position = _predict?.GetPredictPosition() ?? _playerTransform.GetPosition;
}
