namespace Drellix.Game.PlayerData.Records;

/// <summary>A drone, or a gun of the older kind, with its rolled options.</summary>
public sealed class RollStatsUpgradableItem : UpgradableItem
{
    public int StrengtheningLevel { get; set; }

    public List<RollStat> RollStats { get; set; }

    public void Init() => Init(null);

    public void Init(List<RollStat>? stats)
    {
        StrengtheningLevel = 0;
        RollStats = stats ?? [];
    }

    public void Validate()
    {
        if (RollStats is null) Init();
        else RollStats = StoredList.Mend(RollStats);
    }

    public bool IsExistStat(PerkStatType stat) => IsExistStat((int)stat);

    public bool IsExistStat(int stat) => RollStats.Exists(each => each.ID == stat);

    public bool IsStatAvailable(PerkStatType stat) => IsStatAvailable((int)stat);

    public bool IsStatAvailable(int stat) => RollStats.Find(each => each.ID == stat) is { Available: true };

    public bool ChangeRollValueOf(PerkStatType stat, int value) => ChangeRollValueOf((int)stat, value);

    /// <summary>Rerolls the first open option of that stat that is not locked.</summary>
    public bool ChangeRollValueOf(int stat, int value)
    {
        if (RollStats.Find(each => each.ID == stat && each is { Available: true, Locked: false }) is not { } found) return false;
        found.Value = value;
        return true;
    }

    public int GetRollValueAtID(PerkStatType stat) => GetRollValueAtID((int)stat);

    public int GetRollValueAtID(int stat) => FindOpen(stat)?.Value ?? 0;

    public void ChangeLockOf(PerkStatType stat, bool locked) => ChangeLockOf((int)stat, locked);

    public void ChangeLockOf(int stat, bool locked)
    {
        if (FindOpen(stat) is { } found) found.Locked = locked;
    }

    RollStat? FindOpen(int stat) => RollStats.Find(each => each.ID == stat && each.Available);
}

/// <summary>One rolled option.</summary>
public sealed class RollStat
{
    /// <summary>A <see cref="PerkStatType"/> as a number.</summary>
    public int ID { get; set; }

    public int Value { get; set; }

    /// <summary>The option slot is open.</summary>
    public bool Available { get; set; }

    /// <summary>Kept when the others are rolled again.</summary>
    public bool Locked { get; set; }
}
