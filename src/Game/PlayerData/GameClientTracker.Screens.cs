namespace Drellix.Game.PlayerData;

// Screens that open one after the other when the player comes home. Each type waits only once.
public sealed partial class GameClientTracker
{
    readonly List<ScreenData> _screensToOpenLater = [];

    /// <summary>Offers that were chosen for the player, and wait until he comes home again.</summary>
    public Queue<(int ID, int SubID)> PostponedOffers { get; } = [];

    /// <summary>Where the player wants to go on this way home. It comes into view when no screen waits any more.</summary>
    public NavigateBtnEnum? TabAtHome { get; set; }

    public bool HasScreenToOpen => _screensToOpenLater.Count > 0;

    public void AddScreenToOpen(Type type, object? model = null, NavigateBtnEnum inTab = NavigateBtnEnum.Home,
        Action? actionBeforeOpen = null, Action? actionAfterOpen = null, bool wait = true) =>
        Add(_screensToOpenLater.Count, type, model, inTab, actionBeforeOpen, actionAfterOpen, wait);

    public void AddScreenToTopOpen(Type type, object? model = null, NavigateBtnEnum inTab = NavigateBtnEnum.Home,
        Action? actionBeforeOpen = null, Action? actionAfterOpen = null, bool wait = true) =>
        Add(0, type, model, inTab, actionBeforeOpen, actionAfterOpen, wait);

    /// <summary>The next one; there must be one.</summary>
    public ScreenData GetScreenToOpen() => _screensToOpenLater[0];

    public bool ScreenIsTopQueue(Type type) => HasScreenToOpen && _screensToOpenLater[0].Type == type;

    public bool ContainScreen(Type type) => GetScreenDataByType(type) is not null;

    public ScreenData? GetScreenDataByType(Type type) => _screensToOpenLater.Find(screen => screen.Type == type);

    public void RemoveTopQueueScreen() => _screensToOpenLater.RemoveAt(0);

    public void RemoveScreen(Type type)
    {
        if (GetScreenDataByType(type) is { } screen) _screensToOpenLater.Remove(screen);
    }

    public void ClearLaterScreens() => _screensToOpenLater.Clear();

    public int GetTotalScreens() => _screensToOpenLater.Count;

    /// <summary>Whether the full name of a waiting type holds a word, such as "Tutorial".</summary>
    public bool IsContainScreenWithString(string keyword) =>
        _screensToOpenLater.Exists(screen => screen.Type.FullName!.Contains(keyword, StringComparison.Ordinal));

    void Add(int place, Type type, object? model, NavigateBtnEnum inTab, Action? before, Action? after, bool wait)
    {
        if (ContainScreen(type)) return;
        var screen = new ScreenData(type, model, inTab, wait);
        screen.SetActions(before, after);
        _screensToOpenLater.Insert(place, screen);
    }
}
