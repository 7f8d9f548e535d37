/*
 * The first shot fixes the row at the place of the squad, and the later ones move both columns
 * inwards along it, so the squad can walk out of the row. Fire bombs the current columns and then
 * aims at the next ones, to which Step turns the cannons during the delay.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Two cannons bomb the row in which the squad stands as they begin, from both ends to the middle.</summary>
public sealed class HorizontalCanonShotAction : AVolleyAction
{
    /// <summary>World units from the row to the bombs above and below it.</summary>
    const float Beside = 2;

    [Setting("Turn the cannons.", Required = true)] Transform _leftWagonCanonRig, _rightWagonCanonRig;
    [Setting] BezierFreeShot _leftShotter, _rightShotter;
    [Setting("The ends of the row; its height is that of the squad.", Required = true)] Transform _leftPoint, _rightPoint;
    [Setting("Seconds from one shot to the next.")] float _delayBetweenShot = 0.5f;
    [Setting("Shots of each cannon.")] float _bombPerCanon = 3;
    [Setting("Degrees a second, from one shot to the next.")] float _rotateSpeed = 60;
    [Inject] readonly PlayerTransform _playerTransform;

    Vector3 _row, _left, _right;

    protected override int Shots => (int)MathF.Ceiling(_bombPerCanon);

    protected override float Delay => _delayBetweenShot;

    protected override void Step()
    {
        Heading.TurnTo(_leftWagonCanonRig, _left, _rotateSpeed);
        Heading.TurnTo(_rightWagonCanonRig, _right, _rotateSpeed);
        base.Step();
    }

    protected override void Fire(int shot)
    {
        if (shot == 0)
        {
            _row = _playerTransform.GetPosition;
            Aim(0);
            // The row is known only now, which leaves no time to turn, so the cannons jump to it.
            Heading.SnapTo(_leftWagonCanonRig, _left);
            Heading.SnapTo(_rightWagonCanonRig, _right);
        }
        Bomb(_leftShotter, _left);
        Bomb(_rightShotter, _right);
        Aim(shot + 1);
    }

    static void Bomb(BezierFreeShot cannon, Vector3 column)
    {
        cannon.ShootAtTarget(column + Vector3.UnitY * Beside);
        cannon.ShootAtTarget(column - Vector3.UnitY * Beside);
    }

    void Aim(int shot)
    {
        float left = _leftPoint.Position.X, right = _rightPoint.Position.X;
        // Spaces the columns of both cannons evenly: with three shots between -10 and 10 the step
        // is 20 / 5 = 4, so the left takes -10, -6, -2 and the right 10, 6, 2. With 2.5 there are
        // still three shots, but the step is 5 and both meet at 0 with the last one.
        float inwards = (right - left) / (_bombPerCanon * 2 - 1) * shot;
        _left = _row with { X = left + inwards };
        _right = _row with { X = right - inwards };
    }
}
