/*
 * Fills in what each kind of event adds to the fields that all messages share. Makers such as
 * DWHLog and ResourceCounter hand the finished object to MessageSender, which writes it as text at
 * once and later posts it to the page from GetAPI. Making one has an effect of its own: the base
 * constructor raises and saves the counter of that kind, so an object that is made but not sent
 * leaves a gap in apiId.
 */
namespace Drellix.Game.Sdk;

public sealed class DwhAdLog(MessageContext context, AdType adType, string where, long time) : DwhMessage(context, time)
{
    public string type = adType.ToString();
    public string adWhere = Cut(where, 50);

    // Only a network of ads would know these.
    public string? adPrecision, adCountry, adNetwork, adMediation;
    public double adRev;

    public override string GetAPI() => "/ads-log";
}

/// <summary>A step on a way that players take, with the day on which this one began it.</summary>
public sealed class DwhFunnelLog : DwhMessage
{
    const int Longest = 200;

    public string action;
    public string funnelName;
    public int priority;
    public string funnelDay;

    public DwhFunnelLog(MessageContext context, string funnelName, string action, int priority, long time) : base(context, time)
    {
        (this.action, this.funnelName, this.priority) = (Cut(action, Longest), Cut(funnelName, Longest), priority);
        // Step 0 begins the funnel anew, and has to be saved before the next line reads the day
        // back. With step 0 on a Monday and step 3 on the Thursday, both tell Monday; a later step
        // without a stored beginning takes today.
        if (priority == 0) context.Data.Save(funnelName + "0", context.Time.Now);
        funnelDay = ZTime.DateToString(context.Data.GetOrSet(funnelName + "0", context.Time.Now.Date));
    }

    public override string GetAPI() => "/funnel-log";
}

public sealed class DwhLevelLog : DwhMessage
{
    public int duration;
    public int wave;
    public string difficulty;
    public string status;

    /// <param name="duration">Seconds.</param>
    public DwhLevelLog(MessageContext context, int level, int duration, string difficulty, LevelStatus status, long time) : base(context, time)
    {
        (this.level, this.duration, this.difficulty, this.status) = (level, duration, Cut(difficulty, 20), status.ToString());
        // The base has already copied the old value, so this serves only the messages that follow.
        // A defeat leaves it as it was.
        if (status == LevelStatus.Pass) context.Player.MaxPassedLevel = level;
    }

    public override string GetAPI() => "/level-log";
}

/// <summary>
/// The level is the one that the base took from the player, unless the maker sets it afterwards as
/// PropertyLogAt does.
/// </summary>
public sealed class DwhPropertyLog(MessageContext context, string name, string value, int priority, long time) : DwhMessage(context, time)
{
    public string pName = Cut(name, 50);
    public string pValue = Cut(value, 50);
    public int priority = priority;

    public override string GetAPI() => "/property-log";
}

public sealed class DwhResourceLog : DwhMessage
{
    public long amount;
    public string currency;
    public string flowType;
    public string itemId;
    public string itemType;

    /// <summary>
    /// Without a level in info the one from the base stays: with 12 as the highest won, none given
    /// tells 12, and 13 given tells 13.
    /// </summary>
    public DwhResourceLog(MessageContext context, ResourceInfo info, long amount, long time) : base(context, time)
    {
        (this.amount, flowType, level) = (amount, info.FlowType.ToString(), info.Level ?? level);
        (currency, itemId, itemType) = (Cut(info.Currency, 50), Cut(info.ItemId, 50), Cut(info.ItemType, 50));
    }

    public override string GetAPI() => "/resource-log";
}

public sealed class DwhRetentionLog(MessageContext context, int day, DateTime localDate, long time) : DwhMessage(context, time)
{
    public int day = day;
    public string localDate = ZTime.DateToString(localDate);

    public override string GetAPI() => "/retention-log";
}

/// <param name="seconds">Spent in that part of the game.</param>
public sealed class DwhSessionLog(MessageContext context, string mode, int seconds, long time) : DwhMessage(context, time)
{
    public string gameMode = Cut(mode, 100);
    public int sessionId = context.Player.SessionId;
    public int sessionTime = seconds;

    public override string GetAPI() => "/session-log";
}
