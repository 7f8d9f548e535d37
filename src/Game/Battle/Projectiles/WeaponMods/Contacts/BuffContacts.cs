/*
 * Finds the buff holder on a touched collider, giving null when the combat is missing or
 * destroyed, and adds buffs with the holder itself as last argument.
 */
using Drellix.Game.Battle.Combat.BuffSystem;

namespace Drellix.Game.Battle.Projectiles;

static class BuffContacts
{
    /// <summary>Of a target that still lives.</summary>
    public static BuffHolder? HolderOf(in BulletContactParam param) =>
        param.ContactCombat?.IsDestroyed() == false ? param.TriggerCollider?.TryGetComponent<BuffHolder>() : null;

    public static void AddBuff(this BuffHolder holder, int buffID, IBuffHolder? caster) => holder.AddBuff(buffID, caster, holder);
}
