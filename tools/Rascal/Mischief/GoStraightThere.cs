/*
 * Brings the player home, picks one of the doors that are open to this player and enters it. Half
 * of the time, if still at home, it then taps one button one to four times, preferably one that
 * shows a number.
 */
using System.Text.RegularExpressions;
using Drellix.Game.UI.Tutorials;

namespace Drellix.Rascal.Mischief;

/// <summary>Opens a window in which much can be bought, moved or fitted, and perhaps taps there in haste.</summary>
sealed partial class GoStraightThere : AMischief
{
    /// <summary>Frames until the answer to a tap is there.</summary>
    const int LongestThought = 20;

    public override int Share => 100;

    public override bool IsPossible(Career career) => career.Device.IsAtHome && !CanvasTutorials.IsBusy;

    public override string Do(Career career, Random chance)
    {
        var device = career.Device;
        if (!HomeScreen.Reach(device)) return $"cannot leave {device.Screens.CurrentScreen?.GetType().Name}";
        // Asked again although IsPossible did so, because a lesson can begin on the way home.
        if (CanvasTutorials.IsBusy) return "a lesson begins";
        var open = Array.FindAll(Doors.All, door => door.IsOpen(device));
        var door = open[chance.Next(open.Length)];
        // A door that is not fully passed is no reason to stop: the report names the screen
        // reached, and the taps may follow there too.
        string place = $"{door.Tab}, {(door.Enter(device, chance) ? "" : "not past ")}{device.Screens.CurrentScreen?.GetType().Name}";
        return device.IsAtHome && chance.Next(2) == 0 ? $"{place}, {TapInHaste(device, chance)}" : place;
    }

    static string TapInHaste(Device device, Random chance)
    {
        var buttons = Array.FindAll(device.Fingers.FindButtons(), static button => !WayOut.IsMatch(button.Object.Name));
        var prices = Array.FindAll(buttons, HasNumber);
        // Where buttons with numbers exist, two of three draws keep to them; the third takes any
        // button that is no way out.
        if (prices.Length > 0 && chance.Next(3) > 0) buttons = prices;
        if (buttons.Length == 0) return "nothing to tap";
        var button = buttons[chance.Next(buttons.Length)];
        // Name and place are read before the first tap, as the button may be gone after it.
        var (name, place) = (Fingers.NameOf(button), Fingers.MiddleOf(button));
        int times = chance.Next(1, 5);
        for (int i = 0; i < times && device.IsOn; i++)
        {
            device.Fingers.Tap(place);
            device.Frames(chance.Next(LongestThought));
        }
        return $"{times} times {name}";
    }

    /// <summary>
    /// One ASCII digit in any text below the button is enough, so a level or a count passes as well
    /// as a price.
    /// </summary>
    static bool HasNumber(Button button) => button.Object.GetAllBelow<TextWidget>().Exists(static text => text.Text.Any(char.IsAsciiDigit));

    [GeneratedRegex("close|back|outside|home|base|garage|shop|event", RegexOptions.IgnoreCase)]
    private static partial Regex WayOut { get; }
}
