/*
 * SetUpPoints must give both ends before the next physics step, or OnStep finds none and despawns
 * the object. After that each step spans the picture between them anew and casts a ray for the
 * player's layer, whose result goes to Burn.
 */
namespace Drellix.Game.Battle.Projectiles;

/// <summary>Joins two things that move, until either is gone, and hurts whoever crosses it.</summary>
public class LightningOnActiveTarget : AEnemyBeam
{
    const float Radius = 0.2f;

    [Setting("What is seen of it, one world unit long.", Required = true)] Transform _laserVFX;
    [Setting("Seconds between two hits.")] float _fireRaycastInterval = 0.5f;

    Held<Transform> _start, _end;

    public override DangerArea? Danger =>
        _start.Value is { } start && _end.Value is { } end ? new DangerArea(start.Position.Flat(), end.Position.Flat(), Radius, HurtsInPassing: true) : null;

    protected override float Interval => _fireRaycastInterval;

    public void SetUpPoints(Transform start, Transform end)
    {
        _start = new Held<Transform>(start);
        _end = new Held<Transform>(end);
        // Spanned at once, so that it is not seen at an old place until the next step.
        Span(start, end);
    }

    /// <summary>The next one hurts at once.</summary>
    protected override void OnDisabled() => Burn(null);

    protected override void OnStep()
    {
        // An end that still exists but is switched off counts as gone, as happens to pooled
        // objects.
        if (_start.Value is not { Object.IsActive: true } start || _end.Value is not { Object.IsActive: true } end)
        {
            PoolServices.DeSpawnObject(Object);
            return;
        }
        Span(start, end);
        var way = (end.Position - start.Position).Flat();
        bool isHit = World.Physics.Ray(start.Position.Flat(), way.Normal(), way.Length(), 1 << Layers.Player, out var hit);
        // Null while nobody crosses it, which makes the next crossing hurt at once.
        Burn(isHit ? hit.Collider.TryGetComponent<ICombat>() : null);
    }

    void Span(Transform start, Transform end) => Beams.Span(_laserVFX, _laserVFX, start.Position, end.Position);
}
