using Drellix.Game.Battle.Combat.BuffSystem;
using static Drellix.Game.Battle.Combat.BuffSystem.BuffDefinition;

namespace Drellix.Game.Battle.Abilities;

/// <summary>Stuns enemies below the drone for as long as they are there. Some drones cover the squad too.</summary>
public sealed class DroneStunZone : Component
{
    [Setting("The squad takes less damage in it.")] bool _addDmgReducForPlayer;
    [Inject] readonly DrellixPlayer _player;

    /// <summary>One entry for each collider that is in it.</summary>
    readonly List<BuffHolder> _held = [];

    protected override void OnTriggerEnter(Contact contact)
    {
        if (HolderOf(contact) is not { } holder || !IsThere(holder)) return;
        _held.Add(holder);
        holder.AddBuff(holder == _player ? DRONE_UPGRADE_DMG_REDUCTION : DRONE_STUN_BUFF_ID, null, holder);
    }

    protected override void OnTriggerExit(Contact contact)
    {
        if (HolderOf(contact) is { } holder && _held.Remove(holder)) Leave(holder);
    }

    /// <summary>A zone that is hidden no longer hears who leaves it.</summary>
    protected override void OnDisabled()
    {
        foreach (var holder in _held) Leave(holder);
        _held.Clear();
    }

    static bool IsThere(BuffHolder holder) => holder.IsAlive() && holder is not BaseEnemy { Health: <= 0 };

    BuffHolder? HolderOf(in Contact contact) =>
        contact.Other.TryGetComponent<BaseEnemy>() ?? (_addDmgReducForPlayer && contact.Other.Object.Tag == "Player" ? _player : (BuffHolder?)null);

    void Leave(BuffHolder holder)
    {
        if (!IsThere(holder)) return;
        if (holder == _player) Leave(holder, DRONE_UPGRADE_DMG_REDUCTION, DRONE_CLEAR_UPGRADE_DMG_REDUCTION);
        else Leave(holder, DRONE_STUN_BUFF_ID, DRONE_CLEANSE_BUFF_ID);
    }

    /// <summary>Another zone may still hold it.</summary>
    static void Leave(BuffHolder holder, int buff, int end)
    {
        if (holder.GetBuffById(buff) is { IsActive: true, StackCount: > 1 }) holder.ReduceStackBuff(buff);
        else holder.AddBuff(end, null, holder);
    }
}
