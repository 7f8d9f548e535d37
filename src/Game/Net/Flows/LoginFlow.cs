/*
 * Logs the player in, to his account or as a guest, and then begins the data sync. Success,
 * failure and the offline path all end in GoOn, so a failed login does not stop the start.
 */
namespace Drellix.Game.Net.Flows;

/// <summary>Tells the server who plays.</summary>
public sealed class LoginFlow(
    World world, SignalBus signalBus, NetworkMessageManager network, ServerSettings server,
    UserRecordManager userRecordManager, AccountLogin login, RecordExchange records)
    : LoadingFlow(world, signalBus, network, server)
{
    /// <summary>The lowest number that the server gives to an account.</summary>
    const int FirstCode = 2;

    protected override float Callout => LoadingProgress.CALLOUT_START_LOGIN;

    protected override string WaitingText => "Attempt logging...";

    protected override void Proceed()
    {
        // With 0 or 1 he goes in as a guest; 2 is the first number that logs in to an account.
        bool hasAccount = userRecordManager.GetUserCode() >= FirstCode;
        FireLoadingSignal(LoadingProgress.LOGIN_IN, hasAccount ? "Login into account..." : "Creating account...");
        if (hasAccount) login.LogIn(Finish, Fail);
        else login.LogInAsGuest(Finish, Fail);
    }

    protected override void ProceedOffline() => GoOn("Start data client syncing...");

    void Finish(int codeStatus)
    {
        // The server made a new account although the player here already had a number, so he is
        // asked before the sync begins.
        if (codeStatus == SCAuthDevice.Code_Success_With_New_Account && !records.IsNew) SettleForgotten().Forget(this);
        else GoOn("Start data syncing...");
    }

    async Task SettleForgotten()
    {
        // When no backup can be made, StartAnew leaves the old records in place and the start goes
        // on with them.
        if (!await records.IsToBeKept()) records.StartAnew();
        GoOn("Start data syncing...");
    }

    void Fail() => GoOn("Start client data syncing...");

    void GoOn(string message) => FireLoadingSignal(LoadingProgress.CALLOUT_GET_DATA_SYNC, message, StartStep.SyncData);
}
