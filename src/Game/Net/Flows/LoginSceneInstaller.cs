namespace Drellix.Game.Net.Flows;

/// <summary>What the loading scene needs to start the game.</summary>
public sealed class LoginSceneInstaller : InstallerComponent
{
    public override void Install(Container container)
    {
        container.BindAll<ValidateVersionFlow>();
        container.BindAll<LoginFlow>();
        container.BindAll<DataSyncFlow>();
        container.Signals.Declare<LoadingSignal>();
        container.Signals.Declare<LoadingFailSignal>(optional: true);
    }
}
