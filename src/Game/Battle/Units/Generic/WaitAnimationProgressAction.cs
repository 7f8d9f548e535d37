/*
 * Looks at one animator layer in each step until the named state has come far enough.
 */
namespace Drellix.Game.Battle.Units;

/// <summary>Waits until an animation has come far enough.</summary>
public sealed class WaitAnimationProgressAction : ANormalAction, IChecked
{
    [Setting] Animator _animator;
    [Setting] int _layer;
    [Setting("The state.")] string _stateName = "";
    [Setting("Share of its present loop, 0 to 1.")] float _normalizedTime = 0.5f;

    public IEnumerable<string> Check()
    {
        // Reports a missing state, since Step would wait for it without end.
        if (AEnemyAnimator.MissingState(_animator, _stateName, _layer) is { } mistake) yield return mistake;
    }

    protected override void Step()
    {
        var state = _animator.State(_layer);
        // The name is needed too, as another state's progress must not count.
        if (state.Name == _stateName && state.Progress >= _normalizedTime) End();
    }
}
