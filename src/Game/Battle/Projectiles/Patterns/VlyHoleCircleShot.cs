/*
 * Fires an even ring counted from up; the aim only places the gap.
 */
namespace Drellix.Game.Battle.Projectiles;

/// <summary>A ring with a gap, all at once.</summary>
public class VlyHoleCircleShot : VlyBaseShot
{
    [Setting("Degrees of the gap, which lies at the angle.")] float _holeSize = 20;

    protected override IEnumerable<Wait> Volley()
    {
        for (int i = 0; i < _bulletNum; i++)
        {
            float angle = 360f / _bulletNum * i;
            // With 36 bullets, an angle of 90 and a gap of 20, those at 80, 90 and 100 are left
            // out.
            if (MathF.Abs(Angles.Difference(angle, _angle)) <= _holeSize / 2) continue;
            if (!Fire(angle)) yield break;
        }
    }
}
