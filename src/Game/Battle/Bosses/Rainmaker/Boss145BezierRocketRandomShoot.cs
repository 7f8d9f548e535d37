namespace Drellix.Game.Battle.Bosses;

/// <summary>Rains rockets on an area, each out of any of its tubes.</summary>
public sealed class Boss145BezierRocketRandomShoot : AVolleyAction, IChecked
{
    [Setting("The middle of the area.")] Transform _targetCircle;
    [Setting("The tubes.")] Transform[] _barrels = [];
    [Setting("Template of the rockets, which fly a curve.")] SceneObject _prefabBullet;
    [Setting("Row in the tables of enemies and bosses with number and rate; 0 for those below.")] int _idEnemy;
    [Setting("Rockets of a run.")] int _noShot = 1;
    [Setting("Seconds from one to the next.")] float _delayBetween = 1;
    [Setting("Seconds of a run, which then say how many rockets leave; 0 for the number above.")] float _shootDuration;
    [Setting("World units from the middle: how wide it rains at least, and at most.")] float _minDropRange = 7, _maxDropRange = 20;
    [Setting("World units of the arc's control point above the ground.")] float _height = 20;
    [Setting("With each rocket.")] Calls _shootingEvent = new();
    [Inject] readonly EnemyBlueprint _enemies;

    protected override int Shots => _shootDuration > 0 ? (int)(_shootDuration / Delay) : _idEnemy > 0 ? _enemies[_idEnemy].NoShots : _noShot;

    protected override float Delay => _idEnemy > 0 ? 1 / _enemies[_idEnemy].FireRate : _delayBetween;

    public IEnumerable<string> Check()
    {
        if (_barrels.Length == 0) yield return "barrels is empty; rockets need a tube.";
        if (_prefabBullet.Get<IBezierBullet>() is null) yield return $"\"{_prefabBullet.Name}\" is no bullet that flies a curve.";
        if (_delayBetween <= 0) yield return $"delayBetween is {_delayBetween}; it is above 0.";
    }

    protected override void Fire(int shot)
    {
        var from = World.Random.Pick(_barrels).Position;
        var to = _targetCircle.Position.WithZ(0) + (World.Random.InDisc() * World.Random.Range(_minDropRange, _maxDropRange)).At(0);
        PoolServices.SpawnBezierBullet(_prefabBullet, from)?.Shoot(0, [from, ((from + to) / 2).WithZ(-_height), to]);
        _shootingEvent.Run();
    }
}
