/*
 * Frames a jump whose flight is left to the subclass. Execute starts Jump as a routine; the
 * subclass reads Landing, shows it with Mark and has to finish with Land, which ends the action.
 * _isMoving is set from take-off to Land, and by it OnStopped tells a jump that was cut short from
 * one that came down. Height runs along negative Z, with the ground at zero.
 */
using Drellix.Engine.Tweens;

namespace Drellix.Game.Battle.Bosses;

/// <summary>Leaves the ground and comes down on a mark. One that is cut short in the air falls where it is.</summary>
public abstract class AJumpAction : ANormalAction
{
    [Setting("What jumps.", Required = true)] protected Transform _moveBody;
    [Setting("Seconds of the flight; for a jump out of the picture of the way up.")] protected float _flightDuration = 1;
    [Setting("World units above the ground: of the top, or of the control point of an arc.")] protected float _height = 10;
    [Setting("Comes down on the squad.")] protected bool _aimPlayer = true;
    [Setting("Where it comes down when that is not on the squad.")] protected Transform? _target;
    [Setting("World units that it comes down short of there.")] float _short;
    [Setting("It comes down inside.")] RectanglePath? _limit;
    [Setting("Shows where it comes down.")] Transform? _slamIndicator;
    [Setting] bool _shakeCamOnJump = true;
    [Setting("Seconds of the fall of one that is cut short.")] float _forceSlamDuration = 1;
    [Setting] Calls _onStartFlyUp = new();
    [Setting] Calls _onTouchGround = new();
    [Setting("After the fall of one that was cut short.")] Calls _forceSlamEvent = new();
    [Inject] readonly PlayerTransform _playerTransform;

    protected bool _isMoving;

    /// <summary>
    /// Worked out anew at each read from where squad and body are then, so a jump should read it
    /// once and keep the value.
    /// </summary>
    protected Vector3 Landing
    {
        get
        {
            var place = (_aimPlayer ? _playerTransform.GetPosition : (_target ?? _moveBody).Position).Flat();
            // Pulled back towards the body: 10 units away with 2 short gives 8. The limit is
            // applied afterwards and has the last word.
            place += (_moveBody.Position.Flat() - place).Normal() * _short;
            return (_limit is null ? place : _limit.Clamp(place)).At(0);
        }
    }

    public override void Execute()
    {
        base.Execute();
        _isMoving = true;
        // The fall of an earlier jump may still be running and would pull at the height of this
        // one.
        _moveBody.KillTweens();
        _onStartFlyUp.Run();
        StartRoutine(Jump());
    }

    protected abstract IEnumerator<Wait> Jump();

    protected void Mark(Vector3 landing)
    {
        if (_slamIndicator is null) return;
        _slamIndicator.Position = landing;
        _slamIndicator.Object.Show();
    }

    protected void Land()
    {
        // Cleared before End, so that OnStopped does not start a fall for a jump that has landed.
        _isMoving = false;
        _onTouchGround.Run();
        if (_shakeCamOnJump) World.Shakes.Short3D(0.5f, 15, 1);
        End();
    }

    protected override void OnStopped()
    {
        _slamIndicator?.Object.Hide();
        if (!_isMoving) return;
        _isMoving = false;
        _moveBody.MoveTo(Axis.Z, 0, _forceSlamDuration).WithEase(Ease.InQuad).OnComplete(_forceSlamEvent.Run);
    }
}
