namespace Drellix.Game.Battle.Projectiles;

/// <summary>Stands with a collider on what flies: the missile bursts at the first thing that this touches.</summary>
public sealed class ChildLinearBezier : Component
{
    [Setting] LinearBezierBullet _bullet;

    protected override void OnTriggerEnter(Contact contact) => _bullet.Explode();
}
