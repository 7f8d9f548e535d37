namespace Drellix.Game.Net.Messages;

/// <summary>A message that wants an answer. One of its two callbacks runs, once.</summary>
[Coming]
public abstract class RCSMessage : CSMessage
{
    Action<SCMessage>? _responseAction;
    Action? _exceptionAction;

    public void SendWithResponse(Action<SCMessage>? responseAction, bool important, Action? exceptionAction)
    {
        (_responseAction, _exceptionAction) = (responseAction, exceptionAction);
        SocketClient.Send(this, important);
    }

    /// <summary>The answer is there.</summary>
    public void Fire(SCMessage message)
    {
        var respond = _responseAction;
        Forget();
        respond?.Invoke(message);
    }

    /// <summary>There will be no answer.</summary>
    public void ThrowException()
    {
        var fail = _exceptionAction;
        Forget();
        fail?.Invoke();
    }

    void Forget() => (_responseAction, _exceptionAction) = (null, null);
}
