namespace Drellix.Game.Battle.Bosses;

/// <summary>Each run passes over the arena along the next of its lines. The line lies on the ground before it comes.</summary>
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
        _currentPathIndex = (_currentPathIndex + 1) % _sequencePath.Length;
        StartRoutine(Pass(line));
    }

    protected override void OnStopped() => _lane?.Hide();

    IEnumerator<Wait> Pass(TwoPointLine line)
    {
        Vector2 place = line.StartPoint.Flat(), end = line.StopPoint.Flat();
        _body.MoveTo(place);
        if (_lane is not null)
        {
            _lane.Lay(place, end);
            for (float time = 0; time < _warning; time += GameTime.StepLength)
            {
                Heading.TurnTo(_rotateBody, _rotateBody.Position + line.GetDir, TurnSpeed);
                yield return Wait.Step;
            }
            _lane.Hide();
        }
        _rotateBody.Rotation = line.DirInQuat;
        _onPass.Run();
        float speed = _baseEnemy.GetEnemyRecord().MovementSpeed * _speedMultiply;
        while (place != end)
        {
            place = Vectors.Toward(place, end, speed * GameTime.StepLength);
            _body.MoveTo(place);
            yield return Wait.Step;
        }
        End();
    }
}
