namespace Drellix.Game.UI.Home;

/// <summary>Lets the cells of one list tell that they were chosen.</summary>
public sealed class ScrollInstaller : InstallerComponent
{
    public override void Install(Container container) => container.Signals.Declare<ChooseItemSignal>();
}
