namespace Drellix.Game.Net.Messages;

/// <summary>A message that may want an answer. One of its two callbacks runs, once.</summary>
public abstract class RCSMessage : CSMessage
{
    /// <summary>Seconds.</summary>
    const float DefaultTimeOut = 2;

    Action<SCMessage>? _responseAction;
    Action? _exceptionAction;
    float _timedOutCustom = -1;

    /// <summary>Somebody waits for the answer.</summary>
    internal bool IsListenerAvailable => _responseAction is not null;

    /// <summary>Seconds of real time since the start of the program.</summary>
    internal float TimeSent { get; private set; }

    internal float TimeOut => _timedOutCustom > 0 ? _timedOutCustom : DefaultTimeOut;

    /// <summary>The name of the answer.</summary>
    internal string AnswerEvent => GetEvent().Replace('c', 's');

    /// <summary>The answer to the next one of its kind says all that it wants to know.</summary>
    internal virtual bool TakesNextAnswer => false;

    public void SendWithResponse(Action<SCMessage>? responseAction, bool important, Action? exceptionAction)
    {
        (_responseAction, _exceptionAction) = (responseAction, exceptionAction);
        TimeSent = World.Current.Time.RealNow;
        Send(important);
    }

    /// <param name="timedOut">Seconds in which the server has to answer.</param>
    public void SetCustomTimeOut(float timedOut) => _timedOutCustom = timedOut;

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

    /// <summary>Whoever has asked before hears how this one ends.</summary>
    internal void AnswerAlso(RCSMessage earlier)
    {
        _responseAction = earlier._responseAction + _responseAction;
        _exceptionAction = earlier._exceptionAction + _exceptionAction;
        earlier.Forget();
    }

    void Forget() => (_responseAction, _exceptionAction) = (null, null);
}
