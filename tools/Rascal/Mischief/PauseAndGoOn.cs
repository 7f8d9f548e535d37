using Drellix.Game.UI.Battle;

namespace Drellix.Rascal.Mischief;

/// <summary>Pauses, and goes on or leaves the battle; perhaps before the window has come to rest, or during its countdown.</summary>
sealed class PauseAndGoOn : AMischief
{
    public override int Share => 25;

    public override bool IsPossible(Career career) => Battlefield.Of(career.Device) is not null;

    public override string Do(Career career, Random chance)
    {
        var device = career.Device;
        device.Fingers.Tap(Key.Escape);
        device.Frames(chance.Next(3) == 0 ? chance.Next(1, 12) : 40);
        if (device.Screens.CurrentScreen is not UIPopupPausePresenter { View: var view }) return "in vain";
        bool leaves = chance.Next(6) == 0;
        device.Fingers.Tap(leaves ? view.BtnGoHomeMenu : view.BtnContinue);
        // The countdown of three seconds.
        device.Frames(chance.Next(3) == 0 ? chance.Next(1, 180) : 190);
        return leaves ? "and leaves" : "and goes on";
    }
}
