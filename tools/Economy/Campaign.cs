namespace Drellix.Economy;

/// <summary>The levels: whom they are made for, how much there is to do, and what that gives.</summary>
sealed class Campaign(GameTables tables)
{
    static readonly string[] _sideRewards =
        ["UpgradeCircuit", "TuningKit", "PowerCell", "UpgradeCircuit", "Cash", "TuningKit", "PowerCell", "UpgradeCircuit", "TuningKit", "Cash"];

    /// <summary>If the campaign went on, the squad of this level would have everything.</summary>
    const int LevelOfComplete = 260;

    readonly LevelRow?[] _rows = new LevelRow?[Parameters.LastLevel + 1];

    /// <summary>The columns of a level that follow from the curves.</summary>
    public sealed record LevelRow(double HealthRate, double DamageRate, double CoinRate, int PowEasy, int PowNormal, int PowHard);

    public LevelRow this[int level] => _rows[level] ??= Plan(level);

    public static bool IsBoss(int level) => level % 5 == 4;

    public int Slots(int level) => tables.Slots.Count(slot => level >= slot.LevelUnlock);

    public int SquadPower(IEnumerable<SquadVehicle> squad, int level) => squad.Sum(vehicle =>
    {
        var stats = vehicle.GetStats(tables, Attachments(level), Base(level), 0, out float dps);
        return (int)GameServices.CalculatePower(stats.maxHealth.Value, stats.defense.Value, dps);
    });

    /// <summary>The squad that a level is made for.</summary>
    public SquadVehicle[] ExpectedSquad(int level)
    {
        int main = level > 0 ? Curves.Round(1.35 * Math.Pow(level, 0.815)) : 0;
        double drone = Parameters.DronePace * main, mod = 0.25 * (level - 8), tuning = 0.64 * Math.Max(0, level - 10);
        return [.. new[] { 1, 0.9, 0.8 }.Take(Slots(level)).Select(part => new SquadVehicle(
            Raised(Step.Level, main * part), level >= 5 ? Raised(Step.Drone, drone * part) : -1, level >= 8 ? Raised(Step.Mod, mod * part) : -1,
            Raised(Step.Tuning, tuning * part)))];
    }

    /// <summary>
    /// The squad with which a player comes back to a level: the first on his further way that has the power asked for. Who has won the
    /// last level goes on raising his squad at the same pace, until it is complete.
    /// </summary>
    public SquadVehicle[] ExpectedSquad(int level, LevelDifficulty difficulty)
    {
        if (difficulty == LevelDifficulty.Easy) return ExpectedSquad(level);
        int asked = difficulty == LevelDifficulty.Normal ? this[level].PowNormal : this[level].PowHard;
        int reached = level;
        while (reached < LevelOfComplete && SquadPower(ExpectedSquad(reached), reached) < asked) reached++;
        return ExpectedSquad(reached);
    }

    public TotalStats FirstVehicle(int level, out float dps)
    {
        var squad = ExpectedSquad(level);
        double party = squad.Length > 1 ? squad.Sum(vehicle => PartyBonus(vehicle.Level)) : 0;
        return squad[0].GetStats(tables, Attachments(level), Base(level), party, out dps);
    }

    /// <summary>Enemies of an ordinary level.</summary>
    public static int Enemies(int level) => Curves.Round(24 + 40 * Math.Pow(Progress(level), 0.6));

    /// <summary>Share of these enemies that stands on the road; the boss does the rest.</summary>
    public static double Road(int level) => IsBoss(level) ? Parameters.BossRoad : 1;

    /// <summary>Mean health of the enemies of a level, in riflemen.</summary>
    public static double Toughness(int level) => 1 + 1.9 * Math.Pow(Progress(level), 0.55);

    /// <summary>Time in which the first vehicle kills a rifleman.</summary>
    public static double KillSeconds(int level) => (0.75 - 0.27 * Math.Pow(Progress(level), 0.5)) * Rise(level);

    public static double FightSeconds(int level) => Enemies(level) * Toughness(level) * KillSeconds(level) / Parameters.Uptime;

    /// <summary>Bars of one vehicle that an average player loses in a level, repairs not counted.</summary>
    public double HealthLost(int level)
    {
        // More vehicles are felt slowly, not at once.
        double moreVehicles = tables.Slots.Skip(1).Sum(slot => Math.Clamp((level - slot.LevelUnlock) / 15.0, 0, 1));
        return (0.20 + 0.47 * Math.Min(1, level / 15.0) + 0.35 * moreVehicles + 0.8 * level / Parameters.LastLevel) * Rise(level);
    }

    /// <summary>The same for a whole run: the enemies on the road, and a boss behind it.</summary>
    public double RunHealthLost(int level) => HealthLost(level) * Road(level) + (IsBoss(level) ? Parameters.BossHarm : 0);

    /// <summary>Of one rifleman who fires all the time; a shot also takes a moment of its animation.</summary>
    public double RiflemanDps(double damageRate = 1)
    {
        var rifleman = tables.Rifleman;
        return BattleScaling.Scale(tables.Enemies.GetDamage(rifleman.ID), LevelDifficulty.Easy, (float)damageRate)
            / (1 / rifleman.FireRate + rifleman.AimTime + rifleman.AlertAttackTime + 0.1);
    }

    public static double CoinRate(int level) => Math.Exp(Parameters.CoinGrowth * Math.Pow(Progress(level), 0.85));

