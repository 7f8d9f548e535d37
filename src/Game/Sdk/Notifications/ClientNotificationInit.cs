namespace Drellix.Game.Sdk;

/// <summary>Plans, whenever the player minimises the game, when the desktop is to call him back.</summary>
public sealed class ClientNotificationInit(
    SignalBus signalBus, PushNotificationBlueprint notifications, UserRecordManager player, BasementRecordManager basement,
    GameSettings settings) : IInitializable
{
    const string LoginReward = "login_reward", Deployment = "deployment", Random = "random_text", Usual = "destroy_enemy";

    /// <summary>From this number on the player has an account on the server.</summary>
    const int FirstAccount = 2;

    static readonly NotificationDefinition _comeBack = new(Day: 3, "come_back");

    /// <summary>Not at the very minute at which he left.</summary>
    static readonly TimeSpan _pause = TimeSpan.FromMinutes(5);

    /// <summary>Of the player's own evening.</summary>
    static readonly TimeSpan _evening = new(19, 45, 0);

    public void Initialize() => signalBus.Subscribe<ApplicationPauseSignal>(OnPause);

    void OnPause(ApplicationPauseSignal signal)
    {
        // A scene that was opened by itself may have no tables.
        if (!signal.PauseStatus || !settings.AllowsNotices || notifications.Count == 0) return;
        var now = TimeUpdater.Now.ToLocalTime();
        bool isToday = now.TimeOfDay < _evening;
        string text = !isToday && player.CanClaimLoginReward() ? LoginReward : ChooseText();
        Plan(NotificationCategory.PushAuto, text, new DateTimeOffset(now.Date.AddDays(isToday ? 0 : 1) + _evening).ToUnixTimeSeconds());
        if (player.GetUserCode() < FirstAccount)
            Plan(NotificationCategory.NotifyDaily, _comeBack.Text, new DateTimeOffset(now.AddDays(_comeBack.Day) + _pause).ToUnixTimeSeconds());
        Plan(NotificationCategory.DeploymentEnd, Deployment, basement.GetNextDeploymentEnd());
    }

    string ChooseText() => World.Current.Random.Pick<string>([.. notifications.Keys.Where(id => id.Contains(Random, StringComparison.Ordinal)), Usual]);

    void Plan(NotificationCategory category, string id, long time)
    {
        notifications.GetLocalizeNotificationContent(id, out string title, out string body);
        ClientNotification.CreateNotification(category, title, body, time);
    }
}
