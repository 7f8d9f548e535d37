namespace Drellix.Game.PlayerData;

/// <summary>The only writer of the player's record.</summary>
[Coming]
public sealed class UserRecordManager(UserRecord record, ILocalDataServices store, ILoadData loader, SignalBus signalBus) : IInitializable
{
    /// <summary>The achievement for collecting vehicles.</summary>
    const int CollectVehicleTask = 7;

    UserData Data => record.Data!;

    public void Initialize()
    {
        store.Init();
        loader.Load();
        if (loader.IsFirstLoad()) signalBus.Fire<InitDataSignal>();
    }

    public void Save()
    {
        record.Validate();
        store.Save(LocalLoadData.UserKey, record, force: true);
    }

    /// <summary>Below 2 there is no account on the server yet.</summary>
    public int GetUserCode() => record.AuthInfo!.Code;

    public bool GetTutorialState(int step) => Data.Tutorial.CompletedSteps.Contains(step);

    /// <summary>How many levels of the campaign were won.</summary>
    public int GetMaxReachedLevel() => Data.Level.Levels.Count;

    /// <summary>Counts a change that the server has to learn of.</summary>
    public void IncreaseSequence(int additional) => record.Other!.Sequence += Math.Max(1, additional);

    /// <summary>An account with guns of the older kind that has not got its compensation.</summary>
    public bool IsAvailableForMarking() => record.Other is { Legacy: true, Marked: false } && Data.Inventory.GetWeaponCount() > 0;

    public void SetMarked()
    {
        record.Other!.Marked = true;
        IncreaseSequence(1);
        Save();
    }

    public bool DivideCoin(float factor, string where, string details)
    {
        if (factor <= 1 || Data.Resource.Gold < factor) return false;
        int before = Data.Resource.Gold;
        Data.Resource.Gold = (int)MathF.Ceiling(before / factor);
        signalBus.Fire(new CoinChangedSignal { ValueChange = Data.Resource.Gold - before, Where = where, Details = details });
        return true;
    }

    public int GetResourceWithType(ResourceType type, int id) => type switch
    {
        ResourceType.OptionChangePart => Data.Resource.OptionChangePart,
        ResourceType.EvoGear => Data.Resource.EvoGear,
        _ => 0,
    };

    public void MinusResourceWithType(ResourceType type, int id, int amount, string where, string detail)
    {
        if (type == ResourceType.OptionChangePart) Data.Resource.OptionChangePart -= amount;
        else if (type == ResourceType.EvoGear) Data.Resource.EvoGear -= amount;
        else return;
        signalBus.Fire(new SpecialResourceChangedSignal { type = type, ValueChange = -amount, Where = where, Details = detail });
    }

    public Dictionary<int, int> GetWeaponShard() => Data.Resource.WeaponShard;

    public Dictionary<int, int> GetBlueprint() => Data.Resource.Blueprint;

    public Dictionary<int, int> GetEvoEngine() => Data.Resource.EvoEngine;

    public Dictionary<int, int> GetLimitBreakHammer() => Data.Resource.LimitBreakHammer;

    /// <summary>Empties the inventory, the garage and the missions.</summary>
    public void HardReset()
    {
        Data.Inventory.HardResetVehicles();
        Data.Inventory.HardResetWeapons();
        Data.Inventory.ResetDroneLevels();
        Data.Player.Init();
        Data.Mission.Missions.Clear();
    }

    /// <summary>Starts the achievement for collecting vehicles anew, unless a tier of it was reached.</summary>
    public void ForceSetCollectVehicleRecord()
    {
        var tasks = Data.TasksData.AchievementsData.TasksData;
        var task = tasks.Find(each => each.ID == CollectVehicleTask);
        if (task is { DoingLevel: > 0 }) return;
        if (task is null) tasks.Add(task = new TaskData { ID = CollectVehicleTask });
        (task.CurrentProgress, task.MissionStatus, task.DoingLevel) = (1, (int)Records.TaskStatus.Doing, 0);
    }
}
