/*
 * Puts the body on the start mark, shows that mark, and flies straight to the end mark at the
 * speed of the table. The flight does not wait for the warning: both begin with the run, and the
 * timer only decides when the mark is hidden.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Flies once from one mark to another. The first one is seen for a while.</summary>
public sealed class MoveAlertStrategy : AStraightMoveStrategy
{
    [Setting("Where it begins; shows the warning.", Required = true)] Transform _startPoint;
    [Setting("Where it ends.", Required = true)] Transform _endPoint;
    [Setting("Seconds of the warning.")] float _disableAlertAfter = 5;

    float _timer;

    public override bool IsMoving => Vector2.Distance(Here, _endPoint.Position.Flat()) > 0.01f;

    public override void OnExecute()
    {
        _timer = 0;
        _base.Transform.Position = _startPoint.Position.WithZ(_base.Transform.Position.Z);
        _direction = (_endPoint.Position - _startPoint.Position).Flat();
        _startPoint.Object.Show();
    }

    public override Vector2 ComputeNextMovement(float deltaTime)
    {
        _timer += deltaTime;
        if (_timer >= _disableAlertAfter) _startPoint.Object.Hide();
        return Go(Vectors.Toward(Here, _endPoint.Position.Flat(), TableSpeed * deltaTime) - Here);
    }

    public override void Clear()
    {
        base.Clear();
        // Needed when the run ends before the timer does, such as a flight of 3 seconds with a
        // warning of 5.
        _startPoint.Object.Hide();
    }
}
