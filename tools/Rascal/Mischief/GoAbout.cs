using Drellix.Game.UI.Base;
using Drellix.Game.UI.Home;

namespace Drellix.Rascal.Mischief;

/// <summary>Turns to another tab of home. There he opens something, in the base a building.</summary>
sealed class GoAbout : AMischief
{
    const string Tabs = "Navigation/tabs";

    /// <summary>Frames until a tab has slid in, and until a building has told what one does there.</summary>
    const int Way = 40;

    public override int Share => 45;

    public override bool IsPossible(Career career) => career.Device is { IsAtHome: true, Screens.CurrentScreen: HomeScreenPresenter };

    public override string Do(Career career, Random chance)
    {
        var device = career.Device;
        var tabs = Array.FindAll(device.Fingers.FindButtons(), static button => button.Object.Path.Contains(Tabs));
        if (tabs.Length == 0) return "nowhere";
        var tab = tabs[chance.Next(tabs.Length)];
        device.Fingers.Tap(tab);
        device.Frames(Way);
        var buildings = device.IsAtHome ? device.World.Scenes.FindAll<Facility3DUI>().ToArray() : [];
        if (buildings.Length == 0) return $"{Fingers.NameOf(tab)}, {Enter(career, chance)}";
        var building = buildings[chance.Next(buildings.Length)];
        building.Press();
        device.Frames(Way);
        var doors = Array.FindAll(device.Fingers.FindButtons(), static button => button.Object.GetAbove<InfoFacility>() is not null);
        if (doors.Length > 0) device.Fingers.Tap(doors[chance.Next(doors.Length)]);
        return $"{building.FacilityType}, {doors.Length} doors";
    }

    /// <summary>What he has tapped seldom before: most windows lie behind another one.</summary>
    static string Enter(Career career, Random chance)
    {
        if (career.Choose(chance) is not { } door) return "nothing there";
        string name = Fingers.NameOf(door);
        career.Device.Fingers.Tap(door);
        career.Device.Frames(Way);
        return name;
    }
}
