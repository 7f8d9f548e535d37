namespace Drellix.Game.Sdk;

/// <summary>Makes a message of each event once the game knows what it may tell, and never fails for the caller.</summary>
public sealed class DWHLog(ZomedaMain main, MessageContext context, MessageSender sender, ResourceCounter resources)
{
    public void AdsLog(int maxPassedLevel, AdType type, string where) => Send(time =>
    {
        context.Player.MaxPassedLevel = maxPassedLevel;
        if (type == AdType.Interstitial) context.Player.InterstitialAdCount++;
        else context.Player.RewardAdCount++;
        return new DwhAdLog(context, type, where, time);
    });

    public void FunnelLog(int maxPassedLevel, string funnelName, string action, int priority) => Send(time =>
    {
        context.Player.MaxPassedLevel = maxPassedLevel;
        return new DwhFunnelLog(context, funnelName, action, priority, time);
    });

    public void LevelLog(int level, int duration, string difficulty, LevelStatus status) =>
        Send(time => new DwhLevelLog(context, level, duration, difficulty, status, time));

    public void PropertyLog(int maxPassedLevel, string name, string value, int priority) => Send(time =>
    {
        context.Player.MaxPassedLevel = maxPassedLevel;
        return new DwhPropertyLog(context, name, value, priority, time);
    });

    /// <param name="level">That is played, which need not be the highest one.</param>
    public void PropertyLogAt(int level, string name, string value, int priority) =>
        Send(time => new DwhPropertyLog(context, name, value, priority, time) { level = level });

    /// <summary>Amounts of one kind are added up for some seconds.</summary>
    public void ResourceLog(int maxPassedLevel, ResourceInfo info, int amount) => main.WhenReady(() =>
    {
        context.Player.MaxPassedLevel = maxPassedLevel;
        resources.Summarize(info, amount);
    });

    public void SessionLog(int seconds, string mode) => Send(time => new DwhSessionLog(context, mode, seconds, time));

    void Send(Func<long, DwhMessage> make)
    {
        long time = context.Time.CurrentTimeMillis;
        main.WhenReady(() => sender.Enqueue(make(time)));
    }
}
