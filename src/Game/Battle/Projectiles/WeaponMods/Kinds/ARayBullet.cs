namespace Drellix.Game.Battle.Projectiles;

/// <summary>Beams that hit at once. Things are drawn at their own height, so a beam follows what the viewer sees down to the ground.</summary>
public abstract class ARayBullet : AWMPlayerBullet
{
    [Setting("Layers that it hits, as a mask.")] protected int _layerCast = LevelServices.RAYCAST_ALL;
    [Setting("World units.")] protected float _radiusCast = 0.25f;
    [Setting("Of the beam, in world units.")] protected float _maxLength = 70;
    [Setting("World units that are cast at once.")] protected float _distancePerProjectCast = 10;

    public float RadiusCast => _radiusCast;

    public int LayerCast => _layerCast;

    public float MaxLength => _maxLength;

    /// <summary>Reaches as far as another one, and hits the same things.</summary>
    protected void CopyReach(ARayBullet other)
    {
        _layerCast = other._layerCast;
        _radiusCast = other._radiusCast;
        _maxLength = other._maxLength;
    }

    /// <summary>Where a place is seen on the ground.</summary>
    public Vector2 Project(Vector3 place) => (World.Scenery.Cameras.Main?.ThroughToPlane(place, 0) ?? place).Flat();

    /// <summary>Where a place on the ground is seen at the height of the beam.</summary>
    protected Vector3 AtBeamHeight(Vector3 place) => World.Scenery.Cameras.Main?.ThroughToPlane(place, Transform.Position.Z) ?? place;

    /// <summary>Goes along the beam piece by piece.</summary>
    /// <param name="targetDistance">From the origin.</param>
    protected bool PerformHit(Vector3 origin, Vector2 direction, float distance, int mask, out CastHit hit, out float targetDistance)
    {
        var previous = Project(origin);
        for (float reached = 0; reached < distance; reached += _distancePerProjectCast)
        {
            var next = Project(origin + (direction * reached).At(0));
            var way = next - previous;
            if (World.Physics.CircleCast(previous, _radiusCast, way, way.Length(), mask, out hit))
            {
                targetDistance = MathF.Max(0, reached - _distancePerProjectCast) + hit.Distance;
                return true;
            }
            previous = next;
        }
        hit = default;
        targetDistance = -1;
        return false;
    }

    /// <summary>Without any contact modifier it hurts what it hits by itself.</summary>
    protected override void OnContactSolve(in ContactSolveInfo info)
    {
        var combat = CombatOf(info.TriggerCollider);
        if (combat is not null)
        {
            _effectOnContact?.Spawn(AtBeamHeight(info.PointContact));
            if (ContactWrapper.InterChangeModifiers.Count == 0) InflictDamage(combat, info.PointContact, 1);
        }
        TellModifiers(new BulletContactParam(info.TriggerCollider, combat, info.PointContact, info.PointStart, info.Direction));
    }
}
