/*
 * A volley is one call of FireSingle, which sends every fan at once. FireWay places a fan on a
 * circle around the gun and points it outwards. The number of bullets comes from the two way
 * counts, not from _bulletNum.
 */
namespace Drellix.Game.Battle.Projectiles;

/// <summary>Small fans all around the gun. The spiral comes from the rig, which turns between the shots.</summary>
public sealed class VlySpiralMultiCustomAngleShot : VlyBaseShot
{
    [Setting("Fans around the gun.")] int _spiralWayNum = 4;
    [Setting("Degrees from where the rig looks to the first one.")] float _startAngle = 180;
    [Setting("World units from the gun's middle.")] float _spawnDistance = 3;
    [Setting("Bullets of a fan.")] int _bulletOfWay = 2;
    [Setting("Degrees between two bullets of a fan.")] float _angleBetween = 30;

    protected override string? Mistake =>
        base.Mistake ?? OneAtLeast("spiralWayNum", _spiralWayNum) ?? OneAtLeast("bulletOfWay", _bulletOfWay);

    protected override IEnumerable<Wait> Volley()
    {
        FireSingle();
        yield break;
    }

    protected override void FireSingle()
    {
        // An angle of 0, a start of 180 and 4 fans give 180, 270, 360 and 450.
        for (int i = 0; i < _spiralWayNum; i++) FireWay(_angle + _startAngle + 360f / _spiralWayNum * i);
    }

    void FireWay(float way)
    {
        var place = (Transform.Position.Flat() + Angles.DirectionFromUp(way) * _spawnDistance).At(Muzzle.Z);
        // Centres the fan on its way: 2 bullets 30 degrees apart fly at 15 to each side.
        float first = way - _angleBetween * (_bulletOfWay - 1) / 2;
        for (int i = 0; i < _bulletOfWay; i++)
            if (!Fire(place, first + _angleBetween * i, _bulletSpeed)) return;
    }
}
