namespace Drellix.Game.Net.Flows;

/// <summary>
/// Brings the player's records and the server's copy together. Then it has the tables read, with or without a server.
/// </summary>
public sealed class DataSyncFlow(
    World world, SignalBus signalBus, NetworkMessageManager network, ServerSettings server, RecordExchange records)
    : LoadingFlow(world, signalBus, network, server)
{
    protected override float Callout => LoadingProgress.CALLOUT_GET_DATA_SYNC;

    protected override string WaitingText => "Try reconnect...";

    protected override string ConnectedText => "Reconnecting...";

    public override void Initialize()
    {
        SignalBus.Subscribe<LoadBlueprintDataProgressSignal>(OnLoadBlueprintProgress);
        SignalBus.Subscribe<LoadBlueprintDataSucceededSignal>(OnLoadBlueprintSucceeded);
    }

    protected override void Proceed() => Network.SendMessageWithResponse<SCGetSequence>(new CSGetSequence(), Compare, LoadUncompared);

    protected override void ProceedOffline()
    {
        FireLoadingSignal(Callout + LoadingProgress.OFFLINE, "Start blueprint client loading...");
        LoadUncompared();
    }

    void Compare(SCGetSequence reply)
    {
        if (!reply.IsAnswered) LoadUncompared();
        else if ((records.IsNew || records.IsForgotten) && reply.Seq == 0) Register().Forget(this);
        else Settle(reply.Seq).Forget(this);
    }

    /// <summary>The server has no copy of this player.</summary>
    async Task Register()
    {
        if (await records.Register())
        {
            records.Push();
            LoadBluePrint();
        }
        else LoadUncompared();
    }

    async Task Settle(long count)
    {
        bool isNew = records.IsNew;
        var settlement = await records.Settle(count);
        // The connection may have ended while the player was asked.
        if (settlement == Settlement.Unanswered || !Network.IsLoggedIn)
        {
            LoadUncompared();
            return;
        }
        if (settlement == Settlement.Stays) Network.SendWhole();
        else PushLater(isNew).Forget(this);
        LoadBluePrint();
    }

    async Task PushLater(bool isNew)
    {
        await Delay.NextFrame(Token);
        if (isNew) records.Push();
        else Network.SendWhole();
    }

    /// <summary>
    /// Without an answer nobody knows which copy is newer. <see cref="NetworkMessageManager.LeaveStart"/> logs in once more for
    /// that, as it does when the connection came too late.
    /// </summary>
    void LoadUncompared()
    {
        Network.IsLoggedIn = false;
        LoadBluePrint();
    }

    void LoadBluePrint()
    {
        FireLoadingSignal(LoadingProgress.GET_DATA_CONFIG, "Get config data...");
        FireLoadingSignal(LoadingProgress.GET_DATA_BLUEPRINT, "Begin load blueprint data...");
        SignalBus.Fire<LoadBlueprintDataSignal>();
    }

    void OnLoadBlueprintProgress(LoadBlueprintDataProgressSignal signal) =>
        FireLoadingSignal(
            float.Lerp(LoadingProgress.GET_DATA_BLUEPRINT, LoadingProgress.GET_DATA_BLUEPRINT_COMPLETE, signal.Percent), "Loading blueprint data...");

    void OnLoadBlueprintSucceeded()
    {
        SignalBus.Unsubscribe<LoadBlueprintDataProgressSignal>(OnLoadBlueprintProgress);
        SignalBus.Unsubscribe<LoadBlueprintDataSucceededSignal>(OnLoadBlueprintSucceeded);
        FireLoadingSignal(LoadingProgress.GAME_READY, "Game starting...");
    }
}
