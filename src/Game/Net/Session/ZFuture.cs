namespace Drellix.Game.Net.Session;

/// <summary>The server's word about one message, which is still to come.</summary>
/// <param name="messageId">By which the server names the message.</param>
public sealed class ZFuture(string messageId = "")
{
    /// <summary>What to ask for: a word as soon as the message is there, or once it is dealt with.</summary>
    public static readonly ZFuture RECEIVED = new(), PROCESSED = new();

    Action<CSSCResponse>? _onResponse;

    public string GetMessageId() => messageId;

    /// <summary>In place of the one before.</summary>
    public void AddActionOnResponse(Action<CSSCResponse> onResponse) => _onResponse = onResponse;

    public void OnResponse(CSSCResponse response) => _onResponse?.Invoke(response);
}
