/*
 * Moves the body along a curve to a landing that is read once at take-off, so the squad can still
 * step out of it.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Jumps in an arc.</summary>
public sealed class EnemyBezierJump : AJumpAction
{
    [Setting("Turns to where it lands.")] Transform? _rotateBody;

    protected override IEnumerator<Wait> Jump()
    {
        Vector3 from = _moveBody.Position, to = Landing;
        // From ground to ground the body rises to half of this: 5 for a height of 10.
        var top = ((from + to) / 2).WithZ(-_height);
        Heading.SnapTo(_rotateBody ?? _moveBody, to);
        Mark(to);
        for (float time = 0; time < _flightDuration; time += GameTime.StepLength)
        {
            _moveBody.Position = Vectors.Bezier([from, top, to], time / _flightDuration);
            yield return Wait.Step;
        }
        _moveBody.Position = to;
        Land();
    }
}