    /// <summary>Coins picked up in one won run.</summary>
    public static double RunCoins(int level, LevelDifficulty difficulty = LevelDifficulty.Easy)
    {
        int coin = BattleScaling.ScaleCoin((float)(Parameters.MeanCoin * Math.Pow(Toughness(level), 0.9)), difficulty, (float)CoinRate(level));
        return Enemies(level) * coin * Parameters.Crates * (Road(level) + (IsBoss(level) ? Parameters.BossCoins : 0));
    }

    /// <summary>Time under fire that a boss stands.</summary>
    public static double BossSeconds(int level) => 50 + 65.0 * level / Parameters.LastLevel;

    /// <summary>The first bosses hit softer: whoever meets them learns to read them.</summary>
    public static double BossForce(int level) => 0.55 + 0.45 * Math.Min(1, level / 15.0);

    /// <summary>Length of a boss fight against the time under fire.</summary>
    public const double BossPauses = 1.3;

    /// <summary>Weak moments, in which hits count half as much again, more than make up for the time in which nobody can shoot.</summary>
    public int BossHealth(int level)
    {
        FirstVehicle(level, out float dps);
        return Curves.Neat(dps * BossSeconds(level) * Parameters.BossWeakness);
    }

    public static double BattleMinutes(int level)
    {
        double boss = IsBoss(level) ? BossSeconds(level) * BossPauses : 0;
        return (0.9 + 0.5 * level / Parameters.LastLevel) * Road(level) + (FightSeconds(level) * Road(level) * 1.25 + boss) / 60;
    }

    /// <summary>The resources of a first win. The items stand in the table.</summary>
    public static (string Resource, int Amount)[] FirstWin(int level, LevelDifficulty difficulty = LevelDifficulty.Easy)
    {
        int tier = level / 15;
        double more = difficulty switch { LevelDifficulty.Easy => 1, LevelDifficulty.Normal => 1.5, _ => 2 };
        string side = _sideRewards[level % 10];
        // Before level 7 there is no weapon mod.
        if (side == "UpgradeCircuit" && level < 7) side = "PowerCell";
        int cash = level == Parameters.LastLevel && difficulty == LevelDifficulty.Easy ? Parameters.LastBossCash : Parameters.BossCash;
        int amount = side switch { "UpgradeCircuit" => 6 + 4 * tier, "TuningKit" => 3 + tier, "PowerCell" => 5 + 3 * tier, _ => cash };
        return [("Coin", Curves.Neat(Parameters.FirstWin * RunCoins(level, difficulty))), (side, Curves.Round(amount * more))];
    }

    /// <summary>The resources of one won mission; its stage opens with the campaign, every 15 levels.</summary>
    public static (string Resource, int Amount)[] MissionReward(int level)
    {
        int tier = level / 15;
        return [("Coin", Curves.Neat(Parameters.MissionCoins * RunCoins(15 * tier))), ("UpgradeCircuit", 4 + 2 * tier),
            ("TuningKit", 2 + tier / 2), ("PowerCell", 3 + tier)];
    }

    int Raised(Step step, double steps) => Math.Min(tables.Top(step), Curves.Round(steps));

    /// <summary>Percent of attack and health that a vehicle of this level gives the squad.</summary>
    int PartyBonus(int vehicleLevel) => tables.PartyBonuses.GetValueBuffOfPartyBuff(0, tables.PartyBonuses.GetLevelPartyBuff(0, vehicleLevel), 0);

    LevelRow Plan(int level)
    {
        var vehicle = FirstVehicle(level, out float dps);
        double together = 2 + 1.5 * Math.Min(1, level / 60.0);
        double hit = Parameters.FirstHit + (Parameters.LastHit - Parameters.FirstHit) * level / Parameters.LastLevel;
        double threat = together * Math.Pow(Toughness(level), 0.7) * RiflemanDps() * hit * FightSeconds(level);
        double withstands = vehicle.maxHealth.Value / GameServices.CalculateDefRate(0, vehicle.defense.Value);
        double power = SquadPower(ExpectedSquad(level), level) * (level > 0 ? 0.95 : 0.8);
        // Who comes back with the power asked for has meanwhile shared it between two vehicles, and only one of them fights at a time.
        double hard = Slots(level) > 1 ? 3.5 : 3.5 + 0.7 * Math.Min(1, level / 10.0);
        return new LevelRow(
            Math.Round(Math.Max(1, dps * KillSeconds(level) / tables.Rifleman.Hp), 2), Math.Round(Math.Max(1, HealthLost(level) * withstands / threat), 2),
            Math.Round(CoinRate(level) / Parameters.PickedUp, 2), Curves.Round(power), Curves.Round(2 * power), Curves.Round(hard * power));
    }

    /// <summary>Every five levels start easier and end harder.</summary>
    static double Rise(int level) => (level % 5) switch { 0 => 0.90, 1 => 0.96, 2 => 1.02, 3 => 1.08, _ => 1.0 };

    static double Progress(int level) => (double)level / Parameters.LastLevel;

    /// <summary>Percent of attack and health that attachments give by then.</summary>
    static double Attachments(int level) => Math.Min(30, 0.25 * Math.Max(0, level - 10));

    /// <summary>Percent that the base gives by then.</summary>
    static double Base(int level) => Math.Min(20, 0.14 * Math.Max(0, level - 15));
}
