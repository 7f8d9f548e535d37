namespace Drellix.Game.App.Scenes;

/// <summary>
/// Accounts from before the weapon mods start anew, once: what the old guns were bought with is taken back. It happens wholly
/// or not at all.
/// </summary>
public sealed class OldAccountCompensation(UserRecord record, UserRecordManager manager, NetworkMessageManager network, SignalBus signalBus)
{
    const string Where = "compensate";
    const float CoinDivisor = 20;

    /// <summary>By how much the sequence number rises, so that the server takes the whole record.</summary>
    const int SequenceStep = 10;

    /// <summary>Marks the account in any case, unless a compensation that was due has failed.</summary>
    public void Run()
    {
        if (manager.IsAvailableForMarking() && !TryProceed()) return;
        manager.SetMarked();
    }

    bool TryProceed()
    {
        var before = Json.Copy(record);
        try
        {
            Proceed();
            return true;
        }
        catch (Exception error)
        {
            Log.Error(error, this);
            (record.Info, record.Data, record.AuthInfo, record.Other) = (before.Info, before.Data, before.AuthInfo, before.Other);
            record.Validate();
            return false;
        }
    }

    void Proceed()
    {
        manager.DivideCoin(CoinDivisor, Where, "divide");
        Reset();
        var message = new CSUpdateSelfData(new NetworkUserRecord().FetchLocal(record));
        manager.IncreaseSequence(SequenceStep);
        network.SendSeqMess(message, important: false);
        signalBus.Fire<StatsChangedSignal>();
    }

    void Reset()
    {
        ResetResource(ResourceType.OptionChangePart);
        ResetResource(ResourceType.EvoGear);
        Clear(manager.GetLimitBreakHammer(), 0);
        Clear(manager.GetBlueprint(), 1, 2, 3, 4);
        Clear(manager.GetWeaponShard(), 0);
        Clear(manager.GetEvoEngine(), 0, 1, 2, 3, 4);
        manager.HardReset();
        manager.ForceSetCollectVehicleRecord();
    }

    void ResetResource(ResourceType type)
    {
        int amount = manager.GetResourceWithType(type, 0);
        if (amount > 0) manager.MinusResourceWithType(type, 0, amount, Where, "");
    }

    static void Clear(Dictionary<int, int> amounts, params ReadOnlySpan<int> ids)
    {
        foreach (int id in ids)
            if (amounts.ContainsKey(id)) amounts[id] = 0;
    }
}
