/*
 * Moves chat between game and server: rooms, private conversations and translations of messages.
 * Joining, sending and reading are requests, paired with their answers by number. Messages written
 * by others arrive unasked, and both kinds end in NetworkMessageManager.BroadCast_ChatMessage from
 * their OnData. A translation starts with CSTranslateMessage and comes back through
 * SCTranslateMessage, unless the server sends SCGoogleTranslateClient; then the game does the work
 * and reports with CSGoogleTranslateClient.
 */
using System.Text.Json.Serialization;

namespace Drellix.Game.Net.Messages;

// Rooms, private conversations and translations.

/// <summary>A room.</summary>
public enum NWChatType { World, Country, Friend }

public sealed class CSEvtJoinChatRoom : RCSMessage
{
    /// <summary>
    /// Left unset it means World, the first value. System.Text.Json writes an enum as its number
    /// unless a converter is added, here 0, 1 or 2, so reordering NWChatType would make messages
    /// name another room.
    /// </summary>
    [JsonPropertyName("t")] public NWChatType Type;

    public override string GetEvent() => "c10.0";
}

public sealed class SCEvtJoinChatRoom : SCMessage
{
    /// <summary>The latest ones.</summary>
    [JsonPropertyName("m")] public List<ChatMessage>? Messages;

    public override string GetEvent() => "s10.0";
}

public sealed class CSEvtLeaveChatRoom : RCSMessage
{
    [JsonPropertyName("t")] public NWChatType Type;

    public override string GetEvent() => "c10.1";
}

public sealed class SCEvtLeaveChatRoom : SCMessage
{
    public override string GetEvent() => "s10.1";
}

public sealed class CSEvtSendChatMessage : RCSMessage
{
    [JsonPropertyName("t")] public NWChatType Type;
    [JsonPropertyName("c")] public string? Content;

    public override string GetEvent() => "c10.2";
}

public sealed class SCEvtSendChatMessage : SCMessage
{
    [JsonPropertyName("s")] public int Status;

    public override string GetEvent() => "s10.2";
}

/// <summary>Somebody wrote in a room.</summary>
public sealed class SCEvtBroadCastMessage : SCMessage
{
    [JsonPropertyName("m")] public ChatMessage? MessageBroadCasted;

    public override string GetEvent() => "s10.3";

    public override void OnData()
    {
        // A broadcast without a message is dropped here, so the manager's method gets one that is
        // not null.
        if (MessageBroadCasted is { } message) NetworkMessageManager.Instance?.BroadCast_ChatMessage(message, "");
    }
}

public sealed class CSEvtSendInbox : RCSMessage
{
    [JsonPropertyName("c")] public string? ConversationID;
    /// <summary>
    /// Names the other side by player code, next to a conversation id that may be null. A caller
    /// without an id has to fill this in, or nothing in the message says whom it is for.
    /// </summary>
    [JsonPropertyName("r")] public int ReceiverCode;
    [JsonPropertyName("m")] public string? MessageContent;

    public override string GetEvent() => "c10.4";
}

public sealed class SCEvtSendInbox : SCMessage
{
    [JsonPropertyName("s")] public int StatusCode;

    public override string GetEvent() => "s10.4";
}

public sealed class CSEvtGetAccountConversations : RCSMessage
{
    public override string GetEvent() => "c10.5";
}

public sealed class SCEvtGetAccountConversations : SCMessage
{
    [JsonPropertyName("c")] public List<SimpleConversationInfo>? Conversations;

    public override string GetEvent() => "s10.5";
}

public sealed class CSEvtGetConversation : RCSMessage
{
    [JsonPropertyName("c")] public string? ConversationID;
    [JsonPropertyName("r")] public int ReceiverCode;

    public override string GetEvent() => "c10.6";
}

public sealed class SCEvtConversations : SCMessage
{
    /// <summary>
    /// Answers CSEvtGetConversation despite the different name, as the shared number 10.6 shows.
    /// </summary>
    [JsonPropertyName("c")] public string? ConversationID;
    [JsonPropertyName("n")] public string? NamePlayer;
    [JsonPropertyName("m")] public List<ChatMessage>? Messages;
    [JsonPropertyName("s")] public int Status;

    public override string GetEvent() => "s10.6";
}

public sealed class CSEvtDeleteConversation : RCSMessage
{
    [JsonPropertyName("c")] public string? ConversationID;
    /// <summary>
    /// "c2" because the conversation id has taken "c".
    /// </summary>
    [JsonPropertyName("c2")] public int CodePlayerInChat;

    public override string GetEvent() => "c10.7";
}

public sealed class SCEvtDeleteConversation : SCMessage
{
    [JsonPropertyName("s")] public int Status;

    public override string GetEvent() => "s10.7";
}

public sealed class CSTranslateMessage(string content, string language) : CSMessage
{
    /// <summary>
    /// In the initializer the name on the right is the constructor's parameter; inside a method it
    /// would be this field.
    /// </summary>
    [JsonPropertyName("c")] public string content = content;

    /// <summary>Into which.</summary>
    [JsonPropertyName("l")] public string language = language;

    public override string GetEvent() => "c10.8";
}

public sealed class SCTranslateMessage : SCMessage
{
    [JsonPropertyName("c")] public string? Content;
    [JsonPropertyName("s")] public int Status;

    public override string GetEvent() => "s10.8";

    /// <summary>
    /// Null text is replaced so that the manager gets a string. Status goes with it, as the text
    /// alone does not show whether the translation worked.
    /// </summary>
    public override void OnData() => NetworkMessageManager.Instance?.TranslateComplete(Content ?? "", Status);
}

/// <summary>What the game found out for <see cref="SCGoogleTranslateClient"/>.</summary>
public sealed class CSGoogleTranslateClient(SCGoogleTranslateClient asked, string translatedText, string? detectedSourceLanguage) : CSMessage
{
    /// <summary>
    /// The first three values repeat the server's question under the same keys. There is no request
    /// id, so they are what links this result to its question.
    /// </summary>
    [JsonPropertyName("s1")] public string? sourceText = asked.sourceText;
    [JsonPropertyName("t")] public string? targetLanguage = asked.targetLanguage;
    [JsonPropertyName("s2")] public string? sourceLanguage = asked.sourceLanguage;
    [JsonPropertyName("t2")] public string translatedText = translatedText;
    [JsonPropertyName("d")] public string? detectedSourceLanguage = detectedSourceLanguage;

    public override string GetEvent() => "c10.9";
}

/// <summary>The server leaves a translation to the game.</summary>
public sealed class SCGoogleTranslateClient : SCMessage
{
    [JsonPropertyName("s1")] public string? sourceText;
    [JsonPropertyName("t")] public string? targetLanguage;
    [JsonPropertyName("s2")] public string? sourceLanguage;

    public override string GetEvent() => "s10.9";

    /// <summary>
    /// Hands over the whole message, because the reply is built from it.
    /// </summary>
    public override void OnData() => NetworkMessageManager.Instance?.TranslateText(this);
}

/// <summary>Somebody wrote to the player.</summary>
public sealed class SCEvtBroadcastInboxMessage : SCMessage
{
    [JsonPropertyName("m")] public ChatMessage? MessageChat;
    [JsonPropertyName("c")] public string? ConversationId;

    public override string GetEvent() => "s10.10";

    public override void OnData()
    {
        // Shares the manager's method with room messages and adds the conversation's id; a null id
        // is replaced so that the method gets a string.
        if (MessageChat is { } message) NetworkMessageManager.Instance?.BroadCast_ChatMessage(message, ConversationId ?? "");
    }
}
