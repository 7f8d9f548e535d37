/*
 * Tints the boss step by step from white to the hit colour, then sets off the pulse. OnStopped
 * brings back the idle gait, hides the warning and fades the colour out; _colour holds the last
 * tint for that.
 */
using Drellix.Engine.Tweens;

namespace Drellix.Game.Battle.Bosses;

/// <summary>Charges a pulse, for all to see, and lets it go.</summary>
public sealed class BossEMPAction : ARoutineAction
{
    /// <summary>The gait that plays the charge.</summary>
    const int BossEmp = 3;

    [Setting] EMPCollider _emp;
    [Setting] AEnemyAnimator _animator;
    [Setting("Takes on a colour meanwhile.")] EnemyHitVisual _renderer;
    [Setting("Shown meanwhile: how far the pulse will reach.")] SceneObject? _warning;
    [Setting("Seconds of the charge, and until its colour has gone again.")] float _tranformTime = 2;

    Colour _colour = Colour.White;
    TweenRun _cooling;

    protected override IEnumerator<Wait> Work()
    {
        // A fade left from the last run would otherwise tint against the new charge.
        _cooling.Kill();
        _animator.SetMovement(BossEmp);
        _warning?.Show();
        for (float time = 0; time < _tranformTime; time += GameTime.StepLength)
        {
            Tint(Colour.Mix(Colour.White, GameServices.HitColor, time / _tranformTime));
            yield return Wait.Step;
        }
        _emp.Explode();
    }

    protected override void OnStopped()
    {
        _animator.SetMovement(AEnemyAnimator.MOVE_VALUE_IDLE);
        _warning?.Hide();
        // Starts from the tint reached so far, so a charge broken off halfway fades from there
        // without a jump.
        _cooling = World.Tweens.To(_renderer, () => _colour, Tint, Colour.White, _tranformTime).WithEase(Ease.Linear);
    }

    void Tint(Colour colour)
    {
        _colour = colour;
        _renderer.Tint(colour);
    }
}
