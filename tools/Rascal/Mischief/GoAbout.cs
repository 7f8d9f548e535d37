using Drellix.Game.UI.Base;
using Drellix.Game.UI.Home;

namespace Drellix.Rascal.Mischief;

/// <summary>Turns to another tab of home. There he opens something, in the base a building.</summary>
sealed class GoAbout : AMischief
{
    const string Tabs = "Navigation/tabs", Bar = "CurrencyBar";

    /// <summary>Seconds until a tab has slid in, and until a building has told what one does there.</summary>
    const float Way = 0.7f;

    /// <summary>Controls that he tries in a tab, until one of them opens something.</summary>
    const int Most = 4;

    public override int Share => 45;

    public override bool IsPossible(Career career) => career.Device is { IsAtHome: true, Screens.CurrentScreen: HomeScreenPresenter };

    public override string Do(Career career, Random chance)
    {
        var device = career.Device;
        var tabs = Array.FindAll(device.Fingers.FindButtons(), static button => button.Object.Path.Contains(Tabs));
        if (tabs.Length == 0) return "nowhere";
        var tab = tabs[chance.Next(tabs.Length)];
        device.Fingers.Tap(tab);
        device.Look(Way);
        var buildings = device.IsAtHome ? device.World.Scenes.FindAll<Facility3DUI>().ToArray() : [];
        if (buildings.Length == 0) return $"{Fingers.NameOf(tab)}, {Enter(career, chance)}";
        var building = buildings[chance.Next(buildings.Length)];
        building.Press();
        device.Look(Way);
        var doors = Array.FindAll(device.Fingers.FindButtons(), static button => button.Object.GetAbove<InfoFacility>() is not null);
        if (doors.Length > 0) device.Fingers.Tap(doors[chance.Next(doors.Length)]);
        return $"{building.FacilityType}, {doors.Length} doors";
    }

    /// <summary>What he has tapped seldom before: most windows lie behind another one.</summary>
    string Enter(Career career, Random chance)
    {
        var tried = new List<string>();
        for (int i = chance.Next(Most); i >= 0 && IsPossible(career); i--)
        {
            if (career.Choose(chance, static button => !button.Object.Path.Contains(Tabs) && !button.Object.Path.Contains(Bar)) is not { } door) break;
            career.Device.Fingers.Tap(door);
            career.Device.Look(Way);
            tried.Add(Fingers.NameOf(door));
        }
        return string.Join(", ", tried);
    }
}
