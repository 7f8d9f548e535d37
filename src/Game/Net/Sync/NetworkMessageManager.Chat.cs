namespace Drellix.Game.Net.Sync;

// Chat and translations on their way to the screens.

public sealed partial class NetworkMessageManager
{
    readonly NetworkChatSignal _broadCastChatSignal = new();
    ChatTranslator? _translator;

    /// <param name="conversationID">Empty for a room.</param>
    public void BroadCast_ChatMessage(ChatMessage chatMessage, string conversationID)
    {
        var signal = _broadCastChatSignal;
        (signal.ChatMessage, signal.ConversationID, signal.Status) = (chatMessage, conversationID, SCMessage.Code_Success);
        signalBus.Fire(signal);
    }

    public void TranslateComplete(string content, int statusCode) =>
        signalBus.Fire(new TranslateChatCellCompletedSignal { TranslatedContent = content, Status = statusCode });

    /// <summary>The server leaves a translation to the game.</summary>
    public void TranslateText(SCGoogleTranslateClient asked) => (_translator ??= new(world, server.TranslationAddress)).Translate(asked).Forget(this);
}
