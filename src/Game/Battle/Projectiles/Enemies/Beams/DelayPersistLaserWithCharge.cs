/*
 * Plays the beam's particles at once but keeps the collider off until the delay is over, so the
 * base class finds no victim before.
 */
namespace Drellix.Game.Battle.Projectiles;

/// <summary>A beam that is seen for a moment before it hurts.</summary>
public sealed class DelayPersistLaserWithCharge : PersistLaserWithCharge
{
    [Setting("Finds the squad.")] Collider _collider2D;
    [Setting("Seconds.")] float _delayEnableBoxCollider = 1;
    [Setting("From then on.")] SceneObject? _beam;

    protected override void OnEnabled()
    {
        base.OnEnabled();
        // Switched off before the routine starts, whatever state the object was saved in.
        SetBurning(false);
        StartRoutine(BurnLater());
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        // Leaves a reused beam harmless until its next delay has passed.
        SetBurning(false);
    }

    IEnumerator<Wait> BurnLater()
    {
        yield return Wait.StepSeconds(_delayEnableBoxCollider);
        SetBurning(true);
    }

    void SetBurning(bool isBurning)
    {
        _collider2D.Enabled = isBurning;
        _beam?.SetActive(isBurning);
    }
}
