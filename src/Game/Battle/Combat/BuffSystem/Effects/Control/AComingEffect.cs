using System.Collections.Concurrent;

namespace Drellix.Game.Battle.Combat.BuffSystem.Effects.Control;

/// <summary>An effect that buffs may name already and that does nothing yet but say so, once for each class.</summary>
[Coming]
public abstract class AComingEffect(BuffEffectRecord record, BuffCast cast) : ABuffEffect(record, cast)
{
    static readonly ConcurrentDictionary<Type, bool> _told = new();

    public sealed override void Trigger()
    {
        if (_told.TryAdd(GetType(), true)) Log.Info($"{GetType().Name} is still to come.");
    }
}
