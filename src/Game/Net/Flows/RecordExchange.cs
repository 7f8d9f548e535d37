namespace Drellix.Game.Net.Flows;

/// <summary>Takes the whole records of the player from the server, or gives them to it. What was saved here is kept beside the new.</summary>
public sealed class RecordExchange(
    SignalBus signalBus, NetworkMessageManager network, UserRecordManager userRecordManager, BasementRecordManager basementRecordManager,
    UserRecord userRecord, BasementRecord basementRecord, ILocalDataServices store, SavedStateQuestion question)
{
    /// <summary>The number of an account that the server has not named yet.</summary>
    const int Unnamed = 1;

    /// <summary>The server has never heard of this player.</summary>
    public bool IsNew => userRecord.AuthInfo.Code == 0;

    /// <summary>The server has lost this player, who plays on with the copy here. It needs a new number there.</summary>
    public bool IsForgotten { get; private set; }

    /// <summary>Gets this player a number of its own.</summary>
    public void Register(Action succeed, Action? fail = null) => AskForCode(code =>
    {
        userRecord.AuthInfo.Code = code;
        IsForgotten = false;
        succeed();
    }, fail);

    /// <summary>Puts the server's copy in the place of the records here.</summary>
    /// <param name="fail">Nothing has changed. Gets whether the copy has come, which then cannot be used.</param>
    /// <param name="patience">Seconds for the answer; 0 for as long as usual.</param>
    public void Fetch(Action succeed, Action<bool> fail, float patience = 0)
    {
        var request = new CSGetSelfData();
        request.SetCustomTimeOut(patience);
        network.SendMessageWithResponse<SCGetSelfData>(request, reply =>
        {
            if (reply.NwRecord is not { } copy) fail(true);
            else if (copy.Auth is { Code: Unnamed } auth) AskForCode(code =>
            {
                auth.Code = code;
                Adopt();
            }, Adopt);
            else Adopt();

            void Adopt()
            {
                if (TryReplace(copy, reply.BasementRecord)) succeed();
                else fail(true);
            }
        }, () => fail(false));
    }

    /// <summary>A copy that cannot be used will be no better the next time, so the one here goes on without it.</summary>
    /// <inheritdoc cref="Replace"/>
    public bool TryReplace(NetworkUserRecord copy, BasementRecord? basement)
    {
        bool isReplaced = Guard.Run(() => Replace(copy, basement));
        if (!isReplaced) network.IsInStep = true;
        return isReplaced;
    }

    /// <summary>
    /// Puts copies from the server in the place of the records here. Both are checked before the first is taken over: one that
    /// cannot be used throws, and nothing has changed.
    /// </summary>
    /// <param name="basement">None begins the base anew.</param>
    public void Replace(NetworkUserRecord copy, BasementRecord? basement)
    {
        if (copy.Data is null && !IsNew) throw new InvalidDataException("The server's copy of the player is empty; the one here stays.");
        if (basement is null)
        {
            basement = new();
            basement.Init();
        }
        basement.Validate();
        KeepBackup();
        copy.ToLocal(userRecord);
        basement.ToLocal(basementRecord);
        // Another device has played since they began, and what came of them is in its copy: it would be granted again.
        OpenTrades.Of(userRecordManager, store).Forget();
        // On the disk the copy is whole. What only a newer game knows is left out here, at the start once the tables are there, and soon
        // on the server, too.
        store.StoreAllToLocal();
        bool isWhole = userRecordManager.FitToTables() & basementRecordManager.FitToTables();
        if (!isWhole) Guard.Run(store.KeepBackup);
    }

    /// <summary>In the middle of the game: another player has taken the place of the one here.</summary>
    public void Announce()
    {
        // The start looks after him by itself, once the tables are there.
        if (SceneDirector.CurrentSceneName != SceneNames.Loading) signalBus.Fire<PlayerReplacedSignal>();
        signalBus.Fire<StatsChangedSignal>();
        // The server's copy comes without VIP points.
        network.SendRequestGetPoint();
    }

    /// <summary>The server has begun a new account where the player here had one. Only he can tell whether that is a mistake.</summary>
    public async Task<bool> IsToBeKept() => IsForgotten = await question.Ask("server_forgot", "keep_playing", "start_anew");

    /// <summary>Begins a new player, since the account of the one here is gone. One of whom no backup can be made plays on.</summary>
    public bool StartAnew()
    {
        IsForgotten = !Guard.Run(KeepBackup);
        if (IsForgotten) return false;
        userRecordManager.HardResetData();
        basementRecordManager.HardResetData();
        return true;
    }

    /// <param name="counts">As a change of both records, before they leave: so both sides stand at the same number.</param>
    public void Push(bool counts)
    {
        if (counts) userRecordManager.IncreaseSequence(2);
        network.SendMessage(new CSUpdateSelfData(new NetworkUserRecord().FetchLocal(userRecord)));
        network.SendMessage(new CSUpdateBasementData(basementRecord));
        network.IsInStep = true;
    }

    /// <summary>After the two copies were compared.</summary>
    public void PushValidated()
    {
        network.SendMessage(new CSUpdateValidatedSelfData(new NetworkUserRecord().FetchLocal(userRecord)));
        network.SendMessage(new CSUpdateValidatedBasementData(basementRecord));
        network.IsInStep = true;
    }

    void AskForCode(Action<int> use, Action? fail) =>
        network.SendMessageWithResponse<SCGetNewCode>(new CSGetNewCode(userRecord.AuthInfo.DeviceID), reply => use(reply.Code), fail);

    void KeepBackup()
    {
        store.StoreAllToLocal();
        store.KeepBackup();
    }
}
