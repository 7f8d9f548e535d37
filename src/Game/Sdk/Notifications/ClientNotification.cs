namespace Drellix.Game.Sdk;

/// <summary>What the player can be told about; there is never more than one notice for each.</summary>
public enum NotificationCategory { PushAuto, EnergyUpdate, NotifyDaily, NotifyEndMission, DeploymentEnd }

/// <summary>Reminders that the desktop shows while the game is minimised, if the player allows it.</summary>
public static class ClientNotification
{
    static Notices Notices => World.Current.Notices;

    /// <summary>Replaces the one of the same category.</summary>
    /// <param name="fireTime">Unix seconds of the game clock.</param>
    public static void CreateNotification(NotificationCategory category, string title, string content, long fireTime)
    {
        DeleteScheduledNotification(category);
        if (content.Length == 0 || !World.Current.Project.Resolve<GameSettings>().AllowsNotices) return;
        long left = fireTime - TimeUtils.GetCurrentTimestampInSeconds();
        if (left > 0) Notices.Plan(category.ToString(), DateTime.UtcNow.AddSeconds(left), title, content);
    }

    public static void DeleteScheduledNotification(NotificationCategory category) => Notices.Cancel(category.ToString());
}
