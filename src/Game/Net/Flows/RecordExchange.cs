namespace Drellix.Game.Net.Flows;

/// <summary>
/// Brings the player's records and the server's copy of them together. Whichever gives way is kept as a backup, if the player has done
/// something in it.
/// </summary>
public sealed class RecordExchange(
    SignalBus signalBus, NetworkMessageManager network, TwoCopies copies, UserRecordManager userRecordManager,
    BasementRecordManager basementRecordManager, UserRecord userRecord, BasementRecord basementRecord, ILocalDataServices store,
    SavedStateQuestion question, CopyQuestion choice, GameClientTracker tracker)
{
    /// <summary>The number of an account that the server has not named yet.</summary>
    public const int Unnamed = 1;

    /// <summary>The server has never heard of this player.</summary>
    public bool IsNew => userRecord.AuthInfo.Code == 0;

    /// <summary>The server has lost this player, who plays on with the copy here. It needs a new number there.</summary>
    public bool IsForgotten { get; private set; }

    /// <summary>Gets this player a number of its own.</summary>
    /// <returns>False without an answer, or with one that names no number.</returns>
    public async Task<bool> Register()
    {
        if (await AskForCode() is not (> 0 and var code)) return false;
        userRecord.AuthInfo.Code = code;
        IsForgotten = false;
        return true;
    }

    /// <summary>Brings the server's copy here, if that is the newer one. Who has gone on in both is asked.</summary>
    /// <param name="count">Of the server's copy.</param>
    /// <param name="patience">Seconds for the answer; 0 for as long as usual.</param>
    public async Task<Settlement> Settle(long count, float patience = 0)
    {
        if (copies.Compare(count) == Newer.Here)
        {
            // Some servers count more than they are told of, and would refuse a copy that counts less.
            if (userRecord.Other.Sequence < count) copies.Overrule(count);
            return await GoOn();
        }
        // A server in trouble may come without the copy, and then still have it.
        if (await network.Ask<SCGetSelfData>(new CSGetSelfData(), patience) is not { NwRecord: { Data: not null } copy } reply) return Settlement.Unanswered;
        // He may have done something here while it was on its way, or have got it already.
        var newer = copies.Compare(count);
        if (newer == Newer.Here) return await GoOn();
        // Whatever he does not choose has to be kept.
        if (newer == Newer.Both && !store.CanSave()) return Settlement.Unanswered;
        if (!IsUsable(copy, reply.BasementRecord) || newer == Newer.Both && !await choice.IsServerChosen(copy))
        {
            Overrule(copy, reply.BasementRecord, count);
            return await GoOn();
        }
        if (copy.Auth is { Code: Unnamed } auth) auth.Code = await AskForCode() ?? Unnamed;
        // It holds all that was done here.
        if (newer == Newer.There) copies.Agree(userRecord.Other.Sequence);
        return Guard.Run(() => Replace(copy, reply.BasementRecord)) ? Settlement.Replaced : Settlement.Unanswered;
    }

    async Task<Settlement> GoOn() => IsNew && !await Register() ? Settlement.Unanswered : Settlement.Stays;

    /// <summary>One that cannot be used will be no better the next time.</summary>
    static bool IsUsable(NetworkUserRecord copy, BasementRecord? basement) => Guard.Run(() =>
    {
        copy.ToRecord();
        basement?.Validate();
    });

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
        // Of a copy in which the player has done nothing since the server had it, nothing can be lost.
        if (copies.HasNews) KeepBackup();
        else Guard.Run(KeepBackup);
        copy.ToLocal(userRecord);
        copies.GiveWay();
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
        using var passage = Meanwhile.Begin();
        // First of all: whoever listens may leave something for the new one.
        tracker.ForgetPlayer();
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

    /// <summary>
    /// The server gets the player here as one that is new to it. That does not count: the numbers at which the count is may belong to another device,
    /// whose last deeds would then look as if the server had them.
    /// </summary>
    public void Push() => network.SendWhole(isCompared: false);

    /// <summary>The player goes on as he is here, although he has also done something in the other copy.</summary>
    void Overrule(NetworkUserRecord copy, BasementRecord? basement, long count)
    {
        Guard.Run(() => store.KeepBackupOf(copy.ToRecord(), basement));
        copies.Overrule(count);
        userRecordManager.Save();
    }

    async Task<int?> AskForCode() => (await network.Ask<SCGetNewCode>(new CSGetNewCode(userRecord.AuthInfo.DeviceID)))?.Code;

    void KeepBackup()
    {
        store.StoreAllToLocal();
        store.KeepBackup();
    }
}
