/*
 * Gives a buff to enemies it meets: trigger and solid contacts both go to Ram, which wants the
 * enemy layer as well as a BaseEnemy above the collider.
 */
using Drellix.Game.Battle.Combat.BuffSystem;

namespace Drellix.Game.Battle.Level;

/// <summary>Does something to each enemy that it touches.</summary>
public sealed class RamEnemy : BuffHolder
{
    [Setting("Row in the table of buffs.")] int _buffID;

    protected override void OnTriggerEnter(Contact contact) => Ram(contact.Other);

    protected override void OnCollisionEnter(Contact contact) => Ram(contact.Other);

    void Ram(Collider other)
    {
        if (other.Object.Layer == Layers.Enemy && other.Object.GetAbove<BaseEnemy>() is { } enemy) enemy.AddBuff(_buffID, this, enemy);
    }
}
