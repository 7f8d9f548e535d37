namespace Drellix.Game.Net.Flows;

/// <summary>
/// Brings the player's records and the server's copy together: the one with more changes wins. Then it has the tables read,
/// with or without a server.
/// </summary>
public sealed class DataSyncFlow(World world, SignalBus signalBus, NetworkMessageManager network, ServerSettings server, UserRecord userRecord, BasementRecord basementRecord, ILocalDataServices store)
    : LoadingFlow(world, signalBus, network, server)
{
    /// <summary>The number of an account that the server has not named yet.</summary>
    const int Unnamed = 1;

    protected override float Callout => LoadingProgress.CALLOUT_GET_DATA_SYNC;

    protected override string WaitingText => "Try reconnect...";

    protected override string ConnectedText => "Reconnecting...";

    public override void Initialize()
    {
        SignalBus.Subscribe<LoadBlueprintDataProgressSignal>(OnLoadBlueprintProgress);
        SignalBus.Subscribe<LoadBlueprintDataSucceededSignal>(OnLoadBlueprintSucceeded);
    }

    protected override void Proceed() => Network.SendMessageWithResponse<SCGetSequence>(new CSGetSequence(), Compare, LoadBluePrint);

    protected override void ProceedOffline()
    {
        FireLoadingSignal(Callout + LoadingProgress.OFFLINE, "Start blueprint client loading...");
        LoadBluePrint();
    }

    void Compare(SCGetSequence reply)
    {
        bool isNew = userRecord.AuthInfo.Code == 0;
        if (reply.CodeStatus != SCMessage.Code_Success && reply is not { CodeStatus: SCMessage.Code_LoginFail, Seq: 0 }) LoadBluePrint();
        else if (isNew && reply.Seq == 0) Register();
        else if (isNew || userRecord.Other.Sequence < reply.Seq) Fetch(isNew);
        else
        {
            PushValidated();
            LoadBluePrint();
        }
    }

    /// <summary>The first time that the server hears of this player.</summary>
    void Register() => AskForCode(code =>
    {
        userRecord.AuthInfo.Code = code;
        Push();
        LoadBluePrint();
    }, LoadBluePrint);

    void Fetch(bool isNew) => Network.SendMessageWithResponse<SCGetSelfData>(new CSGetSelfData(), reply =>
    {
        if (reply.NwRecord is not { } copy) LoadBluePrint();
        else if (copy.Auth is { Code: Unnamed } auth) AskForCode(code =>
        {
            auth.Code = code;
            Adopt();
        }, Adopt);
        else Adopt();

        void Adopt()
        {
            // A copy that cannot be used stays where it is, and the game starts with what is here.
            if (Guard.Run(() => Replace(copy, reply.BasementRecord))) PushLater(isNew).Forget(this);
            LoadBluePrint();
        }
    }, LoadBluePrint);

    void AskForCode(Action<int> use, Action fail) =>
        Network.SendMessageWithResponse<SCGetNewCode>(new CSGetNewCode(userRecord.AuthInfo.DeviceID), reply => use(reply.Code), fail);

    void Replace(NetworkUserRecord copy, BasementRecord? basement)
    {
        if (basement is null)
        {
            basement = new();
            basement.Init();
        }
        store.KeepBackup();
        copy.ToLocal(userRecord);
        basement.ToLocal(basementRecord);
    }

    async Task PushLater(bool isNew)
    {
        await Delay.NextFrame(Token);
        if (isNew) Push();
        else PushValidated();
    }

    void Push()
    {
        Network.SendSeqMess(new CSUpdateSelfData(new NetworkUserRecord().FetchLocal(userRecord)));
        Network.SendSeqMess(new CSUpdateBasementData(basementRecord));
    }

    void PushValidated()
    {
        Network.SendMessage(new CSUpdateValidatedSelfData(new NetworkUserRecord().FetchLocal(userRecord)));
        Network.SendMessage(new CSUpdateValidatedBasementData(basementRecord));
    }

    void LoadBluePrint()
    {
        FireLoadingSignal(LoadingProgress.GET_DATA_CONFIG, "Get config data...");
        FireLoadingSignal(LoadingProgress.GET_DATA_BLUEPRINT, "Begin load blueprint data...");
        SignalBus.Fire<LoadBlueprintDataSignal>();
    }

    void OnLoadBlueprintProgress(LoadBlueprintDataProgressSignal signal) =>
        FireLoadingSignal(float.Lerp(LoadingProgress.GET_DATA_BLUEPRINT, LoadingProgress.GET_DATA_BLUEPRINT_COMPLETE, signal.Percent), "Loading blueprint data...");

    void OnLoadBlueprintSucceeded()
    {
        SignalBus.Unsubscribe<LoadBlueprintDataProgressSignal>(OnLoadBlueprintProgress);
        SignalBus.Unsubscribe<LoadBlueprintDataSucceededSignal>(OnLoadBlueprintSucceeded);
        FireLoadingSignal(LoadingProgress.GAME_READY, "Game starting...");
    }
}
