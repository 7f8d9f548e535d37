/*
 * Switches the homing of its flight on and off by the time since the shot, before the base moves
 * it. The shot begins without homing, whatever its pattern asks for.
 */
namespace Drellix.Game.Battle.Projectiles;

/// <summary>Turns after its target for a while only. Then it flies on straight, faster and faster.</summary>
public sealed class EnemyBulletExtendHoming : EnemyExplodeBullet
{
    [Setting("Seconds from the shot to its first turn; 0 or less for none at all.")] float _startHomingAfter = -1;
    [Setting("Seconds from the shot to its last turn; 0 or less for none at all.")] float _stopHomingAtfer = -1;
    [Setting("World units a second that it gains in a second from then on.")] float _accel;

    public override void Shot(VlyBaseShot? parentBaseShot, in VlyFlight flight) => base.Shot(parentBaseShot, flight with { homing = false });

    public override void UpdateMove(float deltaTime)
    {
        // With a start of 0.5 and a stop of 2 it homes from 0.5 to 2 seconds, then gains speed in
        // each step. With a stop of 0 or less the comparison below is false, and it does not home.
        if (_stopHomingAtfer > 0 && _selfTimeCount >= _stopHomingAtfer)
        {
            _flight.homing = false;
            _speed += _accel * deltaTime;
        }
        else if (_startHomingAfter > 0 && _selfTimeCount >= _startHomingAfter) _flight.homing = _selfTimeCount < _stopHomingAtfer;
        base.UpdateMove(deltaTime);
    }
}
