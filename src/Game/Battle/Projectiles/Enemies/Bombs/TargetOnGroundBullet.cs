/*
 * Warns, then strikes: OnEnabled starts a routine that waits out the warning, shows the effect and
 * the trigger, and after StrikeTime gives the bullet back to its pool. By default that takes 0.7 +
 * 0.2 = 0.9 seconds.
 */
namespace Drellix.Game.Battle.Projectiles;

/// <summary>Strikes the ground where it appears, for a moment.</summary>
public sealed class TargetOnGroundBullet : DrellixBullet
{
    /// <summary>Seconds.</summary>
    const float StrikeTime = 0.2f;

    [Setting("Carries the trigger, and is hidden at first.")] SceneObject _collider;
    [Setting("Seconds for which its mark is seen before.")] float _warning = 0.7f;
    [Inject] readonly PlayerCombat _playerCombat;

    protected override void OnEnabled() => StartRoutine(Strike());

    /// <summary>
    /// The pool hands the same object out again, and its next warning must begin with the trigger
    /// hidden.
    /// </summary>
    protected override void OnDisabled() => _collider.Hide();

    protected override void OnTriggerEnter(Contact contact)
    {
        if (contact.Other.IsSquad()) _playerCombat.TakeDamage(_bulletDamage);
    }

    IEnumerator<Wait> Strike()
    {
        yield return Wait.StepSeconds(_warning);
        if (_hitEffect is not null) PoolServices.SpawnEffect(_hitEffect, Transform.Position, GameServices.RotIdentity, _scaleFactor);
        _collider.Show();
        yield return Wait.StepSeconds(StrikeTime);
        PoolServices.DeSpawnBullet(this);
    }
}
