/*
 * The goal is worked out anew in each step from flat angles. It has no end of its own: only the
 * stop condition ends it, and without one it is endless.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>A turret that follows somebody between two stops. It rests at the nearer one while he is elsewhere.</summary>
public sealed class RotateLimitAngleWithEndCondition : ATurnAction
{
    [Setting("How it looks at its stops.", Required = true)] Transform _limitLeft, _limitRight;
    [Setting("Looks at the squad instead of the target.")] bool _aimPlayer = true;
    [Setting] Transform? _target;

    public override bool IsEndless => !HasStop;

    protected override Quaternion Goal
    {
        get
        {
            var place = _aimPlayer || _target is null ? _playerTrans.GetPosition : _target.Position;
            var way = (place - _rotateBody.Position).Flat();
            float left = Vectors.SignedAngle(way, _limitLeft.Forward.Flat()), right = Vectors.SignedAngle(way, _limitRight.Forward.Flat());
            // With stops at 60 and -60 degrees, somebody at 20 gives 40 and -80 and is followed;
            // at 90 he gives -30 and -150, so it rests at the left stop.
            if (left > 0 && right < 0) return Facing(place);
            return MathF.Abs(left) < MathF.Abs(right) ? _limitLeft.Rotation : _limitRight.Rotation;
        }
    }

    protected override float Accuracy => -1;
}
