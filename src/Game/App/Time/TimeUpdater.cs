namespace Drellix.Game.App.Time;

/// <summary>The game clock.</summary>
[Coming]
public static class TimeUpdater
{
    [ThreadStatic] static DateTime? _set;

    public static DateTime Now
    {
        get => _set ?? DateTime.UtcNow;
        internal set => _set = value;
    }
}
