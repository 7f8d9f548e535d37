namespace Drellix.Game.Net.Session;

/// <summary>Brings the server's word about messages to those who have asked for it.</summary>
public sealed class ZFutureManager
{
    readonly Dictionary<string, ZFuture> _messageId2Future = [];

    public static ZFutureManager Instance => World.Current.Part<ZFutureManager>();

    public void Put(ZFuture future) => _messageId2Future.TryAdd(future.GetMessageId(), future);

    public void OnResponse(CSSCResponse response)
    {
        if (response._id is { Length: > 0 } id && _messageId2Future.Remove(id, out var future)) future.OnResponse(response);
    }
}
