/*
 * Fires a whole fan at once, counted from where the rig looks, with a random gap before each
 * bullet. Volley only calls FireSingle, so a volley and a single shot give the same fan.
 */
namespace Drellix.Game.Battle.Projectiles;

/// <summary>A fan ahead of the gun whose ways lie now closer, now wider.</summary>
public sealed class Boss40A4RandomWithRule : VlyBaseShot
{
    [Setting("Bullets of a fan.")] int _amountBullet = 4;
    [Setting("Degrees from the gun to where the fan begins.")] float _firstRandomAngle;
    [Setting("Degrees from one way to the next.")] float _minAngleBetween = 8, _maxAngleBetween = 20;

    protected override string? Mistake => base.Mistake ?? RigMissing ?? OneAtLeast("amountBullet", _amountBullet);

    protected override IEnumerable<Wait> Volley()
    {
        FireSingle();
        yield break;
    }

    protected override void FireSingle()
    {
        float angle = _angle + _firstRandomAngle;
        for (int i = 0; i < _amountBullet; i++)
        {
            // The gaps add up, and the first bullet already lies one past the start. With the
            // defaults the fourth is 32 to 80 degrees past it.
            angle += World.Random.Range(_minAngleBetween, _maxAngleBetween);
            if (!Fire(angle)) return;
        }
    }
}
