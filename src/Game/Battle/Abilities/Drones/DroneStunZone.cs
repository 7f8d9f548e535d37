/*
 * Pairs each buff given on entry with one taken back on exit. HolderIn decides who counts, _held
 * remembers one entry for each contact, and both the end of a contact and switching off go through
 * Release. A buff is thus given back only for an entry that was noted.
 */
using Drellix.Game.Battle.Combat.BuffSystem;
using static Drellix.Game.Battle.Combat.BuffSystem.BuffDefinition;

namespace Drellix.Game.Battle.Abilities;

/// <summary>Stuns enemies below the drone for as long as they are there. Some drones cover the squad too.</summary>
public sealed class DroneStunZone : Component
{
    [Setting("The squad takes less damage in it.")] bool _addDmgReducForPlayer;
    [Inject] readonly DrellixPlayer _player;

    /// <summary>
    /// The holder is stored with its collider, since HolderIn would no longer find an enemy that
    /// has died in the meantime.
    /// </summary>
    readonly List<(Collider Collider, BuffHolder Holder)> _held = [];

    protected override void OnTriggerEnter(Contact contact)
    {
        if (HolderIn(contact.Other) is not { } holder) return;
        _held.Add((contact.Other, holder));
        holder.AddBuff(holder == _player ? DRONE_UPGRADE_DMG_REDUCTION : DRONE_STUN_BUFF_ID, null, holder);
    }

    protected override void OnTriggerExit(Contact contact)
    {
        // Runs backwards because Release removes the entry at i.
        for (int i = _held.Count - 1; i >= 0; i--)
            if (_held[i].Collider == contact.Other) Release(i);
    }

    /// <summary>Whoever is switched off hears of no contact that ends.</summary>
    protected override void OnDisabled()
    {
        for (int i = _held.Count - 1; i >= 0; i--) Release(i);
    }

    void Release(int index)
    {
        var holder = _held[index].Holder;
        // Goes before the check below, so that a dead enemy leaves the list too, though its buffs
        // are not touched.
        _held.RemoveAt(index);
        if (holder == _player) Leave(holder, DRONE_UPGRADE_DMG_REDUCTION, DRONE_CLEAR_UPGRADE_DMG_REDUCTION);
        else if (IsThere(holder as BaseEnemy)) Leave(holder, DRONE_STUN_BUFF_ID, DRONE_CLEANSE_BUFF_ID);
    }

    /// <summary>Another zone may still hold it.</summary>
    static void Leave(BuffHolder holder, int buff, int end)
    {
        // With two stacks one is taken off and the enemy stays stunned; with one stack the buff
        // that ends it is added instead.
        if (holder.GetBuffById(buff) is { IsActive: true, StackCount: > 1 }) holder.ReduceStackBuff(buff);
        else holder.AddBuff(end, null, holder);
    }

    BuffHolder? HolderIn(Collider collider)
    {
        if (collider.TryGetComponent<BaseEnemy>() is { } enemy) return IsThere(enemy) ? enemy : null;
        return _addDmgReducForPlayer && collider.IsSquad() ? _player : null;
    }

    static bool IsThere(BaseEnemy? enemy) => enemy.IsAlive() && !enemy.IsDestroyed();
}
