/*
 * Supplies the number, the pace and the single shot of a volley of curved rockets. Fire asks the
 * heir for a tube through TubeOf, picks a ground point around the mark and sends a rocket there.
 * UsesTable decides whether the numbers come from the row of _idEnemy or from the fields.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Lobs rockets at places of chance around a mark. An heir says which tube is next, and whether a table has the numbers.</summary>
public abstract class ARocketRain : AVolleyAction, IChecked
{
    [Setting("Where the rockets leave.", Required = true)] protected Transform[] _barrels = [];
    [Setting("The mark around which the rockets land.")] Transform _targetCircle;
    [Setting("Template of the rockets, which fly a curve.", Required = true)] SceneObject _prefabBullet;
    [Setting("Row in the tables of enemies and bosses with number and rate.", RowOf = EnemyBlueprint.Tables)] protected int _idEnemy;
    [Setting("Rockets of a run.")] int _noShot = 1;
    [Setting("Seconds from one to the next.")] float _delayBetween = 1;
    [Setting("Seconds of a run, which then say how many rockets leave; 0 for the number above.")] float _shootDuration;
    [Setting("World units: how far from the mark they may land, between these two by chance.")] float _minDropRange = 7, _maxDropRange = 20;
    [Setting("World units of the control point above the ground.")] float _height = 20;
    [Setting("With each rocket.")] Calls _shootingEvent = new();
    [Inject] readonly EnemyBlueprint _enemies;

    /// <summary>
    /// A duration wins over both counts: 3 seconds at a delay of 0.5 give 6 rockets. The cast drops
    /// the fraction, so 3.2 seconds give 6 too, and a duration shorter than one delay gives none.
    /// </summary>
    protected sealed override int Shots => _shootDuration > 0 ? (int)(_shootDuration / Delay) : UsesTable ? _enemies[_idEnemy].NoShots : _noShot;

    /// <summary>
    /// The table holds rockets a second, so a rate of 4 becomes 0.25 seconds.
    /// </summary>
    protected sealed override float Delay => UsesTable ? 1 / _enemies[_idEnemy].FireRate : _delayBetween;

    protected abstract bool UsesTable { get; }

    public virtual IEnumerable<string> Check()
    {
        if (_prefabBullet.Get<IBezierBullet>() is null) yield return $"\"{_prefabBullet.Name}\" is no rocket that flies a curve.";
        // Shots divides by this value when a duration is set and no table is used.
        if (_delayBetween <= 0) yield return $"delayBetween is {_delayBetween}; it is above 0.";
    }

    protected abstract Transform TubeOf(int shot);

    protected sealed override void Fire(int shot)
    {
        var from = TubeOf(shot).Position;
        var goal = (_targetCircle.Position.Flat() + World.Random.InDisc() * World.Random.Range(_minDropRange, _maxDropRange)).At(0);
        // The control point lies halfway at a fixed height, whatever that of the tube: a _height
        // of 20 puts it at Z -20.
        PoolServices.SpawnBezierBullet(_prefabBullet, from)?.Shoot(0, [from, ((from + goal) / 2).WithZ(-_height), goal]);
        _shootingEvent.Run();
    }
}
