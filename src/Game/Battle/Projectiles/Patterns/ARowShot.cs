/*
 * Fires volleys made of rows: Volley sets the pace, FireRow of each pattern says where a row lies,
 * and FireLine spawns its bullets. Each bullet passes through Prepare before ShotBullet sends it
 * off, so that a pattern can set it up first. _bulletNum plays no part in the count here, though
 * the inherited Mistake still wants it above 0.
 */
namespace Drellix.Game.Battle.Projectiles;

/// <summary>Rows of bullets side by side, one row after the other.</summary>
public abstract class ARowShot : VlyBaseShot
{
    [Setting("Rows of a volley.")] protected int _row = 5;
    [Setting("Bullets side by side.")] protected int _collum = 2;
    [Setting("From one bullet to the next in world units; for rows that lie across a rig, in lengths from it to the muzzle.")]
    protected float _distanceBetweenCol = 1;
    [Setting("Seconds between two rows.")] protected float _betweenDelay = 0.1f;

    protected override string? Mistake => base.Mistake ?? OneAtLeast("row", _row) ?? OneAtLeast("collum", _collum);

    protected override IEnumerable<Wait> Volley()
    {
        for (int row = 0; row < _row; row++)
        {
            // The wait comes before each row but the first: 5 rows at 0.1 seconds take 0.4. At 0
            // all rows leave at once.
            if (row > 0 && _betweenDelay > 0) yield return Wait.Seconds(_betweenDelay);
            FireRow();
        }
    }

    protected abstract void FireRow();

    /// <summary>The outermost bullets come last.</summary>
    /// <param name="side">Along the line. Its length stretches the gaps.</param>
    protected void FireLine(Vector3 centre, Vector3 side, float angle)
    {
        for (int i = 0; i < _collum; i++)
        {
            // With 0 as the centre, the spread of angles serves as one of distances along the
            // side.
            float offset = VlyUtil.GetWayAngle(i, _collum, 0, _distanceBetweenCol);
            if (SpawnBulletAt(centre + side * offset) is not { } bullet) return;
            Prepare(bullet, i);
            ShotBullet(bullet, new VlyFlight { speed = _bulletSpeed, angle = angle });
        }
    }

    /// <param name="column">Its place in the line.</param>
    protected virtual void Prepare(VlyBullet bullet, int column)
    {
    }
}

/// <summary>Rows that lie across the way from the gun's rig to its muzzle.</summary>
public class VlyHorizontalNLinearShot : ARowShot
{
    [Setting("What the gun turns on.")] Transform _gunRotateRig;
    [Setting("Each row flies at the target.")] bool _aimPlayer;

    public override bool LockOnShot => _aimPlayer;

    protected override void FireRow()
    {
        // The shot has aimed once as it began; doing it again lets each row follow a target or a
        // rig that has moved since.
        AimTarget();
        // A muzzle right over the rig gives a length of 0, and the whole row then starts from one
        // point.
        var reach = (Muzzle - _gunRotateRig.Position).Flat();
        FireLine(Muzzle, reach.Turned(90).At(0), _angle);
    }
}

/// <summary>The outer bullets of each row turn away after some time, so that a wall parts.</summary>
public sealed class VlyHorizontalNLinearSplitEdgeShot : VlyHorizontalNLinearShot
{
    const int Edges = 2;

    [Setting("Off for rows that stay whole.")] bool _alterEdgeBullet = true;
    [Setting("Seconds since the shot.")] float _timeAlter = 0.7f;
    [Setting("Degrees.")] float _angleAlter = 30;

    protected override void Prepare(VlyBullet bullet, int column)
    {
        if (bullet is not EnemyAlterAngleBullet turning) return;
        bool turns = _alterEdgeBullet && column >= _collum - Edges;
        float angle = column % 2 == 0 ? -_angleAlter : _angleAlter;
        // Told to bullets that fly straight as well, since a pooled one may have been given a turn
        // before. Of 5 columns the last two turn: 3 by 30 degrees, 4 by -30.
        turning.SetAlterData(turns ? _timeAlter : 0, turns ? angle : 0);
    }
}

/// <summary>Rows in several ways at once.</summary>
public sealed class VlyNWayLinearNWaySpreadShot : ARowShot
{
    [Setting("What the gun turns on. The ways part around it.")] Transform _gunRotateRig;
    [Setting("Lines of a row.")] int _way = 3;
    [Setting("Whole degrees between two of them.")] int _angleBetweenWay = 40;

    public override bool LockOnShot => true;

    protected override string? Mistake => base.Mistake ?? OneAtLeast("way", _way);

    protected override void FireRow()
    {
        var rig = _gunRotateRig.Position;
        var reach = (Muzzle - rig).Flat();
        // Centres the ways: 3 at 40 degrees give -40, 0 and 40. Whole numbers drop the half: 2 at
        // 15 give -7 and 8.
        int first = (1 - _way) * _angleBetweenWay / 2;
        for (int way = 0; way < _way; way++)
        {
            int turn = first + way * _angleBetweenWay;
            var turned = reach.Turned(turn);
            // The muzzle's place is swung around the rig by the turn, at the muzzle's own height,
            // so that each line lies across its own way.
            FireLine((rig.Flat() + turned).At(Muzzle.Z), turned.Turned(90).At(0), _angle + turn);
        }
    }
}

/// <summary>A wall across the map that moves on.</summary>
public sealed class VlySpreadNLinearShot : ARowShot
{
    public VlySpreadNLinearShot()
    {
        _row = 10;
        _collum = 3;
    }

    /// <summary>
    /// A side of length 1 keeps the gaps in world units, and the line runs along x whatever the
    /// angle.
    /// </summary>
    protected override void FireRow() => FireLine(Muzzle, Vector3.UnitX, _angle);
}
