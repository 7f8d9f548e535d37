namespace Drellix.Game.Net.Flows;

/// <summary>What the loading scene needs to start the game.</summary>
[Coming]
public sealed class LoginSceneInstaller : InstallerComponent
{
    public override void Install(Container container)
    {
        container.Signals.Declare<LoadingSignal>();
        container.Signals.Declare<LoadingFailSignal>(optional: true);
    }
}
