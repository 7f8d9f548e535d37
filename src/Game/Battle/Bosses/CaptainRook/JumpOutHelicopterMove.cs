/*
 * Brings the boss into the arena before the fight. Move starts the flight along a path picked by
 * chance, and Fly carries the boss below the helicopter until the path's jump share is passed.
 * Jump then lets the boss drop while the helicopter waits and flies on. The callback runs from the
 * landing, not from the end of the flight, so the flight must pass the jump share for the fight to
 * begin.
 */
using Drellix.Engine.Tweens;

namespace Drellix.Game.Battle.Bosses;

/// <summary>Comes on a rope below a helicopter, jumps off over the arena and lands.</summary>
public sealed class JumpOutHelicopterMove : ABossStartMove, IChecked
{
    const string Sound = "helicopter_idle";

    /// <summary>Seconds from the landing to the fight.</summary>
    const float Rest = 1;

    static readonly int _hang = Animator.IdOf("HangOnRope"), _jump = Animator.IdOf("JumpDown"), _land = Animator.IdOf("LandOnGround");

    [Setting] Animator _bossAnimator;
    [Setting("Flies.", Required = true)] Transform _helicopterTransform;
    [Setting("The boss.", Required = true)] Transform _bossMoveTransform;
    [Setting("The boss hangs there, below the helicopter.", Required = true)] Transform _anchorInRopeLadder;
    [Setting("World units a second.")] float _helicopterSpeed = 6;
    [Setting("World units a second.")] float _landingSpeed = 4;
    [Setting("Ways of the helicopter, of which chance picks one.", Required = true)] PathCurve[] paths = [];
    [Setting("The share of each way, 0 to 1, at which the boss jumps.")] float[] _jumpTimes = [];
    [Setting("Seconds for which the helicopter stands there.")] float _delayOnJumpPoint = 1;

    public IEnumerable<string> Check()
    {
        if (paths.Length != _jumpTimes.Length) yield return $"there are {paths.Length} paths and {_jumpTimes.Length} jumpTimes; each path needs one.";
    }

    public override void Move(Action onMoveEnd)
    {
        _bossAnimator.SetTrigger(_hang);
        AudioManager.Play2DSfx(Sound);
        StartRoutine(Fly(World.Random.Range(0, paths.Length), onMoveEnd));
    }

    /// <summary>Nobody sees the boss before it comes.</summary>
    protected override void OnEnabled()
    {
        // The start of the first path is just a place to wait; Fly moves the helicopter to the
        // chosen one at once.
        _helicopterTransform.Position = paths[0].At(0);
        Hang();
    }

    IEnumerator<Wait> Fly(int chosen, Action onMoveEnd)
    {
        var path = paths[chosen];
        bool hasJumped = false;
        // Counts world units and turns them into a share of the path, so the speed does not hang
        // on how the curve is divided.
        for (float flown = 0; flown < path.Length; flown += _helicopterSpeed * GameTime.StepLength)
        {
            float share = path.ShareAt(flown);
            var place = path.At(share);
            // Looks 0.1 units ahead for the direction. Where that gives none on the ground plane,
            // the helicopter keeps its rotation.
            var way = path.At(path.ShareAt(flown + 0.1f)) - place;
            _helicopterTransform.Position = place;
            if (way.WithZ(0).HasDirection()) _helicopterTransform.Rotation = Heading.OfUnit(way);
            // Ends with the jump, or it would pull the boss back up to the rope.
            if (!hasJumped) Hang();
            if (!hasJumped && share > _jumpTimes[chosen])
            {
                hasJumped = true;
                Jump(onMoveEnd);
                yield return Wait.StepSeconds(_delayOnJumpPoint);
            }
            yield return Wait.Step;
        }
        _helicopterTransform.Object.Hide();
    }

    void Hang() => _bossMoveTransform.Position = _anchorInRopeLadder.Position;

    void Jump(Action onMoveEnd)
    {
        _bossAnimator.SetTrigger(_jump);
        // The ground is at z 0, so a drop from 8 units at 4 a second takes 2 seconds. That is the
        // average speed, as the easing starts slowly.
        float time = MathF.Abs(_bossMoveTransform.Position.Z) / _landingSpeed;
        _bossMoveTransform.MoveTo(Axis.Z, 0, time).WithEase(Ease.InQuad).OnComplete(() =>
        {
            _bossAnimator.SetTrigger(_land);
            Later(Wait.Seconds(Rest), onMoveEnd);
        });
    }
}
