namespace Drellix.Game.Net.Signals;

public sealed class InternetConnectionChangedSignal
{
    public bool IsConnected;
}

public sealed class ServerConnectionChangedSignal
{
    public bool IsConnected;
}

/// <summary>Somebody wrote in a room, or in a conversation with the player. It is filled anew for each message: copy what you keep.</summary>
public sealed class NetworkChatSignal
{
    public ChatMessage? ChatMessage;

    /// <summary>Empty for a room.</summary>
    public string ConversationID = "";
    public int Status = 200;
}

/// <summary>A line of the chat asks for its translation.</summary>
public sealed class TranslateChatCellSignal
{
    public string Content = "";
    public int CellIndex;
}

public sealed class TranslateChatCellCompletedSignal
{
    public string TranslatedContent = "";
    public int Status;
}
