using Drellix.Game.UI.Home;

namespace Drellix.Rascal.Play;

/// <summary>The way around home.</summary>
static class HomeScreen
{
    const string Tabs = "Navigation/tabs";

    /// <summary>Seconds until a tab has slid in, or a window has opened.</summary>
    public const float Way = 0.7f;

    /// <summary>Windows that may lie above home, such as the gifts of the day.</summary>
    const int MostAbove = 8;

    /// <summary>Nothing lies above it.</summary>
    public static bool IsFree(Device device) => device is { IsAtHome: true, Screens.CurrentScreen: HomeScreenPresenter };

    /// <summary>Leaves all that lies above home.</summary>
    public static bool Reach(Device device)
    {
        for (int i = 0; i < MostAbove && device.IsAtHome && device.Screens.CurrentScreen is { } above and not HomeScreenPresenter; i++)
        {
            device.Fingers.Tap(Key.Escape);
            device.Look(Way);
            // Some can only be left by their button.
            if (!device.IsAtHome || device.Screens.CurrentScreen != above || device.Fingers.FindButtons() is not [.., var last]) continue;
            device.Fingers.Tap(last);
            device.Look(Way);
        }
        return IsFree(device);
    }

    /// <summary>Turns to one of the tabs that fit.</summary>
    /// <param name="fits">Gets the name of its button.</param>
    /// <returns>The name of its button; none if there is none.</returns>
    public static string? Turn(Device device, Random chance, Func<string, bool> fits)
    {
        var tabs = Array.FindAll(device.Fingers.FindButtons(), button => button.Object.Path.Contains(Tabs) && fits(button.Object.Name));
        if (tabs.Length == 0) return null;
        var tab = tabs[chance.Next(tabs.Length)];
        device.Fingers.Tap(tab);
        device.Look(Way);
        return tab.Object.Name;
    }
}
