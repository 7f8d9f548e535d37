namespace Drellix.Game.Battle.Units;

/// <summary>A fixed gun: when it is destroyed, its turning part sinks into the ground.</summary>
public sealed class EmplacementAnimator : EmptyAnimator
{
    /// <summary>Seconds from the end until it sinks, and for which it does.</summary>
    const float Rest = 2.5f, Sinking = 2;

    /// <summary>World units in a physics step.</summary>
    const float SinkingSpeed = 0.04f;

    static readonly int _shoot = Animator.IdOf("Shoot"), _dead = Animator.IdOf("Dead");

    [Setting] Animator? _animator;
    [Setting("The part of the gun that turns.")] Transform _rotateBone;

    Vector3 _place;

    public override void TriggerShoot() => _animator?.SetTrigger(_shoot);

    public override void SetDead(bool dead)
    {
        _animator?.SetTrigger(_dead);
        StartRoutine(Sink());
    }

    public override void Active(bool active) => _animator?.Enabled = active;

    protected override void OnCreated() => _place = _rotateBone.LocalPosition;

    protected override void OnEnabled() => _rotateBone.LocalPosition = _place;

    IEnumerator<Wait> Sink()
    {
        yield return Wait.StepSeconds(Rest);
        for (float left = Sinking; left > 0 && _rotateBone.IsAlive(); left -= GameTime.StepLength)
        {
            _rotateBone.Position += Vector3.UnitZ * SinkingSpeed;
            yield return Wait.Step;
        }
    }
}
