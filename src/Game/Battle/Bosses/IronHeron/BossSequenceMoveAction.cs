/*
 * Execute takes one line, moves the index on and starts Pass, which ends the action itself once
 * its place equals the end of the line. Pass reads the boss's position only at its start; from
 * then on it steps a ground position of its own and hands that to the body.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>
/// Each run passes over the arena along the next of its lines. The line lies on the ground before it comes; meanwhile it flies to where that begins.
/// </summary>
public sealed class BossSequenceMoveAction : ANormalAction, IChecked
{
    /// <summary>Degrees a second.</summary>
    const float TurnSpeed = 240;

    [Setting("Its table has the speed.")] BaseEnemy _baseEnemy;
    [Setting] Body _body;
    [Setting("Looks where it goes.", Required = true)] Transform _rotateBody;
    [Setting("In their order; the first one follows the last.")] TwoPointLine[] _sequencePath = [];
    [Setting("Factor on the speed of its table.")] float _speedMultiply = 1;
    [Setting("Shows the line.")] GroundLane? _lane;
    [Setting("Seconds for which it is shown.")] float _warning = 1;
    [Setting("As it sets off.")] Calls _onPass = new();

    int _currentPathIndex;

    public IEnumerable<string> Check()
    {
        if (_sequencePath.Length == 0) yield return "sequencePath is empty; it has nowhere to fly.";
    }

    public override void Execute()
    {
        base.Execute();
        var line = _sequencePath[_currentPathIndex];
        // Moved on before the flight, so a run that is stopped midway still uses up its line.
        // Three lines give 0, 1, 2, 0.
        _currentPathIndex = (_currentPathIndex + 1) % _sequencePath.Length;
        StartRoutine(Pass(line));
    }

    /// <summary>
    /// A stop during the warning never reaches the Hide in Pass.
    /// </summary>
    protected override void OnStopped() => _lane?.Hide();

    IEnumerator<Wait> Pass(TwoPointLine line)
    {
        Vector2 place = _baseEnemy.Transform.Position.Flat(), start = line.StartPoint.Flat(), end = line.StopPoint.Flat();
        // World units for one physics step: a speed of 10, a factor of 1 and a step of 0.02
        // seconds give 0.2.
        float way = _baseEnemy.GetEnemyRecord().MovementSpeed * _speedMultiply * GameTime.StepLength;
        if (_lane is not null)
        {
            _lane.Lay(start, end);
            // Time ends the approach, not arrival: a boss that is early waits at the start, one
            // that is late sets off for the end from where it is. Without a lane there is no
            // approach at all.
            for (float time = 0; time < _warning; time += GameTime.StepLength)
            {
                place = Vectors.Toward(place, start, way);
                _body.MoveTo(place);
                Heading.TurnTo(_rotateBody, _rotateBody.Position + line.GetDir, TurnSpeed);
                yield return Wait.Step;
            }
            _lane.Hide();
        }
        _rotateBody.Rotation = line.DirInQuat;
        _onPass.Run();
        // An exact comparison, so it relies on Toward returning the end itself once that is within
        // reach, and on a step above zero.
        while (place != end)
        {
            place = Vectors.Toward(place, end, way);
            _body.MoveTo(place);
            yield return Wait.Step;
        }
        End();
    }
}
