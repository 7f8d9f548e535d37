/*
 * Measures from a chosen middle to the squad, and within range deals one hit and shows an effect
 * at the squad's edge. The amount comes from a table row or from the setting, through the Damage
 * property. Out of range neither the hit nor the effect comes.
 */
namespace Drellix.Game.Battle.Units;

/// <summary>Hurts the squad once, if it stands near enough.</summary>
public sealed class DamagePlayerInRangeOnInvoke : Component
{
    /// <summary>World units above the ground.</summary>
    const float EffectHeight = 1.5f;

    [Setting("The middle.")] Transform _toCheckTransform;
    [Setting("World units to the edge of the squad.")] float _distance = 2;
    [Setting("The damage counts in percent of full health.")] bool _percentageDamage;
    [Setting("A row of the table of enemies has the damage.")] bool _serialized = true;
    [Setting("Row in the table of enemies that has the damage.", RowOf = EnemyBlueprint.Tables)] int _enemyID;
    [Setting("The damage without a row.")] float _damage;
    [Setting("Seen where it touches the squad.", PlaysOnce = true)] SceneObject? _effectPrefab;
    [Inject] readonly EnemyBlueprint _enemies;
    [Inject] readonly PlayerTransform _playerTransform;
    [Inject] readonly PlayerCombat _playerCombat;

    /// <summary>
    /// The flag that picks the percent value here also picks TakeDamageByHealthPercent in
    /// DamagePlayerInRange; the two must stay in step, or a percentage would land as plain damage.
    /// </summary>
    float Damage
    {
        get
        {
            if (!_serialized) return _damage;
            return _percentageDamage ? _enemies.GetContactDamageByHpPercent(_enemyID) : _enemies.GetContactDamage(_enemyID);
        }
    }

    public void DamagePlayerInRange()
    {
        var middle = _toCheckTransform.Position;
        var squad = _playerTransform.Squad.Position;
        if (!GameServices.IsInSqrtRangeWithPlayerSize(middle, squad, _distance)) return;
        if (_percentageDamage) _playerCombat.TakeDamageByHealthPercent(Damage, KilledBy.Other, WMGunType.Neutral);
        else _playerCombat.TakeDamage(new DamageInfo(Damage, 0, WMGunType.Neutral));
        if (_effectPrefab is not null) PoolServices.SpawnEffect(_effectPrefab, GetContactPoint(middle, squad), GameServices.RotIdentity);
    }

    /// <returns>Where the edge of the squad is met on the way to it.</returns>
    static Vector3 GetContactPoint(Vector3 start, Vector3 end)
    {
        // Goes the whole way less the squad's size: if that size were 2, a way of 10 units would
        // end 8 units from the start.
        var way = end - start;
        float length = way.Length();
        // Without a direction, as when both points coincide, dividing by the length would give no
        // usable point, so the start serves.
        var edge = way.HasDirection() ? start + way / length * (length - GameServices.PlayerSize) : start;
        // Up is negative z, so the height of 1.5 becomes a z of -1.5.
        return edge.WithZ(-EffectHeight);
    }
}
