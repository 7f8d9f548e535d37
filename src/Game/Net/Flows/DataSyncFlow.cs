namespace Drellix.Game.Net.Flows;

/// <summary>
/// Brings the player's records and the server's copy together: the one with more changes wins. Then it has the tables read,
/// with or without a server.
/// </summary>
public sealed class DataSyncFlow(
    World world, SignalBus signalBus, NetworkMessageManager network, ServerSettings server, UserRecord userRecord, RecordExchange records)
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
        bool isNew = records.IsNew;
        if (!reply.IsAnswered) LoadUncompared();
        else if ((isNew || records.IsForgotten) && reply.Seq == 0) Register();
        else if (isNew || userRecord.Other.Sequence < reply.Seq) Fetch(isNew);
        else
        {
            records.PushValidated();
            LoadBluePrint();
        }
    }

    /// <summary>The server has no copy of this player.</summary>
    void Register() => records.Register(() =>
    {
        records.Push(counts: true);
        LoadBluePrint();
    }, LoadUncompared);

    void Fetch(bool isNew) => records.Fetch(() =>
    {
        PushLater(isNew).Forget(this);
        LoadBluePrint();
    }, _ => LoadUncompared());

    async Task PushLater(bool isNew)
    {
        await Delay.NextFrame(Token);
        if (isNew) records.Push(counts: true);
        else records.PushValidated();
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
