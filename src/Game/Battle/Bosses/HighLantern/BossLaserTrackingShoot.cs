namespace Drellix.Game.Battle.Bosses;

/// <summary>Fires along a line that it lays on its target, as often as the table says for a part of the boss.</summary>
public sealed class BossLaserTrackingShoot : EnemyLaserTrackingShot
{
    [Setting("Row in the tables of enemies and bosses; 0 for the seconds between two lines.", RowOf = EnemyBlueprint.Tables)] int _partId;
    [Inject] readonly EnemyBlueprint _enemies;

    protected override float Delay => _partId > 0 ? 1 / _enemies[_partId].FireRate : base.Delay;
}
