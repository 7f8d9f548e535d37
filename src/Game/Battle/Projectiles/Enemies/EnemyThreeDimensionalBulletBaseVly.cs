/*
 * Shot fixes a direction in space, and UpdateMove follows it in a straight line. The base's move
 * is not called, so time and release are handled here.
 */
namespace Drellix.Game.Battle.Projectiles;

/// <summary>Flies from above at its target, through the air.</summary>
public sealed class EnemyThreeDimensionalBulletBaseVly : EnemyBulletBaseVly
{
    [Setting("Layers that do not stop it, as a mask.")] int _ignoredMasks;

    Vector3 _way;

    /// <summary>Without a target it flies along its angle.</summary>
    public override void Shot(VlyBaseShot? parentBaseShot, in VlyFlight flight)
    {
        base.Shot(parentBaseShot, flight);
        _way = flight.homingTarget is { } target ? (target.Position - Transform.Position).Normal() : Transform.Up;
        Transform.Rotation = Rotations.Look(_way, -Vector3.UnitZ);
    }

    public override void UpdateMove(float deltaTime)
    {
        if (!_shooting) return;
        _selfTimeCount += deltaTime;
        if (!ResolveRelease()) Transform.Position += _way * (_speed * deltaTime);
    }

    protected override void OnTriggerEnter(Contact contact)
    {
        if (contact.Other.IsSquad()) HitPlayer(contact.Other);
        // A set bit lets it pass: with mask 4, layer 2 gives 1 and it flies on, layer 3 gives 0
        // and it despawns.
        if ((_ignoredMasks >> contact.Other.Object.Layer & 1) == 0) PoolServices.DeSpawnBullet(this);
    }
}
