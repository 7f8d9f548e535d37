namespace Drellix.Game.Battle.Squad;

/// <summary>Passes the marks of a gun's animation on to its animator.</summary>
public sealed class TriggeredShootEventHandler : Component
{
    [Setting] AGunAnimator _animator;

    public void HandleTriggeredShoot() => _animator.TriggeredShoot();

    public void StartShooting() => _animator.IsShooting = true;

    public void StopShooting() => _animator.IsShooting = false;
}
