/*
 * Tells ATurningBullet when to turn, from the time since the shot; SetAlterData replaces both that
 * moment and the angle.
 */
namespace Drellix.Game.Battle.Projectiles;

/// <summary>Takes another way once, after some time.</summary>
public sealed class EnemyAlterAngleBullet : ATurningBullet
{
    [Setting("Seconds since the shot.")] float _timeAlter = 0.5f;

    protected override bool IsTimeToTurn => _selfTimeCount >= _timeAlter;

    public void SetAlterData(float timeAlter, float angleAlter) => (_timeAlter, _angleAlter) = (timeAlter, angleAlter);
}
