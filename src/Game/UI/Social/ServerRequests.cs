namespace Drellix.Game.UI.Social;

/// <summary>
/// What one screen asks the game server. A sign of waiting is shown meanwhile; an answer that comes after the screen has
/// closed, or shows something else, reaches nobody.
/// </summary>
public sealed class ServerRequests(NetworkMessageManager network)
{
    UIRect? _busySign;
    int _visit;

    /// <summary>Takes no second request until the first is answered.</summary>
    public bool IsBusy { get; private set; }

    /// <summary>The screen opens. What the answer to a question over it has just asked for goes on.</summary>
    public void Begin(UIRect busySign)
    {
        _busySign = busySign;
        busySign.Object.SetActive(IsBusy);
    }

    /// <summary>The screen no longer waits for anything.</summary>
    public void End()
    {
        _visit++;
        SetBusy(false);
    }

    /// <param name="statusOf">What the answer says about the request.</param>
    /// <param name="agreed">The server has done it.</param>
    /// <param name="failed">Runs after the player has been told why.</param>
    /// <returns>False while another request runs.</returns>
    public bool Ask<TReply>(RCSMessage request, Func<TReply, int> statusOf, Action<TReply> agreed, Action? failed = null) where TReply : SCMessage
    {
        if (IsBusy) return false;
        if (!network.Connected)
        {
            Fail(ScriptLocalization.needs_server, failed);
            return true;
        }
        var end = Wait();
        network.SendMessageWithResponse<TReply>(request, reply =>
        {
            if (!end()) return;
            int status = statusOf(reply);
            if (status == SCMessage.Code_Success) agreed(reply);
            else Fail($"{ScriptLocalization.server_error} #{status}", failed);
        }, () =>
        {
            if (end()) Fail(ScriptLocalization.server_timedout, failed);
        });
        return true;
    }

    /// <summary>For answers that only bring something.</summary>
    public bool Ask<TReply>(RCSMessage request, Action<TReply> answered, Action? failed = null) where TReply : SCMessage =>
        Ask(request, static _ => SCMessage.Code_Success, answered, failed);

    /// <summary>What an answer says that has no status: without what it was to bring, the server has failed.</summary>
    public static int StatusOf(object? brought) => brought is null ? SCMessage.Code_ServerFail : SCMessage.Code_Success;

    /// <summary>Shows the sign for what somebody else asks.</summary>
    /// <returns>To be called with the answer; false when the screen no longer wants to hear it.</returns>
    public Func<bool> Wait()
    {
        int visit = _visit;
        SetBusy(true);
        return () =>
        {
            if (visit != _visit) return false;
            SetBusy(false);
            return true;
        };
    }

    static void Fail(string reason, Action? failed)
    {
        if (ToastManager.Exists) ToastManager.Warn(reason);
        failed?.Invoke();
    }

    void SetBusy(bool isBusy)
    {
        IsBusy = isBusy;
        if (_busySign.IsAlive()) _busySign.Object.SetActive(isBusy);
    }
}
