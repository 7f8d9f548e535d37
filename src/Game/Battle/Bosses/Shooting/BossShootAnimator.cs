/*
 * Starts one of several shooting animations by writing _shootValue to the animator's number, and
 * reports the shot as let go when HasReached accepts the state _stateName on _layer. Mistake looks
 * for the same state, so a wrong name can be told beforehand.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>For bosses with several shooting animations, which a number chooses.</summary>
public sealed class BossShootAnimator : EmptyAnimator
{
    static readonly int _shoot = Animator.IdOf("Shoot");

    [Setting] Animator _animator;
    [Setting("The number of this animation.")] int _shootValue;
    [Setting("Its state.")] string _stateName = "";
    [Setting] int _layer;

    /// <summary>
    /// Asked of the animator at each read; nothing is remembered between two shots.
    /// </summary>
    public override bool TriggeredShot => HasReached(_animator.State(_layer), _stateName);

    public override string? Mistake => MissingState(_animator, _stateName, _layer);

    [Setting("Seconds for which the boss stands still after its last throw.")] public float WaitAnimatorEnd { get; private set; } = 0.3f;

    public override void TriggerShoot() => _animator.SetNumber(_shoot, _shootValue);

    public override void Active(bool active) => _animator.Enabled = active;
}
