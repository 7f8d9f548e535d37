/*
 * Picks the receiver at the moment it runs, and adds the buff by its table row.
 */
using Drellix.Game.Battle.Combat.BuffSystem;

namespace Drellix.Game.Battle.Units;

/// <summary>Puts a buff on the squad, or on a unit.</summary>
public sealed class EnemyBuffCasterAction : AInstantAction
{
    [Setting("Row of the table of buffs.")] int _buffID;
    [Setting("Casts it; nobody without one.")] BuffHolder? _caster;
    [Setting("Gets it; the squad without one.")] BaseEnemy? _baseEnemy;
    [Inject] readonly DrellixPlayer _player;

    protected override void Do()
    {
        // One interface covers squad and unit, so the call below need not tell them apart.
        IBuffHolder holder = _baseEnemy is null ? _player : _baseEnemy;
        holder.AddBuff(_buffID, _caster, holder);
    }
}
