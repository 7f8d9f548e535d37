namespace Drellix.Game.Battle.Combat.BuffSystem;

/// <summary>
/// Tells the buffs of a holder what happened. Their effects may add further buffs meanwhile; these do not hear of it any more.
/// </summary>
public static class BuffEvents
{
    public static void TriggerBuffs(this IBuffHolder holder, BuffEventType type)
    {
        var buffs = holder.Buffs;
        for (int i = 0, end = buffs.Count; i < end; i++)
            if (buffs[i].BuffRecord.TriggerType == type) buffs[i].Trigger();
    }

    public static void EndBuffs(this IBuffHolder holder, BuffEventType type)
    {
        var buffs = holder.Buffs;
        for (int i = 0, end = buffs.Count; i < end; i++)
            if (buffs[i].BuffRecord.EndType == type) buffs[i].End();
    }

    /// <summary>A buff was added, gained a stack or ended on the holder.</summary>
    /// <param name="value">Its id or its kind, as the event asks.</param>
    /// <param name="stackCount">The stacks that it has now; only <see cref="BuffEventType.OnBuffAdd"/> looks at them.</param>
    internal static void Tell(this IBuffHolder holder, BuffEventType type, int value, int stackCount = 0)
    {
        var buffs = holder.Buffs;
        for (int i = 0, end = buffs.Count; i < end; i++)
        {
            var buff = buffs[i];
            var record = buff.BuffRecord;
            if (record.TriggerType == type && Fits(type, record.TriggerValues, value, stackCount)) buff.Trigger();
            if (record.EndType == type && Fits(type, record.EndValues, value, stackCount)) buff.End();
        }
    }

    static bool Fits(BuffEventType type, int[] wanted, int value, int stackCount) =>
        type == BuffEventType.OnBuffAdd ? wanted.Length == 2 && wanted[0] == value && wanted[1] == stackCount : wanted.Length > 0 && wanted[0] == value;
}
