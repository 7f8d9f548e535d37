/*
 * Five ways to throw bullets on curves, all built on ALobStrategy, which keeps the target and
 * spawns the bullets. Each one picks a start, an end and a control point or its height, and hands
 * them to Throw. BezierNShotExtend scatters its shots in ShootFrom, which BezierNBarrelShot calls
 * once for each muzzle from a routine. BezierFreeShot can also take its end point straight from a
 * caller.
 */
namespace Drellix.Game.Battle.Strategies;

/// <summary>At the target. The farther, the higher.</summary>
public sealed class BezierNShoot : ALobStrategy
{
    [Setting("Height of the control point for each unit of distance.")] float heightPerUnit = 1;

    public override void Shoot()
    {
        var from = Barrel.Position;
        var goal = Goal;
        Throw(from, goal, heightPerUnit * Vector3.Distance(from, goal));
    }
}

/// <summary>Ends in the air short of the squad, always after the same time.</summary>
public sealed class Boss45BezierStunShooting : ALobStrategy
{
    /// <summary>Share of the way to the squad, and of the height of the control point.</summary>
    const float Way = 0.6f, Height = 0.5f;

    [Setting("Height of the control point for each unit of distance.")] float heightPerUnit = 1;
    [Setting("Seconds.")] float flyTime = 1.2f;
    [Inject] readonly PlayerTransform _player;

    public override void Shoot()
    {
        var from = Barrel.Position;
        var way = _player.GetPosition - from;
        // Up is negative Z. At a distance of 10 with heightPerUnit 1, the control point lies 5
        // along and 10 up, and the bullet ends 6 along and 5 up.
        var up = -Vector3.UnitZ * (heightPerUnit * way.Length());
        Throw(from, from + way / 2 + up, from + way * Way + up * Height, flyTime);
    }
}

/// <summary>Somewhere around the target, on a flat arc.</summary>
public class BezierNShotExtend : ALobStrategy
{
    [Setting("The highest control point, which shots of this distance have.")] float maxHeight = 10;
    [Setting("World units from the target.")] float randomRangeAroundTarget = 4;

    public override IEnumerable<string> Check()
    {
        foreach (var mistake in base.Check()) yield return mistake;
        if (maxHeight <= 1) yield return $"maxHeight is {maxHeight}; it is above 1.";
    }

    public override void Shoot() => ShootFrom(Barrel.Position);

    protected void ShootFrom(Vector3 from)
    {
        var goal = Goal + (World.Random.InDisc() * randomRangeAroundTarget).At(0);
        // Stays at least 1 below maxHeight, so that the divisor in the next line does not fall
        // under 1. With maxHeight 10, a distance of 0 gives a height of 1, 5 gives 2, and 9 or
        // more gives 10.
        float near = MathF.Min(Vector3.Distance(from, goal), maxHeight - 1);
        Throw(from, goal, maxHeight / (maxHeight - near));
    }
}

/// <summary>From one muzzle after the other.</summary>
public sealed class BezierNBarrelShot : BezierNShotExtend
{
    [Setting] Transform[] _barrels = [];
    [Setting(Names = "Sound")] string _soundFire = "";
    [Setting("Seconds between two shots.")] float _timeDelay = 0.3f;

    Routine? _volley;

    public override void Shoot()
    {
        _volley ??= PrepareRoutine(Volley());
        // A call in the middle of a volley does nothing; the one routine is used again for each
        // volley.
        if (_volley.IsDone) _volley.Start();
    }

    IEnumerable<Wait> Volley()
    {
        for (int i = 0; i < _barrels.Length; i++)
        {
            if (_soundFire.Length > 0) AudioManager.Play2DSfx(_soundFire);
            ShootFrom(_barrels[i].Position);
            // Waits after the last muzzle too: three muzzles at 0.3 seconds fire at 0, 0.3 and
            // 0.6, and the volley is done at 0.9.
            yield return Wait.Seconds(_timeDelay);
        }
    }
}

/// <summary>Throws at places that a script names.</summary>
public sealed class BezierFreeShot : ALobStrategy
{
    [Setting("The muzzle.")] Transform _barrel;
    [Setting("At once, on the same arc.")] int _bulletNum = 1;
    [Setting("Height of the control point for each unit of distance.")] float _heightPerDistance = 1;

    public override void Shoot() => ShootAtTarget(Goal);

    public void ShootAtTarget(Vector3 endPosition)
    {
        var from = _barrel.Position;
        for (int i = 0; i < _bulletNum; i++) Throw(from, endPosition, _heightPerDistance * Vector3.Distance(from, endPosition));
    }
}
