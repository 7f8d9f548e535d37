namespace Drellix.Game.Battle.Strategies;

/// <summary>For gunners above the ground: they aim at where the squad is seen at their own height.</summary>
public sealed class EnemyRoofShooting : AShootingAction
{
    protected override Vector3 AimPoint => World.Scenery.Cameras.Main?.ThroughToPlane(base.AimPoint, rotateBody.Position.Z) ?? base.AimPoint;
}
