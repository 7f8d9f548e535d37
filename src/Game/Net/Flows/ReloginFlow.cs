namespace Drellix.Game.Net.Flows;

/// <summary>
/// Logs in again when the server comes back in the middle of the game, and brings both copies of the records together. When
/// the player changes by that, home opens anew. A login that fails is tried again, all else with the next connection.
/// </summary>
public sealed class ReloginFlow(
    World world, SceneDirector sceneDirector, NetworkMessageManager network,
    UserRecord userRecord, AccountLogin login, RecordExchange records)
{
    /// <summary>Seconds of game time for the connection to settle, and from a login that failed to the next one.</summary>
    const float Pause = 2, PauseAfterFailure = 10;

    int _attempts;

    public void Reset() => Log.Info("Network disconnected, start reset");

    public void StartFlow()
    {
        Log.Info("Network reconnected, start sync");
        SendRelog(Pause).Forget(this);
    }

    async Task SendRelog(float pause)
    {
        int attempt = ++_attempts;
        await Delay.Seconds(pause, world.LifeToken);
        // A slow server takes its time to open the session. After several drops in a row the last attempt does it for all.
        await Delay.Until(() => attempt != _attempts || SocketClient.IsSessionActive, token: world.LifeToken);
        if (attempt == _attempts) login.LogIn(SolveRelog, () => TryAgain(attempt));
    }

    /// <summary>The answer may have got lost, and nothing else would ask for it before the next drop.</summary>
    void TryAgain(int attempt)
    {
        if (attempt == _attempts) SendRelog(PauseAfterFailure).Forget(this);
    }

    void SolveRelog(int codeStatus)
    {
        if (codeStatus == SCAuthDevice.Code_Success_With_New_Account && !records.IsNew) SettleForgotten().Forget(this);
        else AskForSequence();
    }

    async Task SettleForgotten()
    {
        if (await records.IsToBeKept()) AskForSequence();
        else ResetAccount();
    }

    void AskForSequence() => network.SendMessageWithResponse<SCGetSequence>(new CSGetSequence(), Compare);

    void Compare(SCGetSequence reply)
    {
        if ((records.IsNew || records.IsForgotten) && reply.Seq == 0) records.Register(() => records.Push(counts: false));
        else if (records.IsNew || userRecord.Other.Sequence < reply.Seq) records.Fetch(() => Reload(pushes: true));
        else records.PushValidated();
    }

    void ResetAccount()
    {
        if (!records.StartAnew()) return;
        records.Register(() =>
        {
            records.Push(counts: false);
            Reload();
        }, () => Reload());
    }

    void Reload(bool pushes = false)
    {
        records.Announce();
        sceneDirector.LoadInnerLoadingScene(SceneNames.Home);
        if (pushes) PushLater().Forget(this);
    }

    /// <summary>Once all who listen have mended what was taken over.</summary>
    async Task PushLater()
    {
        await Delay.NextFrame(world.LifeToken);
        records.Push(counts: false);
    }
}
