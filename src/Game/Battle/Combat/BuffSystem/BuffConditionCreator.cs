/*
 * Turns a condition row into an object by finding the class that the row names and constructing it
 * by reflection.
 */
using Drellix.Game.Battle.Combat.BuffSystem.Conditions;

namespace Drellix.Game.Battle.Combat.BuffSystem;

static class BuffConditionCreator
{
    public static ABuffCondition CreateCondition(Container container, BuffConditionRecord record, BuffCast cast)
    {
        var type = container.World.Content.Classes.Find(record.ConditionScript, typeof(ABuffCondition))
            ?? throw new InvalidDataException($"Condition {record.ID} names '{record.ConditionScript}', which is no condition of buffs.");
        // The class needs a public constructor that accepts the row and the cast, in this order.
        return (ABuffCondition)Activator.CreateInstance(type, record, cast)!;
    }
}
