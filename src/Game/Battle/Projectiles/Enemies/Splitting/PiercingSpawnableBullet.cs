/*
 * Keeps a list of the squad's fighters that overlap the bullet, filled and emptied by the trigger
 * events, and damages them all from OnStep at a fixed interval.
 */
namespace Drellix.Game.Battle.Projectiles;

/// <summary>Flies on through the squad, and burns it for as long as both overlap.</summary>
public sealed class PiercingSpawnableBullet : EnemySpawnableBullet
{
    [Setting("Seconds between two hits.")] float _dealDamageInterval = 1;

    readonly List<ICombat> _combats = [];
    float _timeElapsed;

    protected override void OnEnabled()
    {
        base.OnEnabled();
        _combats.Clear();
        _timeElapsed = 0;
    }

    protected override void OnStep()
    {
        _timeElapsed -= GameTime.StepLength;
        // With nobody inside, the timer sinks on below 0, so the next to enter is hit at the next
        // step.
        if (_timeElapsed >= 0 || _combats.Count == 0) return;
        _timeElapsed = _dealDamageInterval;
        // Goes through a copy, because damage may lead to a change of the list, which would break
        // the loop.
        foreach (var combat in _combats.ToArray()) combat.TakeDamage(new DamageInfo(_bulletDamage, 0, WMGunType.Neutral));
    }

    protected override void OnTriggerEnter(Contact contact)
    {
        ShowHit();
        if (!contact.Other.IsSquad()) return;
        if (contact.Other.TryGetComponent<ICombat>() is { } combat && !_combats.Contains(combat)) _combats.Add(combat);
        if (Splits(BulletSpawnedTime.OnTriggerPlayer)) SpawnBullet();
    }

    protected override void OnTriggerExit(Contact contact)
    {
        if (contact.Other.TryGetComponent<ICombat>() is { } combat) _combats.Remove(combat);
    }
}
