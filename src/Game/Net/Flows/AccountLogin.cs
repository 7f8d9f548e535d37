namespace Drellix.Game.Net.Flows;

/// <summary>
/// Tells the server who plays: by a linked account if there is one, else by the device. The answer sets the clock, before
/// anything is given for the time away: a device that is set ahead gains nothing.
/// </summary>
public sealed class AccountLogin(NetworkMessageManager network, UserRecordManager player, TimeUpdater clock)
{
    /// <param name="succeed">Takes the status of the server.</param>
    public void LogIn(Action<int> succeed, Action? fail = null)
    {
        if (player.GetLoginKeyFromThirdParty(out var type) is not { Length: > 0 } key)
        {
            LogInAsGuest(succeed, fail);
            return;
        }
        network.SendMessageWithResponse<SCAuthThirdParty>(new CSAuthThirdParty(type, key, player.GetUserDeviceID()), reply =>
        {
            if (reply.CodeStatus == SCMessage.Code_Success) Finish(reply, reply.CodeStatus, succeed);
            else LogInAsGuest(succeed, fail);
        }, () => LogInAsGuest(succeed, fail));
    }

    public void LogInAsGuest(Action<int> succeed, Action? fail = null) =>
        network.SendMessageWithResponse<SCAuthDevice>(new CSAuthDevice(player.GetUserDeviceID()), reply =>
        {
            if (reply.Success) Finish(reply, reply.CodeStatus, succeed);
            else fail?.Invoke();
        }, fail);

    void Finish(SCMessage reply, int status, Action<int> succeed)
    {
        if (reply.ts > 0) clock.ValidateTimer(reply.ts);
        network.IsLoggedIn = true;
        succeed(status);
    }
}
