/*
 * Turns a helicopter towards a goal that the heirs supply, and ends either on reaching it or by a
 * timer. One heir works the goal out anew at each reading and so follows the squad; the other
 * fixes it at the start of a run.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Turns a helicopter on the spot.</summary>
public abstract class AHelicopterAim : ATurnAction
{
    [Setting("Ends as soon as it looks there; else after its time.")] bool _endWhenApproximately;
    [Setting("Seconds.")] float _endAfter = 2;

    protected AHelicopterAim() => _rotateSpeed = 3.6f;

    /// <summary>
    /// An angle is never below 0, so -1 leaves the end to the timer.
    /// </summary>
    protected override float Accuracy => _endWhenApproximately ? 0.1f : -1;

    public override void Execute()
    {
        base.Execute();
        if (!_endWhenApproximately) After(_endAfter, End);
    }
}

/// <summary>Follows the squad.</summary>
public sealed class HelicopterAimToPlayerAction : AHelicopterAim
{
    [Setting("Aims at where the squad is seen at the height of the helicopter.")] bool _forcePlayerSameHeight;

    protected override Quaternion Goal => Facing(Seen);

    /// <summary>
    /// Without a main camera or a point on that plane, the squad's real position serves.
    /// </summary>
    Vector3 Seen => _forcePlayerSameHeight && World.Scenery.Cameras.Main?.ThroughToPlane(_playerTrans.GetPosition, _rotateBody.Position.Z) is { } place
        ? place
        : _playerTrans.GetPosition;
}

/// <summary>Turns to where something is as it begins.</summary>
public sealed class HelicopterAimToTargetAction : AHelicopterAim
{
    [Setting(Required = true)] Transform _target;

    Quaternion _goal;

    protected override Quaternion Goal => _goal;

    public override void Execute()
    {
        // Set before the base starts, so that nothing there meets the goal of the last run.
        _goal = Facing(_target.Position);
        base.Execute();
    }
}
