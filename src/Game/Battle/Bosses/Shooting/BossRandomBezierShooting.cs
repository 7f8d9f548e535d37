/*
 * Throws bullets on curves at random places of a ring, in volleys that AVolleyAction times through
 * Shots, Delay, Volleys and RestAfter. _targetPos is chosen one throw ahead: Execute draws the
 * first place, and Fire throws at it and draws the next. So Step can turn the rig to the coming
 * place during the delay, though no throw waits until the rig has arrived.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Throws at places on a ring: around itself, around a mark, or around the squad.</summary>
public sealed class BossRandomBezierShooting : AVolleyAction, IChecked
{
    /// <summary>World units of the arc's control point above its middle.</summary>
    const float Height = 5;

    [Setting("Row in the tables of enemies and bosses with the numbers of a volley; 0 for those below.", RowOf = EnemyBlueprint.Tables)] int _idEnemy;
    [Setting("Throws of a volley.")] int _noShot = 4;
    [Setting("Seconds between two throws.")] float _delayBetween = 0.5f;
    [Setting("Seconds after a volley.")] float _restTime = 1;
    [Setting("Volleys.")] int _shotTurn = 3;
    [Setting("Turns to where it throws next.")] Transform? _rotateRig;
    [Setting("Degrees in a physics step.")] float _rotateSpeed = 5;
    [Setting("The hand.", Required = true)] Transform _barrel;
    [Setting("Template of what it throws.", Required = true)] SceneObject _grenadePrefab;
    [Setting("Seconds of the flight, for those that heed it.")] float _bulletFlyTime = 1;
    [Setting("The ring lies around the squad.")] bool _realTimeTargeting;
    [Setting("The middle of the ring when that is not the squad; left out, the hand.")] Transform? _targetCenterSample;
    [Setting("World units from its middle.")] float _minDropRange = 7, _maxDropRange = 20;
    [Setting("With each throw.")] Calls _shootingEvent = new();
    [Inject] readonly EnemyBlueprint _enemies;
    [Inject] readonly PlayerTransform _player;

    Vector3 _targetPos;

    protected override int Shots => _idEnemy > 0 ? _enemies[_idEnemy].NoShots : _noShot;

    /// <summary>
    /// The table holds throws a second: a rate of 4 gives 0.25 seconds.
    /// </summary>
    protected override float Delay => _idEnemy > 0 ? 1 / _enemies[_idEnemy].FireRate : _delayBetween;

    /// <summary>
    /// Comes from the template even when a row gives the other numbers of the volley.
    /// </summary>
    protected override int Volleys => _shotTurn;

    public IEnumerable<string> Check()
    {
        if (_grenadePrefab.Get<IBezierBullet>() is null) yield return $"\"{_grenadePrefab.Name}\" is no bullet that flies a curve.";
    }

    public override void Execute()
    {
        // Must come before the base starts the run, because Step and the first Fire read it.
        _targetPos = RandomTarget();
        base.Execute();
    }

    protected override float RestAfter(int volleys) => _idEnemy > 0 ? _enemies[_idEnemy].RestTime : _restTime;

    protected override void Step()
    {
        base.Step();
        _rotateRig?.Rotation = Rotations.Toward(_rotateRig.Rotation, Heading.OfUnit(_targetPos - _rotateRig.Position), _rotateSpeed);
    }

    protected override void Fire(int shot)
    {
        var from = _barrel.Position;
        // The first argument is the share of the flight in one physics step: with steps of 0.02
        // seconds and a flight of 1 second, 0.02. Up is towards negative Z, so a hand at Z -1 and
        // a target at 0 put the control point at -0.5 - 5 = -5.5.
        PoolServices.SpawnBezierBullet(_grenadePrefab, from)?
            .Shoot(GameTime.StepLength / _bulletFlyTime, [from, (from + _targetPos) / 2 - Vector3.UnitZ * Height, _targetPos]);
        // Around a moving squad, this place is already one delay or rest old when the next throw
        // flies there.
        _targetPos = RandomTarget();
        _shootingEvent.Run();
    }

    Vector3 RandomTarget()
    {
        var middle = _realTimeTargeting ? _player.GetPosition : (_targetCenterSample ?? _barrel).Position;
        // Places lie on the ground, at Z 0, whatever the height of the hand or the mark.
        return middle.WithZ(0) + (World.Random.OnCircle() * World.Random.Range(_minDropRange, _maxDropRange)).At(0);
    }
}
