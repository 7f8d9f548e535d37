/*
 * Binds TaskPlaces and StaffRewards, which the task rows and popups have injected, and declares
 * the signals of the social screens, two of them as optional.
 */
namespace Drellix.Game.UI.Social;

/// <summary>What the screens about players need and tell.</summary>
public sealed class SocialScreensInstaller : IInstaller
{
    public void Install(Container container)
    {
        container.Bind<TaskPlaces>();
        container.Bind<StaffRewards>();

        var signals = container.Signals;
        signals.Declare<ChooseAvatarSignal>();
        signals.Declare<RefreshAccLevelSignal>();
        signals.Declare<UIInspectOtherPlayerSignal>(optional: true);
        signals.Declare<UISelectEmojiSignal>(optional: true);
    }
}
