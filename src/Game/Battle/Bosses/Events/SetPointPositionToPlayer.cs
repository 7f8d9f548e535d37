namespace Drellix.Game.Battle.Bosses;

/// <summary>Puts a point where the squad is at the time of a call.</summary>
public sealed class SetPointPositionToPlayer : Component
{
    [Setting] Transform _point;
    [Inject] readonly PlayerTransform _playerTransform;

    public void AttachToPlayerPosition() => _point.Position = _playerTransform.GetPosition;
}
