namespace Drellix.Game.App.Scenes;

/// <summary>
/// Accounts from before the weapon mods start anew, once: what the old guns were bought with is taken back. It happens wholly
/// or not at all.
/// </summary>
public sealed class OldAccountCompensation(UserRecord record, UserRecordManager manager, NetworkMessageManager network, SignalBus signalBus)
{
    const string Where = "compensate";

    /// <summary>Coins that nobody starts without.</summary>
    const int FirstCoins = 2000;

    /// <summary>By how much the sequence number rises, so that the server takes the whole record.</summary>
    const int SequenceStep = 10;

    /// <summary>Marks the account in any case, unless a compensation that was due has failed.</summary>
    public void Run()
    {
        if (manager.IsAvailableForMarking() && !TryProceed(null)) return;
        manager.SetMarked();
    }

    /// <summary>The same, with a payment for what the player had.</summary>
    /// <returns>Whether it was done.</returns>
    public bool Pay(OldAccountWorth worth)
    {
        if (!TryProceed(worth)) return false;
        manager.SetMarked();
        return true;
    }

    bool TryProceed(OldAccountWorth? worth)
    {
        var before = Json.Copy(record);
        try
        {
            Proceed(worth);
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

    void Proceed(OldAccountWorth? worth)
    {
        if (worth is not null)
        {
            manager.AddResource(new(ResourceType.Cash, 0, worth.Cash), Where);
            manager.AddResource(new(ResourceType.Coin, 0, worth.OldCoins), Where);
        }
        manager.DivideCoin(OldAccountWorth.OldCoinsPerCoin, Where, "divide");
        if (worth is not null)
        {
            bool isPoor = manager.GetCoin() + worth.NewCoins < FirstCoins;
            manager.AddResource(new(ResourceType.Coin, 0, isPoor ? FirstCoins : worth.NewCoins), Where);
            foreach (var kit in worth.TuningKits) manager.AddResource(kit, Where);
        }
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
