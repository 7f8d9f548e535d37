namespace Drellix.Game.Battle.Bosses;

/// <summary>Lobs rockets at places of chance around a mark.</summary>
public sealed class Boss75BezierRocketRandomShoot : AVolleyAction, IChecked
{
    [Setting("Where they leave, in turn.", Required = true)] Transform[] _barrels = [];
    [Setting("The mark around which the rockets land.")] Transform _targetCircle;
    [Setting("Template of the rockets, which fly a curve.", Required = true)] SceneObject _prefabBullet;
    [Setting("The numbers below count; else those of the table.")] bool _serialized;
    [Setting("Row in the tables of enemies and bosses.")] int _idEnemy;
    [Setting("Rockets.")] int _noShot = 1;
    [Setting("Seconds from one to the next.")] float _delayBetween = 1;
    [Setting("Seconds for which it fires; above 0 they tell how many rockets there are.")] float _shootDuration = -1;
    [Setting("World units: how far from the mark they may land, between these two by chance.")] float _minDropRange = 7, _maxDropRange = 20;
    [Setting("World units of the control point above the ground.")] float _height = 20;
    [Setting("With each rocket.")] Calls _shootingEvent = new();
    [Inject] readonly EnemyBlueprint _enemies;

    protected override int Shots => _shootDuration > 0 ? (int)(_shootDuration / Delay) : _serialized ? _noShot : _enemies[_idEnemy].NoShots;

    protected override float Delay => _serialized ? _delayBetween : 1 / _enemies[_idEnemy].FireRate;

    public IEnumerable<string> Check()
    {
        if (_prefabBullet.Get<IBezierBullet>() is null) yield return $"\"{_prefabBullet.Name}\" is no rocket that flies a curve.";
        if (!_serialized && _idEnemy == 0) yield return "it has neither numbers of its own nor a row of the table.";
    }

    protected override void Fire(int shot)
    {
        var from = _barrels[shot % _barrels.Length].Position;
        var goal = (_targetCircle.Position.Flat() + World.Random.InDisc() * World.Random.Range(_minDropRange, _maxDropRange)).At(0);
        PoolServices.SpawnBezierBullet(_prefabBullet, from)?.Shoot(0, [from, ((from + goal) / 2).WithZ(-_height), goal]);
        _shootingEvent.Run();
    }
}
