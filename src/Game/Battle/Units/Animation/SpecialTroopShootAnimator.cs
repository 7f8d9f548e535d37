/*
 * Passes the shot, the aim and the on/off switch to one animator and leaves the rest to
 * EmptyAnimator. TriggerShoot only fires the trigger; TriggeredShot then tells when the layer has
 * reached the named state.
 */
namespace Drellix.Game.Battle.Units;

/// <summary>The second weapon of a body that has another animator for the rest.</summary>
public sealed class SpecialTroopShootAnimator : EmptyAnimator
{
    static readonly int _aim = Animator.IdOf("IsAim");

    [Setting] Animator animator;
    [Setting("Layer of the shooting animation.")] int _shootLayer;
    [Setting("State in which the shot leaves.")] string _stateName = "shot_gun";
    [Setting("Trigger of that state.")] string _paramName = "TriggerShotGun";

    public override bool TriggeredShot => HasReached(animator.State(_shootLayer), _stateName);

    /// <summary>
    /// TriggeredShot waits for this state, so its name and layer must match the animator.
    /// </summary>
    public override string? Mistake => MissingState(animator, _stateName, _shootLayer);

    public override void TriggerShoot() => animator.Trigger(_paramName);

    public override void SetAiming(bool isAiming) => animator.SetSwitch(_aim, isAiming);

    public override void Active(bool active) => animator.Enabled = active;
}
