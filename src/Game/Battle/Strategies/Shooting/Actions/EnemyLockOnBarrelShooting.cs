namespace Drellix.Game.Battle.Strategies;

/// <summary>One gun of several: it turns slowly, and has the rate of fire of its own row.</summary>
public sealed class EnemyLockOnBarrelShooting : AShootingAction
{
    [Setting("Degrees a second.")] float _rotateSpeed = 60;
    [Setting("Row in the tables of enemies and bosses with the rate of fire; 0 for the delay below.", RowOf = EnemyBlueprint.Tables)] int _partId;
    [Setting("Seconds between two shots.")] float _delayBetween = 1;
    [Inject] readonly EnemyBlueprint _enemies;

    protected override float Delay => _partId > 0 ? 1 / _enemies[_partId].FireRate : _delayBetween;

    protected override bool HasVolleys => false;

    protected override void Turn() => Heading.TurnTo(rotateBody, AimPoint, _rotateSpeed);
}
