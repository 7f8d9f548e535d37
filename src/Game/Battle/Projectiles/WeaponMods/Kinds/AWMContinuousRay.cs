/*
 * Casts and draws a beam from the barrel that Shoot receives. Shoot draws once and solves one
 * contact, while UpdateMove only redraws, so the beam follows its barrel between shots without
 * hurting. Shoot has to come first, since Draw reads the barrel it stores.
 */
namespace Drellix.Game.Battle.Projectiles;

/// <summary>Stays with its barrel, and hurts each time that it is shot.</summary>
public class AWMContinuousRay : ARayBullet
{
    [Setting("What is seen of it.")] ParticleStartSizeControl _baseRay;

    Transform _cachedBarrel;

    public AWMContinuousRay() => _distancePerProjectCast = 5;

    public override WMBulletType BulletType => WMBulletType.ContinuousRay;

    public override void Shoot(in TrajectoryParam param, List<AWMBulletInstantStatModifier>? instantStatMods,
        List<AWMBulletInstantContactModifier>? instantContactMods)
    {
        base.Shoot(param, instantStatMods, instantContactMods);
        _cachedBarrel = param.barrel!;
        bool isHit = Draw(out var hit, out var end);
        // A miss is solved too, with a null collider and a zero point, so modifiers hear of it.
        OnContactSolve(new ContactSolveInfo(isHit ? hit.Collider : null, isHit ? end : default, _cachedBarrel.Position, _cachedBarrel.Forward.Flat()));
    }

    public override void UpdateMove(float deltaTime)
    {
        if (!Object.IsActive) return;
        base.UpdateMove(deltaTime);
        Draw(out _, out _);
    }

    bool Draw(out CastHit hit, out Vector3 end)
    {
        var start = _cachedBarrel.Position;
        // Moved before the contact is solved, because the hit effect takes its height from this
        // position.
        Transform.Position = start;
        bool isHit = PerformHit(start, _cachedBarrel.Forward.Flat().Normal(), _maxLength, _layerCast, out hit, out float length);
        // PerformHit gives -1 on a miss, so the beam is drawn at full length instead.
        if (!isHit) length = _maxLength;
        end = start + _cachedBarrel.Forward * length;
        _baseRay.Init(start, Heading.OfUnit(_cachedBarrel.Forward), length);
        return isHit;
    }
}
