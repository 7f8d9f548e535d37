namespace Drellix.Game.Net.Flows;

/// <summary>
/// Tells the server who plays: by a linked account if there is one, else by the device. The answer sets the clock, before
/// anything is given for the time away: a device that is set ahead gains nothing.
/// </summary>
public sealed class AccountLogin(NetworkMessageManager network, UserRecordManager player, TimeUpdater clock)
{
    /// <param name="succeed">Takes the status of the server.</param>
    /// <param name="patience">Seconds for each answer; 0 for as long as usual.</param>
    public void LogIn(Action<int> succeed, Action? fail = null, float patience = 0)
    {
        if (player.GetLoginKeyFromThirdParty(out var type) is not { Length: > 0 } key)
        {
            LogInAsGuest(succeed, fail, patience);
            return;
        }
        var request = new CSAuthThirdParty(type, key, player.GetUserDeviceID());
        request.SetCustomTimeOut(patience);
        network.SendMessageWithResponse<SCAuthThirdParty>(request, reply =>
        {
            if (reply.CodeStatus == SCMessage.Code_Success) Finish(reply, reply.CodeStatus, succeed);
            else LogInAsGuest(succeed, fail, patience);
        }, () => LogInAsGuest(succeed, fail, patience));
    }

    /// <inheritdoc cref="LogIn"/>
    public void LogInAsGuest(Action<int> succeed, Action? fail = null, float patience = 0)
    {
        var request = new CSAuthDevice(player.GetUserDeviceID());
        request.SetCustomTimeOut(patience);
        network.SendMessageWithResponse<SCAuthDevice>(request, reply =>
        {
            if (reply.Success) Finish(reply, reply.CodeStatus, succeed);
            else fail?.Invoke();
        }, fail);
    }

    void Finish(SCMessage reply, int status, Action<int> succeed)
    {
        if (reply.ts > 0) clock.ValidateTimer(reply.ts);
        network.IsLoggedIn = true;
        succeed(status);
    }
}
