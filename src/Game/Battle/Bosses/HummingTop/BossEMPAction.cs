namespace Drellix.Game.Battle.Bosses;

/// <summary>Charges a pulse, for all to see, and lets it go.</summary>
public sealed class BossEMPAction : ANormalAction
{
    /// <summary>The gait that plays the charge.</summary>
    const int BossEmp = 3;

    [Setting] EMPCollider _emp;
    [Setting] AEnemyAnimator _animator;
    [Setting("Takes on a colour meanwhile.")] EnemyHitVisual _renderer;
    [Setting("Shown meanwhile: how far the pulse will reach.")] SceneObject? _warning;
    [Setting("Seconds of the charge.")] float _tranformTime = 2;

    public override void Execute()
    {
        base.Execute();
        _animator.SetMovement(BossEmp);
        _warning?.Show();
        StartRoutine(Charge());
    }

    IEnumerator<Wait> Charge()
    {
        for (float time = 0; time < _tranformTime; time += GameTime.StepLength)
        {
            _renderer.Tint(Colour.Mix(Colour.White, GameServices.HitColor, time / _tranformTime));
            yield return Wait.Step;
        }
        _emp.Explode();
        End();
    }

    protected override void OnStopped()
    {
        _animator.SetMovement(AEnemyAnimator.MOVE_VALUE_IDLE);
        _warning?.Hide();
        _renderer.Tint(Colour.White);
    }
}
