/*
 * Keeps a list of casters, fed by the first application and by each further stack, and on each
 * tick moves the vehicle towards whichever is nearest then. The source is searched anew each time,
 * so the pull follows moving casters and switches between them.
 */
namespace Drellix.Game.Battle.Combat.BuffSystem.Effects.Control;

/// <summary>
/// Drags the vehicle towards the nearest of its casters. FloatValue1: world units a second. FloatValue2: world units at which it
/// is let be.
/// </summary>
public sealed class YankingPlayerBack(BuffEffectRecord record, BuffCast cast) : ABuffEffect(record, cast)
{
    readonly Transform _playerTransform = cast.Target.Object.Transform;
    readonly List<IFactor> _casters = [];

    public override void OnAdd(IFactor? factorCastBuff, IBuffHolder target) => Remember(factorCastBuff);

    public override void OnAddStack(IFactor? otherCaster) => Remember(otherCaster);

    public override void OnLostStack(IFactor? cancelFactor)
    {
        if (cancelFactor is not null) _casters.Remove(cancelFactor);
    }

    public override void OnTickTime(float tickTime)
    {
        if (FindNearest() is not { } source) return;
        var way = (source - _playerTransform.Position).WithZ(0);
        if (way.Length() > Record.FloatValue2) _playerTransform.Position += way.Normal() * (Record.FloatValue1 * tickTime);
    }

    /// <summary>
    /// The buff object is used again after it ends, so casters left here would pull in the next
    /// application.
    /// </summary>
    protected override void OnEnd() => _casters.Clear();

    void Remember(IFactor? caster)
    {
        // A caster is listed once however often it stacks, so one Remove drops it entirely.
        if (caster is not null && !_casters.Contains(caster)) _casters.Add(caster);
    }

    Vector3? FindNearest()
    {
        Vector3? nearest = null;
        float least = float.PositiveInfinity;
        foreach (var caster in _casters)
        {
            if (caster.Object.IsGone) continue;
            var place = caster.Object.Transform.Position;
            // Squared distance is enough to rank the casters and spares the root.
            float distance = Vector3.DistanceSquared(place, _playerTransform.Position);
            if (distance >= least) continue;
            least = distance;
            nearest = place;
        }
        return nearest;
    }
}
