/*
 * Builds an effect from its row: the script name picks the class, and the Inject flag picks who
 * constructs it.
 */
using Drellix.Game.Battle.Combat.BuffSystem.Effects;

namespace Drellix.Game.Battle.Combat.BuffSystem;

static class BuffEffectCreator
{
    /// <summary>Services are given only to effects whose rows ask for them.</summary>
    public static ABuffEffect CreateEffect(Container container, BuffEffectRecord record, BuffCast cast)
    {
        var type = container.World.Content.Classes.Find(record.EffectScript, typeof(ABuffEffect))
            ?? throw new InvalidDataException($"Effect {record.ID} names '{record.EffectScript}', which is no effect of buffs.");
        // Without Inject the constructor gets the row and the cast alone; one that asks for more
        // throws here.
        return (ABuffEffect)(record.Inject ? container.Create(type, record, cast) : Activator.CreateInstance(type, record, cast)!);
    }
}
