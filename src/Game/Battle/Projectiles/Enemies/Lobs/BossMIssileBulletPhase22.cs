namespace Drellix.Game.Battle.Projectiles;

/// <summary>Hurts the vehicle on the field when its blast reaches that one's edge.</summary>
public sealed class BossMIssileBulletPhase22 : ACurveMissile
{
    protected override void Hurt() => HurtSquadWithin(MathF.Sqrt(_sqrtRange) + GameServices.PlayerSize);
}
