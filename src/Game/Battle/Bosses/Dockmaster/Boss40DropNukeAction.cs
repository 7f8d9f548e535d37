/*
 * Spawns nukes at random places between two distances from the boss. The base class runs the
 * volleys and calls Fire for each nuke. Count, delay and rest come from a table row if one is set,
 * otherwise from the settings; the number of volleys is a setting in both cases.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Drops nukes on a ring around itself.</summary>
public sealed class Boss40DropNukeAction : AVolleyAction
{
    [Setting("Row in the tables of enemies and bosses with the numbers of a volley; 0 for those below.", RowOf = EnemyBlueprint.Tables)] int _idEnemy;
    [Setting("Nukes of a volley.")] int _noShot = 4;
    [Setting("Seconds from one to the next.")] float _delayBetween = 1;
    [Setting("Seconds after a volley.")] float _restTime = 1;
    [Setting("Volleys.")] int _shotTurn = 1;
    [Setting("Template of the nukes.", Required = true)] SceneObject _nukePrefab;
    [Setting("World units from its own place.")] float _minDropRange = 7, _maxDropRange = 20;
    [Inject] readonly EnemyBlueprint _enemies;

    protected override int Shots => _idEnemy > 0 ? _enemies[_idEnemy].NoShots : _noShot;

    /// <summary>
    /// The table holds shots per second, so it is turned around: a rate of 2 gives 0.5 seconds.
    /// </summary>
    protected override float Delay => _idEnemy > 0 ? 1 / _enemies[_idEnemy].FireRate : _delayBetween;

    protected override int Volleys => _shotTurn;

    protected override float RestAfter(int volleys) => _idEnemy > 0 ? _enemies[_idEnemy].RestTime : _restTime;

    protected override void Fire(int shot)
    {
        var place = Transform.Position + (World.Random.OnCircle() * World.Random.Range(_minDropRange, _maxDropRange)).At(0);
        PoolServices.SpawnObject(_nukePrefab, place.WithZ(0));
    }
}
