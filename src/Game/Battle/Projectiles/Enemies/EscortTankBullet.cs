namespace Drellix.Game.Battle.Projectiles;

/// <summary>Brakes until it stands, and lies in the way until its time is over.</summary>
public sealed class EscortTankBullet : EnemyBulletBaseVly
{
    [Setting("Change of its speed in a second.")] float _accelSpeedCustom = -3;

    public override void Shot(VlyBaseShot? parentBaseShot, in VlyFlight flight) =>
        base.Shot(parentBaseShot, flight with { accelSpeed = _accelSpeedCustom, useMinSpeed = true, minSpeed = 0 });
}
