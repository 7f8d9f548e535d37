namespace Drellix.Game.Battle.Bosses;

/// <summary>Fires while its trigger holds, and turns to the squad.</summary>
public sealed class BossShooting : AAimedBossShooting
{
    [Setting("Aims at where the squad is seen at the height of its muzzle.")] bool _forcePlayerSameHeight;

    protected override Vector3 AimPoint =>
        _forcePlayerSameHeight ? World.Scenery.Cameras.Main?.ThroughToPlane(base.AimPoint, barrel.Position.Z) ?? base.AimPoint : base.AimPoint;

    /// <summary>The rest after the last volley belongs to it.</summary>
    protected override bool IsSpent => base.IsSpent && (!HasVolleys || IsRested);
}
