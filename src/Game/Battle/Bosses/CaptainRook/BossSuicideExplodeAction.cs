/*
 * Deals the damage of one table row to what a circle around _moveTransform overlaps, then runs the
 * explosion event.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Hurts all that stands around, once.</summary>
public sealed class BossSuicideExplodeAction : AInstantAction
{
    const int MostHits = 32;

    [Setting("Row in the tables of enemies and bosses with the damage.", RowOf = EnemyBlueprint.Tables)] int _dataId;
    [Setting("The middle.", Required = true)] Transform _moveTransform;
    [Setting("World units.")] float _suicideRange = 6;
    [Setting("Layers that it hurts, as a mask.")] int _affectLayer = LevelServices.RAYCAST_PLAYER;
    [Setting] Calls _onExplodeEvent = new();
    [Inject] readonly EnemyBlueprint _enemies;

    /// <summary>
    /// Reused by each explosion; its length caps the hits at 32.
    /// </summary>
    readonly CastHit[] _hits = new CastHit[MostHits];

    protected override void Do()
    {
        int count = World.Physics.CircleOverlap(_moveTransform.Position.Flat(), _suicideRange, _affectLayer, _hits);
        var damage = new DamageInfo(_enemies[_dataId].Damage, 0, WMGunType.Neutral, KilledBy.Other);
        // Entries from count on may stem from an earlier query. Colliders without ICombat are
        // passed over.
        foreach (var hit in _hits.AsSpan(0, count)) hit.Collider.TryGetComponent<ICombat>()?.TakeDamage(damage);
        _onExplodeEvent.Run();
    }
}
