namespace Drellix.Game.Sdk;

public sealed class SocialInstaller : IInstaller
{
    public void Install(Container container) => container.Signals.Declare<SocialLoginSignal>(optional: true);
}
