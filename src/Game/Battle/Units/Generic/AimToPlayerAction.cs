/*
 * Turns a rig towards the player in each step, and ends once the angle left is small enough.
 */
namespace Drellix.Game.Battle.Units;

public sealed class AimToPlayerAction : ANormalAction
{
    [Setting] Transform _rig;
    [Setting("Degrees a second.")] float _speed = 360;
    [Setting("Degrees at which it counts as done.")] float _acceptableAngle = 5;
    [Inject] readonly PlayerTransform _playerTransform;

    protected override void Step()
    {
        var player = _playerTransform.GetPosition;
        Heading.TurnTo(_rig, player, _speed);
        // Measured after this step's turn; with 5 set, exactly 5 degrees is not yet enough.
        if (Rotations.Angle(_rig.Rotation, Heading.OfUnit(player - _rig.Position)) < _acceptableAngle) End();
    }
}
