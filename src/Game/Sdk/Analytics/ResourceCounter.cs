namespace Drellix.Game.Sdk;

/// <summary>What was gained or spent, and for what.</summary>
/// <param name="Level">That is played; none stands for the highest one that was won.</param>
public readonly record struct ResourceInfo(FlowType FlowType, string ItemType, string ItemId, string Currency, int? Level = null);

/// <summary>Adds up what is gained and spent, so that a shower of coins is one message.</summary>
public sealed class ResourceCounter(MessageContext context, MessageSender sender)
{
    /// <summary>Seconds.</summary>
    const int Period = 5;

    readonly Dictionary<ResourceInfo, long> _totals = [];
    int _beats;

    public void Summarize(in ResourceInfo info, int amount) => _totals[info] = _totals.GetValueOrDefault(info) + amount;

    /// <summary>Comes once a second.</summary>
    public void Beat()
    {
        if (++_beats >= Period) Flush();
    }

    public void Flush()
    {
        _beats = 0;
        long time = context.Time.CurrentTimeMillis;
        foreach (var (info, total) in _totals) sender.Enqueue(new DwhResourceLog(context, info, total, time));
        _totals.Clear();
    }
}
