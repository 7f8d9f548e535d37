/*
 * Runs a fixed number of turns, each of which swings the body to a target, shows a warning and
 * then fires one or more shots in time with the animator. Execute puts the animator into its
 * aiming pose, and OnStopped undoes whatever a stop may have left half done. How many shots and
 * how fast comes from the row _partId.
 */
using Drellix.Engine.Tweens;

namespace Drellix.Game.Battle.Bosses;

/// <summary>Turns its guns to one place after the other, and fires a shot or a volley at each.</summary>
public sealed class BossShootingWithRotateRig : ARoutineAction
{
    [Setting("Row in the tables of enemies and bosses with the numbers of this gun.", RowOf = EnemyBlueprint.Tables)] int _partId;
    [Setting("What turns.")] Transform rotateBody;
    [Setting("Degrees a second.")] float _rotateSpeed = 480;
    [Setting("The muzzle.")] Transform barrel;
    [Setting] AEnemyShootStrategy shot;
    [Setting] AEnemyAnimator animator;
    [Setting("Aimed at in turn.", Required = true)] Transform[] rotateTargets = [];
    [Setting("Times that it aims and fires.")] int _shotTurn = 3;
    [Setting("Shown from each aim to its shot.")] SceneObject? _warningShootEffect;
    [Setting("Seconds from an aim to its shot.")] float _warningTime = 0.6f;
    [Inject] readonly EnemyBlueprint _enemies;

    TweenRun _turn;

    public override void Init(long id, SignalBus signalBus)
    {
        base.Init(id, signalBus);
        shot.Init(barrel, null);
    }

    public override void Execute()
    {
        animator.SetAiming(true);
        base.Execute();
    }

    protected override IEnumerator<Wait> Work()
    {
        var record = _enemies[_partId];
        // A negative RestTime in the row means a single shot a turn; otherwise NoShots counts.
        int shots = record.RestTime < 0 ? 1 : record.NoShots;
        for (int turn = 0; turn < _shotTurn; turn++)
        {
            // Two targets and three turns give 0, 1, 0. The facing is taken once, so a target that
            // moves during the swing or the warning is not followed.
            var facing = Heading.OfUnit(rotateTargets[turn % rotateTargets.Length].Position - rotateBody.Position);
            // Time from angle and speed, so a wide swing takes longer: 240 degrees at 480 a second
            // last half a second.
            _turn = rotateBody.TurnWorldTo(facing, Rotations.Angle(facing, rotateBody.Rotation) / _rotateSpeed);
            yield return Wait.For(_turn);
            _warningShootEffect?.Show();
            yield return Wait.StepSeconds(_warningTime);
            _warningShootEffect?.Hide();
            for (int i = 0; i < shots; i++)
            {
                // The shot waits until the animator reports its moment. Without that report the
                // routine stays in the loop below until the action is stopped.
                animator.TriggerShoot();
                while (!animator.TriggeredShot) yield return Wait.Step;
                shot.Shoot();
                // FireRate is shots a second, so 4 gives 0.25 seconds. The last shot of a turn is
                // followed by this pause too.
                yield return Wait.StepSeconds(1 / record.FireRate);
            }
        }
    }

    protected override void OnStopped()
    {
        // A stop may fall into a swing or a warning, where Work no longer reaches its own Hide.
        _turn.Kill();
        _warningShootEffect?.Hide();
        animator.SetAiming(false);
        shot.StopShoot();
    }
}
