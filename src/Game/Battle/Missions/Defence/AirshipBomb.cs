/*
 * Lets one bomb fall for each Drop that is heeded. Fall makes a marker and a falling copy, moves
 * the copy down step by step, removes both and hurts what is near the place. While _bomb is set a
 * fall is under way, and Drop does nothing. The component itself is the hanging bomb: it is scaled
 * to nothing for the fall and comes back after _timeReset.
 */
namespace Drellix.Game.Battle.Missions.Defence;

/// <summary>Falls from its airship onto a marked place, and hangs there again a moment later. With the airship both are gone.</summary>
public sealed class AirshipBomb : Component
{
    /// <summary>Percent of its health that the airship's target loses.</summary>
    const float TargetPercent = 10;

    /// <summary>So many things are hurt at once.</summary>
    const int MostHits = 3;

    [Setting] BaseEnemy _baseEnemy;
    [Setting("Marks the place.")] SceneObject _targetPad;
    [Setting("World units above the ground at which it goes off.")] float _heightExplode = 0.5f;
    [Setting("Seconds of the fall.")] float _timeDrop = 1;
    [Setting("World units.")] float _rangeExplode = 2;
    [Setting(PlaysOnce = true)] SceneObject _explodeEffect;
    [Setting("Seconds until the next one hangs there.")] float _timeReset = 1;
    [Setting("The bomb on its way down.")] SceneObject _falling;
    [Inject] readonly IEnemyTarget _target;

    SceneObject? _pad, _bomb;

    public void Drop()
    {
        if (_bomb is null) StartRoutine(Fall());
    }

    protected override void OnDisabled() => CleanUp();

    IEnumerator<Wait> Fall()
    {
        var from = Transform.Position;
        var place = from.WithZ(0);
        AudioManager.Play2DSfx("bomb_fall");
        _pad = World.Content.Make(_targetPad);
        _pad.Transform.Position = place;
        _bomb = World.Content.Make(_falling);
        _bomb.Transform.Position = from;
        _bomb.Transform.Rotation = Rotations.Look(Vector3.UnitZ, -Vector3.UnitY);
        // Scaling hides the hanging bomb but leaves it enabled; disabling it would call CleanUp in
        // the middle of the fall.
        Transform.LocalScale = Vector3.Zero;
        for (float time = 0; time < _timeDrop; time += GameTime.StepLength)
        {
            if (_baseEnemy.IsDestroyed()) break;
            float share = time / _timeDrop;
            // Up is negative Z, so the way ends _heightExplode above the ground. The squared share
            // makes the fall speed up: with a _timeDrop of 1, half a second covers a quarter of
            // the way.
            _bomb.Transform.Position = Vector3.Lerp(from, place.WithZ(-_heightExplode), share * share);
            yield return Wait.Step;
        }
        CleanUp();
        // An airship that is beaten during the fall takes its bomb with it, and nothing goes off.
        if (_baseEnemy.IsDestroyed()) yield break;
        Explode(place);
        yield return Wait.Seconds(_timeReset);
        Transform.LocalScale = Vector3.One;
    }

    void Explode(Vector3 place)
    {
        PoolServices.SpawnEffect(_explodeEffect, place, GameServices.RotIdentity);
        var hits = new CastHit[MostHits];
        int count = World.Physics.CircleOverlap(place.Flat(), _rangeExplode, LevelServices.RAYCAST_PLAYER, hits);
        // The array has MostHits places, of which the overlap has filled count.
        foreach (var hit in hits.Take(count))
        {
            // Compared through the parent, so the target's collider has to sit directly below the
            // target's transform. The target loses a percentage, anyone else the flat damage of
            // the airship's record.
            bool isTarget = hit.Collider.Transform.Parent == _target.GetCurrentTargetTransform();
            var damage = isTarget
                ? new DamageInfo(0, TargetPercent, WMGunType.Neutral)
                : new DamageInfo(_baseEnemy.GetEnemyRecord().Damage, 0, WMGunType.Neutral);
            hit.Collider.TryGetComponent<ICombat>()?.TakeDamage(damage);
        }
    }

    /// <summary>
    /// Clearing _bomb lets Drop work again. The null checks allow a second call, as when OnDisabled
    /// follows a finished fall.
    /// </summary>
    void CleanUp()
    {
        _pad?.Destroy();
        _bomb?.Destroy();
        _pad = null;
        _bomb = null;
    }
}
