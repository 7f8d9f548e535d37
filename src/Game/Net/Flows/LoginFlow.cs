namespace Drellix.Game.Net.Flows;

/// <summary>Tells the server who plays: by a linked account if there is one, else by the device.</summary>
public sealed class LoginFlow(World world, SignalBus signalBus, NetworkMessageManager network, ServerSettings server, UserRecordManager userRecordManager, BasementRecordManager basementRecordManager, ILocalDataServices store)
    : LoadingFlow(world, signalBus, network, server)
{
    /// <summary>The lowest number that the server gives to an account.</summary>
    const int FirstCode = 2;

    protected override float Callout => LoadingProgress.CALLOUT_START_LOGIN;

    protected override string WaitingText => "Attempt logging...";

    protected override void Proceed()
    {
        bool hasAccount = userRecordManager.GetUserCode() >= FirstCode;
        FireLoadingSignal(LoadingProgress.LOGIN_IN, hasAccount ? "Login into account..." : "Creating account...");
        if (hasAccount && userRecordManager.GetLoginKeyFromThirdParty(out var type) is { Length: > 0 } key) LogInWithAccount(type, key);
        else LogInAsGuest();
    }

    protected override void ProceedOffline() => GoOn("Start data client syncing...");

    void LogInWithAccount(AuthThirdPartyType type, string key) =>
        Network.SendMessageWithResponse<SCAuthThirdParty>(new CSAuthThirdParty(type, key, userRecordManager.GetUserDeviceID()), reply =>
        {
            if (reply.CodeStatus == SCMessage.Code_Success) Finish();
            else LogInAsGuest();
        }, LogInAsGuest);

    void LogInAsGuest() =>
        Network.SendMessageWithResponse<SCAuthDevice>(new CSAuthDevice(userRecordManager.GetUserDeviceID()), reply =>
        {
            if (!reply.Success)
            {
                Fail();
                return;
            }
            CheckClearDataOnDeviceLogin(reply.CodeStatus);
            Finish();
        }, Fail);

    /// <summary>The server made a new account, so what is saved here belongs to one that is gone. A copy is kept, in case the server errs.</summary>
    void CheckClearDataOnDeviceLogin(int codeStatus)
    {
        if (codeStatus != SCAuthDevice.Code_Success_With_New_Account || userRecordManager.GetUserCode() == 0 || !Guard.Run(store.KeepBackup)) return;
        userRecordManager.HardResetData();
        basementRecordManager.HardResetData();
    }

    void Finish()
    {
        Network.IsLoggedIn = true;
        GoOn("Start data syncing...");
    }

    void Fail() => GoOn("Start client data syncing...");

    void GoOn(string message) => FireLoadingSignal(LoadingProgress.CALLOUT_GET_DATA_SYNC, message, StartStep.SyncData);
}
