/*
 * Registers the game clock and TimeWrapper, and declares as optional the day change, which the
 * clock fires, and the time scale change.
 */
namespace Drellix.Game.App.Time;

public sealed class TimeInstaller : IInstaller
{
    public void Install(Container container)
    {
        container.BindAll<TimeUpdater>();
        container.Bind<TimeWrapper>();
        container.Signals.Declare<DayChangedSignal>(optional: true);
        container.Signals.Declare<TimeScaleChangeSignal>(optional: true);
    }
}
