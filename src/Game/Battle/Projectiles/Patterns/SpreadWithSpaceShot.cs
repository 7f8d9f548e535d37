namespace Drellix.Game.Battle.Projectiles;

/// <summary>Fans with a gap, through which one can pass.</summary>
public sealed class SpreadWithSpaceShot : VlySpreadNwayShot
{
    [Setting("Degrees by which the fan is turned. Below 0 its ways count from the other side.")] int _centerAngleOffset = 20;
    [Setting("The first way that is left out, counted from 0.")] int _indexFirstRemoveBullet = 3;
    [Setting("The first one behind the gap.")] int _indexLastRemoveBullet = 4;

    protected override IEnumerable<Wait> Volley()
    {
        float speed = _bulletSpeed;
        float side = _centerAngleOffset < 0 ? 1 : -1;
        float first = _angle + _centerAngleOffset - side * (_wayNum - 1) / 2f * _betweenAngle;
        // Without a way in its middle it leans to the other side by half a gap.
        if (_wayNum % 2 == 0) first += side * _betweenAngle / 2;
        for (int i = 0; i < _bulletNum; i++)
        {
            int way = i % _wayNum;
            if (i > 0 && way == 0 && speed > _diffSpeed) speed -= _diffSpeed;
            if (way >= _indexFirstRemoveBullet && way < _indexLastRemoveBullet) continue;
            if (!Fire(first + side * _betweenAngle * way, speed)) yield break;
        }
    }
}
