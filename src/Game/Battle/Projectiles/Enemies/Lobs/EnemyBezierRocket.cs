namespace Drellix.Game.Battle.Projectiles;

/// <summary>Starts from rest, and hurts the squad when its blast reaches that one's edge.</summary>
public sealed class EnemyBezierRocket : ACurveMissile
{
    protected override void Hurt() => HurtSquadWithin(MathF.Sqrt(_sqrtRange) + GameServices.PlayerSize);
}
