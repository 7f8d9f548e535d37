using Drellix.Game.UI.Home;
using Drellix.Game.UI.Tutorials;

namespace Drellix.Rascal.Mischief;

/// <summary>Opens a window that leads to a battle, and taps its button, mostly together with something else.</summary>
abstract class AWayToBattle : AMischief
{
    public override bool IsPossible(Career career) =>
        career.Device is { IsAtHome: true, Screens.CurrentScreen: HomeScreenPresenter } && !CanvasTutorials.IsBusy;

    public override string Do(Career career, Random chance)
    {
        var device = career.Device;
        string window = Open(career, chance);
        // Some tap before the window has come to rest.
        device.Frames(chance.Next(4) == 0 ? chance.Next(1, 12) : 30);
        if (Array.Find(device.Fingers.FindButtons(), button => button == FindStart(device)) is not { } start) return $"{window}, which has no way on";
        if (chance.Next(3) == 0 || career.Choose(chance) is not { } other)
        {
            device.Fingers.Tap(start);
            return window;
        }
        TwoFingers.Tap(device, start, other, chance);
        return $"{window}, with a finger on {Fingers.NameOf(other)}";
    }

    /// <returns>What it leads to.</returns>
    protected abstract string Open(Career career, Random chance);

    protected abstract Button? FindStart(Device device);
}
