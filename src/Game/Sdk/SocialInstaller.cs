/*
 * Binds TrialSignIn as the sign-in service and declares the signal with which it answers.
 */
using Drellix.Game.Sdk.SignIn;

namespace Drellix.Game.Sdk;

public sealed class SocialInstaller : IInstaller
{
    public void Install(Container container)
    {
        container.Bind<ISocialSignIn, TrialSignIn>();
        container.Signals.Declare<SocialLoginSignal>(optional: true);
    }
}
