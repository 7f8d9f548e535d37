/*
 * Fires a volley row by row. Volley aims anew before each row, so later rows follow a moving
 * target, and FireRow sets the bullets side by side on one common angle.
 */
namespace Drellix.Game.Battle.Abilities;

/// <summary>Rows of bullets side by side.</summary>
public sealed class ProjectDroneShoot : AProjectingDroneShoot
{
    [Setting("Bullets side by side.")] int _collumn = 1;
    [Setting("Rows, one after the other.")] int _row = 1;
    [Setting("World units.")] float _distanceBetweenCol = 0.2f;

    protected override IEnumerable<Wait> Volley()
    {
        for (int row = 0; row < _row; row++)
        {
            // With a delay of 0 the rows leave without a pause.
            if (row > 0 && _betweenDelay > 0) yield return Wait.Seconds(_betweenDelay);
            AimTarget();
            FireRow();
        }
    }

    void FireRow()
    {
        var right = Angles.DirectionFromUp(_angle - 90).At(0);
        for (int i = 0; i < _collumn; i++)
        {
            float side = VlyUtil.GetWayAngle(i, _collumn, 0, _distanceBetweenCol);
            // A bullet that cannot be fired ends this row only; Volley still tries the next.
            if (!Fire(Muzzle + right * side, _angle, _bulletSpeed)) return;
        }
    }
}
