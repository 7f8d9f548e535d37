/*
 * Casts lightning from the pool that damages one target after another. Cast spawns it and hands
 * over the callback, Shoot stores the numbers in fields, and the routine Leap reads them as it
 * runs. For each leap GetNearestTarget picks the closest target not yet hit and leaves its ICombat
 * in _currentTarget. The bullet goes back to the pool when the count is used up or nothing is in
 * range.
 */
using Drellix.Game.Battle.Combat.BuffSystem;

namespace Drellix.Game.Battle.Projectiles;

/// <summary>Lightning that leaps from one target to the next among all on screen. It hits each of them once.</summary>
public sealed class LinkedLightningBullet : DrellixBaseBullet
{
    const string Template = "LinkedLightning";

    [Setting("The arc, one world unit long.")] Transform _lightningTarget;
    [Setting(PlaysOnce = true)] SceneObject? _hitEffect;
    [Setting("World units that it can leap.")] float _range = 6;
    [Setting("Factor on the damage with each leap.")] float _reduceDamage = 1;
    [Setting("Seconds between two hits.")] float _timeLinking = 0.12f;
    [Inject] readonly SquadStats _squadStats;

    readonly List<Transform> _pairTargets = new(8);
    ICombat? _currentTarget;
    Action<IBuffHolder>? _onTakeDamage;
    Routine? _leaps;
    Vector3 _place;
    int _quantityLink;
    float _damage;

    /// <param name="target">Where it begins to look for the nearest one.</param>
    /// <param name="quantityLink">How many it hits at most.</param>
    /// <param name="damageMultiply">Share of the squad's damage a second.</param>
    /// <param name="onTakeDamage">What else happens to each of them.</param>
    public static void Cast(Vector3 from, Transform target, int quantityLink, float damageMultiply, Action<IBuffHolder>? onTakeDamage = null)
    {
        if (PoolServices.SpawnBullet(Template, from) is not LinkedLightningBullet lightning) return;
        // Set even when null, since a pooled bullet would otherwise still have the callback of its
        // last cast.
        lightning._onTakeDamage = onTakeDamage;
        lightning.Shoot(target, quantityLink, damageMultiply);
    }

    public void Shoot(Transform target, int quantityLink, float damageMultiply)
    {
        _pairTargets.Clear();
        // The search begins at the target itself, so if that is on screen it is at distance 0 and
        // normally gets the first hit.
        _place = target.Position;
        _quantityLink = quantityLink;
        _damage = _squadStats.GetCurrentDPS() * damageMultiply;
        // Prepared once and reused for later shots, which is why Leap takes its input from fields;
        // they must be set before the start.
        _leaps ??= PrepareRoutine(Leap());
        _leaps.Start();
    }

    IEnumerable<Wait> Leap()
    {
        var from = Transform.Position;
        for (int i = 0; i < _quantityLink && GetNearestTarget(_place) is { } target; i++)
        {
            _pairTargets.Add(target);
            // The arc ends one unit towards negative Z, and the next search starts there too.
            // Distance counts in three dimensions, so with a _range of 6 a target at the same Z as
            // the last must be within about 5.9 units across the field.
            _place = target.Position - Vector3.UnitZ;
            Beams.Span(Transform, _lightningTarget, from, _place);
            if (_hitEffect is not null) PoolServices.SpawnEffect(_hitEffect, _place, GameServices.RotIdentity);
            _currentTarget!.TakeDamage(new DamageInfo(_damage, 0, WMGunType.Neutral, KilledBy.PlayerTackle));
            // Goes to survivors that have a buff holder; a target destroyed by this hit is left
            // out.
            if (_onTakeDamage is not null && !_currentTarget.IsDestroyed() && target.Object.GetAbove<IBuffHolder>() is { } holder) _onTakeDamage(holder);
            // Takes effect from the next hit on: at a factor of 0.5, 100 damage is followed by 50
            // and 25.
            _damage *= _reduceDamage;
            from = _place;
            // Waits after the last hit too, so the final arc stays in view before the bullet is
            // released.
            yield return Wait.Seconds(_timeLinking);
        }
        PoolServices.DeSpawnBullet(this);
    }

    Transform? GetNearestTarget(Vector3 point)
    {
        Transform? nearest = null;
        float least = _range * _range;
        foreach (var enemy in LevelManager.Instance.OnScreenEnemies) Compare(enemy.GetColliderTarget(), enemy);
        foreach (var construct in LevelManager.Instance.OnScreenConstructs) Compare(construct.ColliderTarget, construct);
        return nearest;

        void Compare(Transform target, ICombat combat)
        {
            float distance = Vector3.DistanceSquared(target.Position, point);
            // Squared distances spare a root. Equal distance loses, so a target exactly at _range
            // is out, and on a tie the earlier one stays, enemies before constructs.
            if (distance >= least || _pairTargets.Contains(target)) return;
            least = distance;
            nearest = target;
            // Set together with nearest, so that the hit goes to the owner of the returned
            // transform. It is valid when the result is not null.
            _currentTarget = combat;
        }
    }
}
