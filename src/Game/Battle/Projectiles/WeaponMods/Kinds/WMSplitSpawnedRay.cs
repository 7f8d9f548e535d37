/*
 * A ray piece that copies its reach and visual from the ray it split from, then casts once,
 * sparing the object set by SetException.
 */
namespace Drellix.Game.Battle.Projectiles;

public sealed class WMSplitSpawnedRay : AWMRay, ISplitPiece
{
    int _exceptionInstanceId;

    public void TakeOver(AWMPlayerBullet source)
    {
        // A source that is no ray leaves reach and visual as they were.
        if (source is not ARayBullet ray) return;
        CopyReach(ray);
        _baseRay = ray.Object.GetBelow<ParticleStartSizeControl>(withInactive: true)!;
    }

    public void SetException(int instanceID) => _exceptionInstanceId = instanceID;

    public override void CastBox(Vector3 position, Vector2 direction, float distance, int mask)
    {
        // Comes before the search, which would otherwise not know whom to spare.
        Spare(_exceptionInstanceId);
        bool isHit = FindNext(position, direction, mask, out var hit);
        float length = isHit ? hit.Distance : _maxLength;
        _baseRay.Init(position, Heading.OfUnit(direction.At(0)), length);
        var contact = isHit ? position + (direction * length).At(0) : default;
        // A miss is solved too, with no collider and a default contact point.
        OnContactSolve(new ContactSolveInfo(isHit ? hit.Collider : null, contact, position, direction));
    }

    /// <summary>It never goes on.</summary>
    public override void CastSubBox(Vector3 position, Vector2 direction, int mask, int exceptionID)
    {
    }
}
