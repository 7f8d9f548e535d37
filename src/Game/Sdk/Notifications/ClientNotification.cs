namespace Drellix.Game.Sdk;

public enum NotificationCategory { PushAuto, EnergyUpdate, NotifyDaily, NotifyEndMission }

/// <summary>Reminders that the device shows while the game is closed.</summary>
[Coming]
public static class ClientNotification
{
    /// <param name="fireTime">Unix seconds.</param>
    /// <param name="removePrevious">Replaces the one of the same category.</param>
    public static void CreateNotification(NotificationCategory category, string id, string title, string content, long fireTime, bool removePrevious)
    {
    }

    public static void DeleteScheduledNotification(NotificationCategory category)
    {
    }
}
