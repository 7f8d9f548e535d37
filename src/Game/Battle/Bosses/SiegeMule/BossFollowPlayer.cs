namespace Drellix.Game.Battle.Bosses;

/// <summary>Comes after the squad as a vehicle does: it goes where its body looks, and the body takes its time to turn.</summary>
public sealed class BossFollowPlayer : AStraightMoveStrategy
{
    [Setting("Row in the tables of enemies and bosses with its speed.", RowOf = EnemyBlueprint.Tables)] int _dataId;
    [Setting("Its forward axis is the way.", Required = true)] Transform _rotateBody;
    [Inject] readonly EnemyBlueprint _enemies;
    [Inject] readonly PlayerTransform _playerTransform;

    public override Vector2 ComputeNextMovement(float deltaTime) => Go(_rotateBody.Forward.Flat() * (_enemies[_dataId].MovementSpeed * deltaTime));

    public override Quaternion ComputeNextRotation(float deltaTime) => Heading.OfUnit(_playerTransform.GetPosition - _base.Transform.Position);
}
