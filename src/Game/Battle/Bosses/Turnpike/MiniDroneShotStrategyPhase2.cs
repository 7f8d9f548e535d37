/*
 * Fixes a line from the drone through the squad to the frame of the arena, shows it for a while,
 * then sets off blasts along it one by one. `_isShooting` is raised in Shoot and lowered in
 * Finish, which also hides the line. The routine, StopShoot and OnDisabled all lead to Finish, so
 * an interrupted volley leaves neither behind.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>A row of blasts that runs along a line through the squad, to the side of the arena. The line is seen first.</summary>
public sealed class MiniDroneShotStrategyPhase2 : AEnemyShootStrategy, IChecked
{
    const float TurnSpeed = 720;

    [Setting("Turns to the squad.")] Transform _rotateBody;
    [Setting("The frame of the arena.")] RectanglePath _path;
    [Setting("Template of the blasts.")] SceneObject _bullet;
    [Setting("Seconds between two blasts.")] float _delayBetween = 0.3f;
    [Setting("World units between two blasts.")] float _distanceBetween = 1;
    [Setting("World units by which they stray from the line.")] float _halfLineWidth = 0.2f;
    [Setting("Seconds for which the line is seen before the first blast.")] float _startShootDelay = 1;
    [Setting("The line on the ground.")] GroundLane _groundLine;
    [Inject] readonly PlayerTransform _playerTransform;

    Routine? _volley;
    bool _isShooting;

    public override bool IsShooting => _isShooting;

    public IEnumerable<string> Check()
    {
        if (_bullet.Get<MiniDroneBulletPhase2>() is null) yield return $"\"{_bullet.Name}\" is no MiniDroneBulletPhase2.";
        // Volley divides the length of the line by this distance.
        if (_distanceBetween <= 0) yield return $"distanceBetween is {_distanceBetween}; blasts need room between them.";
    }

    public override void Init(Transform barrel, Transform? target)
    {
    }

    public override void ChangeTarget(Transform? newTarget)
    {
    }

    public override void Shoot()
    {
        // A call during a volley is dropped, so the running one keeps its line.
        if (_isShooting) return;
        _isShooting = true;
        _volley ??= PrepareRoutine(Volley());
        _volley.Start();
    }

    public override void StopShoot()
    {
        // A stopped routine never reaches its own last line, so Finish is called here.
        StopRoutines();
        Finish();
    }

    protected override void OnDisabled() => Finish();

    IEnumerable<Wait> Volley()
    {
        var from = Transform.Position.Flat();
        // Worked out once: the squad can step off the line during the warning, although the body
        // goes on turning after it.
        var end = _path.GetIntersectionPoint(from, _playerTransform.GetPosition.Flat()).Flat();
        var way = end - from;
        _groundLine.Lay(from, end);
        for (float left = _startShootDelay; left > 0; left -= GameTime.StepLength)
        {
            Heading.TurnTo(_rotateBody, _playerTransform.GetPosition, TurnSpeed);
            yield return Wait.Step;
        }
        // Rounded down: a line of 7.5 units with blasts 1 apart gets 7, at 0 to 6 units from the
        // drone. A line shorter than one distance gets none.
        int count = (int)(way.Length() / _distanceBetween);
        for (int i = 0; i < count; i++)
        {
            var place = from + way.Normal() * (_distanceBetween * i);
            Heading.SnapTo(_rotateBody, place.At(0));
            var muzzle = (place + World.Random.OnCircle() * _halfLineWidth).At(0);
            PoolServices.SpawnAtBulletPool(_bullet, muzzle).Object.Get<MiniDroneBulletPhase2>()?.SetActive(true);
            yield return Wait.StepSeconds(_delayBetween);
        }
        Finish();
    }

    void Finish()
    {
        _isShooting = false;
        _groundLine.Hide();
    }
}
