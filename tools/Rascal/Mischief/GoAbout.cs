using Drellix.Game.UI.Base;
using Drellix.Game.UI.Tutorials;

namespace Drellix.Rascal.Mischief;

/// <summary>
/// Turns to another tab of home, past all that has opened above it, and looks around there: from one window to the next, in the base from a
/// building.
/// </summary>
sealed class GoAbout : AMischief
{
    /// <summary>Windows through which he goes.</summary>
    const int MostDoors = 6;

    public override int Share => 45;

    public override bool IsPossible(Career career) => career.Device.IsAtHome && !CanvasTutorials.IsBusy;

    public override string Do(Career career, Random chance)
    {
        var device = career.Device;
        if (!HomeScreen.Reach(device)) return $"cannot leave {device.Screens.CurrentScreen?.GetType().Name}";
        if (HomeScreen.Turn(device, chance, static _ => true) is not { } tab) return "nowhere";
        string seen = tab + EnterBuilding(device, chance);
        for (int doors = chance.Next(1, MostDoors); doors > 0 && device.IsAtHome; doors--) seen += $", {Enter(career, chance)}";
        return seen;
    }

    static string EnterBuilding(Device device, Random chance)
    {
        var buildings = device.IsAtHome ? device.World.Scenes.FindAll<Facility3DUI>().ToArray() : [];
        if (buildings.Length == 0) return "";
        var building = buildings[chance.Next(buildings.Length)];
        building.Press();
        device.Look(HomeScreen.Way);
        var doors = Array.FindAll(device.Fingers.FindButtons(), static button => button.Object.GetAbove<InfoFacility>() is not null);
        if (doors.Length > 0) device.Fingers.Tap(doors[chance.Next(doors.Length)]);
        device.Look(HomeScreen.Way);
        return $", {building.FacilityType} with {doors.Length} doors";
    }

    /// <summary>What he has tapped seldom before: most windows lie behind another one.</summary>
    static string Enter(Career career, Random chance)
    {
        if (career.Choose(chance) is not { } door) return "nothing there";
        string name = Fingers.NameOf(door);
        career.Device.Fingers.Tap(door);
        career.Device.Look(HomeScreen.Way);
        return name;
    }
}
