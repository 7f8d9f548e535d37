/*
 * Picks a random ground point around a middle that each heir supplies: the target last handed to
 * Init, or a transform of its own. Init only stores the target, so callers that want a new one
 * pass it before they ask for a destination.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Says where the next missile comes down.</summary>
[Partner]
public abstract class AMissileAiming : Component
{
    [Setting("World units around its target.")] float _radius = 1;
    [Setting("None comes down outside.")] RectanglePath? _limit;

    protected Transform? _target;

    protected abstract Transform? Middle { get; }

    public void Init(Transform? target) => _target = target;

    public Vector3 GetMissileDestination()
    {
        // Without a middle the component's own position serves. The limit is applied after the
        // scatter, so points beyond it end up on its edge.
        var place = (Middle?.Position ?? Transform.Position).Flat() + World.Random.InDisc() * _radius;
        return (_limit is null ? place : _limit.Clamp(place)).At(0);
    }
}

/// <summary>Around whom it is told.</summary>
public sealed class MissileAimingAroundTarget : AMissileAiming
{
    protected override Transform? Middle => _target.Alive();
}

/// <summary>Around a place of its own.</summary>
public sealed class MissileAimingAroundSerializedTarget : AMissileAiming
{
    [Setting(Required = true)] Transform _customTarget;

    protected override Transform? Middle => _customTarget;
}
