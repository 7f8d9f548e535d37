/*
 * Reports a time scale other than 1 at home, unless a tutorial, an ad panel or something that
 * holds the game up may account for it.
 */
using Drellix.Game.UI.Shared;
using Drellix.Game.UI.Tutorials;

namespace Drellix.Rascal.Promises;

/// <summary>No battle leaves its pace or its pause behind.</summary>
sealed class TimeRunsAtHome : APromise
{
    public override string? Ask(Career career)
    {
        var device = career.Device;
        if (!device.IsAtHome || CanvasTutorials.IsBusy || device.Screens.PresenterIsShowing<AdPanelPresenter>()) return null;
        if (device.IsHeldUp || device.World.Time.Scale == 1) return null;
        return $"time runs at {device.World.Time.Scale} below {device.Screens.CurrentScreen?.GetType().Name}";
    }
}
