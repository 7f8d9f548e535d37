/*
 * Turns the three contact callbacks of a zone into buffs. Each callback hands its moment to Give,
 * which adds the entries of _buffs set for that moment. Leaving takes nothing back by itself: a
 * buff given on entry is answered only by an entry with OnExit.
 */
using Drellix.Game.Battle.Combat.BuffSystem;

namespace Drellix.Game.Battle.Level;

public enum OnTriggerType { OnEnter, OnStay, OnExit }

/// <summary>A buff, and when a zone gives it.</summary>
public sealed class TriggerAddBuff
{
    [Setting("Row in the table of buffs.")] public int buffID;
    [Setting("OnStay gives it again in each physics step.")] public OnTriggerType onTriggerType;
}

/// <summary>A zone that strengthens or weakens the squad.</summary>
public sealed class AddEffectsOnPlayer : Component, IFactor
{
    [Setting(Required = true)] TriggerAddBuff[] _buffs = [];

    protected override void OnTriggerEnter(Contact contact) => Give(contact, OnTriggerType.OnEnter);

    protected override void OnTriggerStay(Contact contact) => Give(contact, OnTriggerType.OnStay);

    protected override void OnTriggerExit(Contact contact) => Give(contact, OnTriggerType.OnExit);

    void Give(in Contact contact, OnTriggerType type)
    {
        // The holder is looked up on the object that touched, so a squad collider without one gets
        // nothing.
        if (!contact.Other.IsSquad() || contact.Other.Object.Get<IBuffHolder>() is not { } holder) return;
        foreach (var buff in _buffs)
            if (buff.onTriggerType == type) holder.AddBuff(buff.buffID, this, holder);
    }
}
