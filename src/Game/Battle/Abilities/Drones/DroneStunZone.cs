using Drellix.Game.Battle.Combat.BuffSystem;
using static Drellix.Game.Battle.Combat.BuffSystem.BuffDefinition;

namespace Drellix.Game.Battle.Abilities;

/// <summary>Stuns enemies below the drone for as long as they are there. Some drones cover the squad too.</summary>
public sealed class DroneStunZone : Component
{
    [Setting("The squad takes less damage in it.")] bool _addDmgReducForPlayer;
    [Inject] readonly DrellixPlayer _player;

    protected override void OnTriggerEnter(Contact contact)
    {
        if (EnemyIn(contact) is { } enemy) enemy.AddBuff(DRONE_STUN_BUFF_ID, null, enemy);
        else if (IsCovered(contact)) _player.AddBuff(DRONE_UPGRADE_DMG_REDUCTION, null, _player);
    }

    protected override void OnTriggerExit(Contact contact)
    {
        if (EnemyIn(contact) is { } enemy) Leave(enemy, DRONE_STUN_BUFF_ID, DRONE_CLEANSE_BUFF_ID);
        else if (IsCovered(contact)) Leave(_player, DRONE_UPGRADE_DMG_REDUCTION, DRONE_CLEAR_UPGRADE_DMG_REDUCTION);
    }

    static BaseEnemy? EnemyIn(in Contact contact) => contact.Other.TryGetComponent<BaseEnemy>() is { } enemy && !enemy.IsDestroyed() ? enemy : null;

    /// <summary>Another zone may still hold it.</summary>
    static void Leave(BuffHolder holder, int buff, int end)
    {
        if (holder.GetBuffById(buff) is { IsActive: true, StackCount: > 1 }) holder.ReduceStackBuff(buff);
        else holder.AddBuff(end, null, holder);
    }

    bool IsCovered(in Contact contact) => _addDmgReducForPlayer && contact.Other.Object.Tag == "Player";
}
