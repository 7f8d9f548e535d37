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
    [Setting("Seconds of the charge.")] float _tranformTime = 2;

    protected override IEnumerator<Wait> Work()
    {
        _animator.SetMovement(BossEmp);
        _warning?.Show();
        for (float time = 0; time < _tranformTime; time += GameTime.StepLength)
        {
            _renderer.Tint(Colour.Mix(Colour.White, GameServices.HitColor, time / _tranformTime));
            yield return Wait.Step;
        }
        _emp.Explode();
    }

    protected override void OnStopped()
    {
        _animator.SetMovement(AEnemyAnimator.MOVE_VALUE_IDLE);
        _warning?.Hide();
        _renderer.Tint(Colour.White);
    }
}
