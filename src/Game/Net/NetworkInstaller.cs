/*
 * Registers the settings, services and signals of the networking code with the container; it only
 * binds and declares, and opens no connection itself.
 */
namespace Drellix.Game.Net;

/// <summary>The connection to the game server, for the whole run.</summary>
public sealed class NetworkInstaller : IInstaller
{
    public void Install(Container container)
    {
        container.BindMethod(_ => ServerSettings.FromEnvironment());
        container.BindAll<WebLine>();
        container.BindAll<NetworkConnection>().AtStart();
        // Signalled record changes count only once its Initialize has subscribed to them, so it
        // has to exist from the start.
        container.BindAll<NetworkMessageManager>().AtStart();
        container.Bind<TwoCopies>();
        container.Bind<AccountLogin>();
        container.Bind<AccountLink>();
        container.Bind<RecordExchange>();
        container.Bind<SavedStateQuestion>();
        container.Bind<CopyQuestion>();
        container.Bind<MailGifts>();
        container.Bind<FriendTrade>();
        container.Signals.Declare<InternetConnectionChangedSignal>(optional: true);
        // ServerListener fires this when the state flips, and after each reconnection even if it
        // did not.
        container.Signals.Declare<ServerConnectionChangedSignal>(optional: true);
        container.Signals.Declare<NetworkChatSignal>(optional: true);
        container.Signals.Declare<TranslateChatCellSignal>(optional: true);
        container.Signals.Declare<TranslateChatCellCompletedSignal>(optional: true);
    }
}
