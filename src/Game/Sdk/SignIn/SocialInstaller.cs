/*
 * Binds TrialSignIn as the sign-in service, adds AvatarPictures and declares the signal that
 * answers a login.
 */
namespace Drellix.Game.Sdk.SignIn;

public sealed class SocialInstaller : IInstaller
{
    public void Install(Container container)
    {
        container.Bind<ISocialSignIn, TrialSignIn>();
        container.BindAll<AvatarPictures>();
        container.Signals.Declare<SocialLoginSignal>(optional: true);
    }
}
