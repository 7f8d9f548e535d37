namespace Drellix.Game.Battle.Projectiles;

/// <summary>Hurts the vehicle on the field when its blast reaches that one's edge, and then calls others.</summary>
public sealed class EventBezierMissile : ACurveMissile
{
    protected override void Hurt() => HurtSquadWithin(MathF.Sqrt(_sqrtRange) + GameServices.PlayerSize);
}
