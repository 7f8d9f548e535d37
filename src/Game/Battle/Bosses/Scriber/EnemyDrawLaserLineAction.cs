/*
 * Sweeps a beam over the ground in a single run of the Work routine: it follows the squad with
 * _end, waits out the charge, lights the beam, holds it, pulls it and lets it linger. The routine
 * moves the point _end; Step turns the rig to that point in each physics step and, while _isOn is
 * set, passes both ends of the beam to the laser. OnStopped hides the mark and puts out a beam
 * that still burns.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>
/// Draws a line with a beam. It begins where the squad stood, burns there for a moment, and is then pulled to where the squad has gone,
/// faster and faster.
/// </summary>
public sealed class EnemyDrawLaserLineAction : ARoutineAction
{
    /// <summary>Degrees a second.</summary>
    const float TurnSpeed = 250;

    /// <summary>
    /// Needed even where _length is set, since the first speed of the pull comes from its record.
    /// </summary>
    [Setting("Row in the tables of enemies and bosses: how fast the beam is pulled at first, and how far.", RowOf = EnemyBlueprint.Tables)] int _enemyId;
    [Setting("World units of the line; 0 for those of the table.")] float _length;
    [Setting("Turns to the end of the beam.", Required = true)] Transform _rotateRig;
    [Setting("The start of the beam.", Required = true)] Transform _barrel;
    [Setting("Seconds for which it follows the squad.")] float _lockOnPositionTime = 0.6f;
    [Setting("Seconds from its start to the beam.")] float _chargeTime = 1;
    [Setting("Seconds for which the beam stands still.")] float _holdTime;
    [Setting("Seconds for which it stays at the end of its line.")] float _delayOffLaser;
    [Setting("World units a second that it gains in a physics step.")] float _laserAccelerate;
    [Setting] EnemyControllableLaser _laser;
    [Setting("Lies where the beam will begin, until it does.")] SceneObject? _mark;
    [Setting("With the beam.")] Calls _onStartShootEvent = new();
    [Setting("As it is pulled.")] Calls _onStartRotateEvent = new();
    [Setting("In each physics step in which it is pulled.")] Calls _onDrawEvent = new();
    [Setting("As it goes out, also when it is cut short.")] Calls _onEndShootEvent = new();
    [Inject] readonly EnemyBlueprint _enemies;
    [Inject] readonly PlayerTransform _playerTransform;

    Vector3 _end;
    bool _isOn;

    protected override IEnumerator<Wait> Work()
    {
        _mark?.Show();
        for (float time = 0; time < _lockOnPositionTime; time += GameTime.StepLength)
        {
            Aim(_playerTransform.GetPosition);
            yield return Wait.Step;
        }
        // The charge counts from the start of the action, so the time spent following is taken
        // off. With the defaults 1 - 0.6 leaves 0.4 seconds in which the mark lies still and the
        // squad can leave it.
        yield return Wait.StepSeconds(_chargeTime - _lockOnPositionTime);
        _mark?.Hide();
        // From here on Step moves the beam, and OnStopped knows that there is one to put out.
        _isOn = true;
        _laser.StartLaser(_barrel.Position, _end);
        _onStartShootEvent.Run();
        yield return Wait.StepSeconds(_holdTime);
        _onStartRotateEvent.Run();
        // Hands on the waits of the inner iterator. Its body begins with the first MoveNext, after
        // the hold, so the pull heads for where the squad is then.
        for (var pull = Pull(); pull.MoveNext();) yield return pull.Current;
        yield return Wait.StepSeconds(_delayOffLaser);
    }

    protected override void Step()
    {
        Heading.TurnTo(_rotateRig, _end, TurnSpeed);
        if (_isOn) _laser.Repositioning(_barrel.Position, _end);
        base.Step();
    }

    protected override void OnStopped()
    {
        _mark?.Hide();
        // Cut short during the charge, there is only the mark to hide: neither StopLaser nor the
        // end event runs.
        if (!_isOn) return;
        _isOn = false;
        _laser.StopLaser();
        _onEndShootEvent.Run();
    }

    void Aim(Vector3 place)
    {
        _end = place.WithZ(0);
        _mark?.Transform.Position = _end;
    }

    /// <summary>Whoever still stands where it began has no line to fear.</summary>
    IEnumerator<Wait> Pull()
    {
        var record = _enemies[_enemyId];
        float speed = record.ShotSpeed, length = _length > 0 ? _length : record.AttackRange;
        // The line has its full length however near the squad is: with the squad 3 units away and
        // a length of 10, the beam goes 7 units past it.
        var goal = _end + (_playerTransform.GetPosition - _end).Flat().Normal().At(0) * length;
        // Ends on exact equality, so it relies on Toward landing on the goal and not passing it.
        while (_end != goal)
        {
            _end = Vectors.Toward(_end, goal, speed * GameTime.StepLength);
            // Added once in each step and not scaled by the step's length: from 5 with a gain of
            // 0.2, the tenth step pulls at 6.8.
            speed += _laserAccelerate;
            _onDrawEvent.Run();
            yield return Wait.Step;
        }
    }
}
