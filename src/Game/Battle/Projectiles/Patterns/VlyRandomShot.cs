/*
 * Volley shuffles the bullet numbers, then gives each bullet a random pause, angle and speed. When
 * spread evenly, a bullet's number decides its sector and chance only its place within it, so the
 * shuffle hides the order of the sectors. Single shots use the whole range.
 */
namespace Drellix.Game.Battle.Projectiles;

/// <summary>A spray: angles, speeds and pauses are left to chance.</summary>
public class VlyRandomShot : VlyBaseShot
{
    /// <summary>Sectors of the range that get the same number of bullets.</summary>
    const int Sectors = 4;

    [Setting("Degrees from one side to the other.")] protected float _randomRangeSize = 360;
    [Setting("World units a second.")] float _randomSpeedMin = 1;
    [Setting("World units a second.")] float _randomSpeedMax = 3;
    [Setting("Seconds between two bullets.")] float _randomDelayMin = 0.01f;
    [Setting("Seconds between two bullets.")] float _randomDelayMax = 0.1f;
    [Setting("Each quarter of the range gets the same number of bullets.")] bool _evenlyDistribute = true;

    /// <summary>
    /// Holds each number from 0 to the bullet count less one once; shuffling keeps that true, so it
    /// is rebuilt only when the count changes.
    /// </summary>
    int[] _order = [];

    protected override string? Mistake =>
        base.Mistake ?? AboveZero("randomSpeedMin", _randomSpeedMin) ?? AboveZero("randomSpeedMax", _randomSpeedMax);

    /// <param name="bullets">Of a volley.</param>
    /// <param name="range">Degrees from one side to the other.</param>
    public void Spray(int bullets, float range) => (_bulletNum, _randomRangeSize) = (bullets, range);

    protected override IEnumerable<Wait> Volley()
    {
        if (_order.Length != _bulletNum) _order = [.. Enumerable.Range(0, _bulletNum)];
        World.Random.Shuffle(_order);
        for (int i = 0; i < _order.Length; i++)
        {
            // A greatest delay of 0 fires the whole volley without a wait.
            if (i > 0 && _randomDelayMax > 0) yield return Wait.Seconds(World.Random.Range(_randomDelayMin, _randomDelayMax));
            // Multiplies before the whole-number division: of 8 bullets, number 5 gets 5 * 4 / 8 =
            // sector 2. Counts that 4 does not divide leave some sectors one bullet short.
            float angle = _evenlyDistribute ? AngleIn(_order[i] * Sectors / _order.Length, Sectors) : AngleIn(0, 1);
            if (!Fire(angle, World.Random.Range(_randomSpeedMin, _randomSpeedMax))) yield break;
        }
    }

    protected override float SingleAngle() => AngleIn(0, 1);

    /// <summary>
    /// With an angle of 0 and a range of 360, sector 2 of 4 covers 0 to 90 degrees.
    /// </summary>
    float AngleIn(int sector, int sectors) => _angle - _randomRangeSize / 2 + _randomRangeSize / sectors * (sector + World.Random.Range(0f, 1f));
}

/// <summary>A spray towards the target.</summary>
public class VlyRandomLockOnShot : VlyRandomShot
{
    public override bool LockOnShot => true;
}
