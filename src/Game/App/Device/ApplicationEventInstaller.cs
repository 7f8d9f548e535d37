namespace Drellix.Game.App.Device;

/// <summary>Binds what hears the program being paused and ended, and what watches the saves.</summary>
public sealed class ApplicationEventInstaller : IInstaller
{
    public void Install(Container container)
    {
        container.Signals.Declare<ApplicationPauseSignal>(optional: true);
        container.BindComponent<ApplicationEventHelper>().AtStart();
        container.BindComponent<Autosave>().AtStart();
        container.BindComponent<SaveWatch>().AtStart();
    }
}
