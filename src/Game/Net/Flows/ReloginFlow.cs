namespace Drellix.Game.Net.Flows;

/// <summary>
/// Logs in again when the server comes back in the middle of the game, and brings both copies of the records together. When
/// the player changes by that, home opens anew. Whatever the server does not answer is tried again.
/// </summary>
public sealed class ReloginFlow(
    World world, SceneDirector sceneDirector, NetworkMessageManager network, AccountLogin login, RecordExchange records)
{
    /// <summary>Seconds of game time for the connection to settle, and from an answer that did not come to the next login.</summary>
    const float Pause = 2, PauseAfterFailure = 10;

    /// <summary>Seconds without a touch after which nobody seems to be here.</summary>
    const float LongestRest = 60;

    /// <summary>Seconds for an answer. Nobody waits for it, but until all have come the server hears of no change.</summary>
    const float Patience = 6;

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
        // A slow server takes its time to open the session. Who has left this device may play on another one, which a login here would end.
        // After several drops in a row the last attempt does it for all.
        await Delay.Until(() => attempt != _attempts || SocketClient.IsSessionActive && world.Input.RestsFor < LongestRest, token: world.LifeToken);
        // What he does in this frame still leaves as a whole, not its price alone.
        await Delay.For(Wait.EndOfFrame, world.LifeToken);
        if (attempt != _attempts) return;
        network.IsInStep = false;
        login.LogIn(status => SolveRelog(status, attempt), () => TryAgain(attempt), Patience);
    }

    /// <summary>The answer may have got lost, and nothing else would ask for it before the next drop.</summary>
    void TryAgain(int attempt)
    {
        if (attempt == _attempts) SendRelog(PauseAfterFailure).Forget(this);
    }

    void SolveRelog(int codeStatus, int attempt)
    {
        if (codeStatus == SCAuthDevice.Code_Success_With_New_Account && !records.IsNew) SettleForgotten(attempt).Forget(this);
        else AskForSequence(attempt);
    }

    async Task SettleForgotten(int attempt)
    {
        if (await records.IsToBeKept() || !records.StartAnew()) AskForSequence(attempt);
        else
        {
            // The new player has his home at once, however long the server takes to give him a number.
            Reload();
            await Register(attempt);
        }
    }

    void AskForSequence(int attempt)
    {
        var request = new CSGetSequence();
        request.SetCustomTimeOut(Patience);
        network.SendMessageWithResponse<SCGetSequence>(request, reply => Compare(reply, attempt), () => TryAgain(attempt));
    }

    void Compare(SCGetSequence reply, int attempt)
    {
        if (!reply.IsAnswered) TryAgain(attempt);
        else if ((records.IsNew || records.IsForgotten) && reply.Seq == 0) Register(attempt).Forget(this);
        else Settle(reply.Seq, attempt).Forget(this);
    }

    async Task Register(int attempt)
    {
        if (await records.Register()) records.Push();
        else TryAgain(attempt);
    }

    async Task Settle(long count, int attempt)
    {
        switch (await records.Settle(count, Patience))
        {
            case Settlement.Unanswered: TryAgain(attempt); break;
            case Settlement.Replaced:
                Reload();
                await TellLater(attempt);
                break;
            case Settlement.Stays when attempt == _attempts: network.SendWhole(); break;
        }
    }

    void Reload()
    {
        records.Announce();
        sceneDirector.LoadInnerLoadingScene(SceneNames.Home);
    }

    /// <summary>Once all who listen have mended what was taken over. If the server has a still newer copy by then, the next attempt does it.</summary>
    async Task TellLater(int attempt)
    {
        await Delay.NextFrame(world.LifeToken);
        if (attempt == _attempts) network.SendWhole();
    }
}
