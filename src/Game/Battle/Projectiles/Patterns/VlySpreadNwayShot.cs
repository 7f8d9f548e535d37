namespace Drellix.Game.Battle.Projectiles;

/// <summary>Several fans at once, each slower than the one before.</summary>
public class VlySpreadNwayShot : VlyBaseShot
{
    [Setting("Bullets of a fan.")] protected int _wayNum = 8;
    [Setting("Degrees between two ways.")] protected float _betweenAngle = 10;
    [Setting("World units a second from one fan to the next.")] protected float _diffSpeed = 0.5f;

    protected override string? Mistake => base.Mistake ?? OneAtLeast("wayNum", _wayNum);

    protected override float Gap => _wayNum % 2 == 0 ? _betweenAngle : 0;

    protected override IEnumerable<Wait> Volley()
    {
        float speed = _bulletSpeed;
        for (int i = 0; i < _bulletNum; i++)
        {
            if (i > 0 && i % _wayNum == 0 && speed > _diffSpeed) speed -= _diffSpeed;
            if (!FireOne(i, VlyUtil.GetWayAngle(i % _wayNum, _wayNum, _angle, _betweenAngle), speed)) yield break;
        }
    }

    protected virtual bool FireOne(int bullet, float angle, float speed) => Fire(PlaceOf(bullet), angle, speed);

    /// <summary>Where a bullet of the volley appears.</summary>
    protected virtual Vector3 PlaceOf(int bullet) => Muzzle;
}

/// <summary>Several fans at once towards the target, each slower than the one before.</summary>
public class VlySpreadNwayLockOnShot : VlySpreadNwayShot
{
    public override bool LockOnShot => true;
}
