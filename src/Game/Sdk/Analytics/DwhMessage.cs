namespace Drellix.Game.Sdk;

public enum AdType { Interstitial, Reward, Banner }

public enum LevelStatus { Fail, Pass }

/// <summary>What a message tells about who sends it, and when.</summary>
public sealed class MessageContext(ZData data, ZTime time, PlayerParams player, RetentionCounter retention)
{
    public ZData Data => data;

    public ZTime Time => time;

    public PlayerParams Player => player;

    public RetentionCounter Retention => retention;
}

/// <summary>One event as the collector takes it. The fields of a message are its members there, by these names.</summary>
public abstract class DwhMessage
{
    const string Version = "2.2.3";

    public string abTestingValue;
    public string abTestingVariable;
    public string accountId;
    public string appVersion = ZDeviceInfo.AppVersion;
    public string deviceId = ZDeviceInfo.GetDeviceId();
    public string gameId = ZDeviceInfo.GameId;
    public string gameName = ZDeviceInfo.GameName;
    public string installDay;
    public int level;
    public string platform = ZDeviceInfo.Platform;
    public int retentionDay;
    public string sdkVersion = Version;

    /// <summary>Counts the messages of one kind, so that the collector knows one that comes twice.</summary>
    public int apiId;

    /// <summary>Unix milliseconds of the event.</summary>
    public long clientCreateDate;

    protected DwhMessage(MessageContext context, long time)
    {
        abTestingValue = Cut(context.Player.AbTestingValue, 50);
        abTestingVariable = Cut(context.Player.AbTestingVariable, 100);
        accountId = Cut(PlayerParams.AccountID, 50);
        installDay = ZTime.DateToString(context.Retention.FirstLoginDate);
        level = context.Player.MaxPassedLevel;
        retentionDay = context.Retention.Retention;
        string counter = GetType().Name + "app_id";
        apiId = context.Data.GetOrDefault(counter, -1) + 1;
        context.Data.Save(counter, apiId);
        clientCreateDate = time;
    }

    /// <summary>The page of the collector that takes this kind.</summary>
    public abstract string GetAPI();

    protected static string Cut(string? text, int length) => text is null ? "" : text.Length > length ? text[..length] : text;
}
