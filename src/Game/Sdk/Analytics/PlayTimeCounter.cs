namespace Drellix.Game.Sdk;

/// <summary>Tells how long the player had the game before him, each time he leaves it.</summary>
public sealed class PlayTimeCounter(MessageContext context, MessageSender sender)
{
    const string TotalTimeMode = "USER_TOTAL_TIME";

    /// <summary>Unix seconds.</summary>
    long _startTime;

    public void Begin() => _startTime = context.Time.CurrentTimeSec;

    public void Continue() => _startTime = context.Time.CurrentTimeSec;

    public void Stop()
    {
        int seconds = (int)Math.Max(0, context.Time.CurrentTimeSec - _startTime);
        sender.Enqueue(new DwhSessionLog(context, TotalTimeMode, seconds, context.Time.CurrentTimeMillis));
    }
}
