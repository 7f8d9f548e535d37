/*
 * Simulates a player's progress with expected values instead of random draws. Play runs the days:
 * missions first, then Battle until the day's minutes are used up. Battle picks a level, adds its
 * time and coins, and hands the rewards to Collect, which opens slots and steps, takes offers and
 * spends through Buy. They share the clock, the purse, the squad and the counts of wins, and the
 * squad's power decides through Ratio which battle comes next.
 */
namespace Drellix.Economy;

/// <summary>
/// The weeks of one player, who plays the next level when it looks fair, else an old one at a higher difficulty, else a rerun,
/// and buys whatever is furthest behind.
/// </summary>
/// <param name="skill">1 is average; 0.8 plays like one with 20 % less power.</param>
/// <param name="offers">Null for a player who takes none.</param>
sealed class PlayerLife(GameTables tables, Campaign campaign, double skill = 1, FreeOffers? offers = null)
{
    /// <summary>
    /// By place in the squad: Buy divides a level by its share, so the second vehicle at 18 counts
    /// as far as the first at 20. The squad must not outgrow this array.
    /// </summary>
    static readonly double[] _shares = [1, 0.9, 0.8];

    readonly List<SquadVehicle> _squad = [new()];
    /// <summary>
    /// Collect throws on a reward whose name isn't a key here, while TakeOffers passes over such
    /// gifts.
    /// </summary>
    readonly Dictionary<string, double> _owned = new()
    {
        ["Coin"] = GameServices.GOLD_INIT, ["Cash"] = GameServices.CASH_INIT, ["UpgradeCircuit"] = 0, ["TuningKit"] = 0, ["PowerCell"] = 0,
    };

    /// <summary>The next level of each difficulty.</summary>
    readonly int[] _won = new int[3];

    /// <summary>
    /// The minute of the last purchase, and the longest gap between purchases since the last new
    /// level at Easy.
    /// </summary>
    double _lastUpgrade, _wait;

    /// <summary>What was true when a level was first won.</summary>
    /// <param name="VehicleLevel">Of the best vehicle.</param>
    public readonly record struct Entry(double Minutes, int VehicleLevel, double LongestWait, int WonAtNormal);

    public Dictionary<int, Entry> Log { get; } = [];

    public double Minutes { get; private set; } = Parameters.FirstMinutes;

    /// <summary>
    /// Tries at campaign levels, in fractions because Battle adds expected numbers; missions don't
    /// count.
    /// </summary>
    public double Plays { get; private set; }

    public int Reruns { get; private set; }

    public PlayerLife Play()
    {
        // The limit of 1000 days ends a life that stalls; Log then lacks the levels that weren't
        // won.
        for (int day = 1; _won[0] <= Parameters.LastLevel && day <= 1000; day++)
        {
            for (int i = 0; _won[0] >= Parameters.FirstMissionLevel && i < Parameters.MissionsPerDay; i++)
            {
                Minutes += Parameters.MissionMinutes + Parameters.MenuMinutes;
                _owned["Coin"] += Parameters.MissionField * Campaign.RunCoins(_won[0]);
                Collect(Campaign.MissionReward(_won[0]));
            }
            while (Minutes < day * Parameters.MinutesPerDay && _won[0] <= Parameters.LastLevel) Battle();
        }
        return this;
    }

    /// <summary>A vehicle that has everything.</summary>
    public SquadVehicle MakeComplete() => new(tables.Top(Step.Level), tables.Top(Step.Drone), tables.Top(Step.Mod), tables.Top(Step.Tuning));

    void Battle()
    {
        // The lowest fair difficulty wins. If none is fair, the result is -1 and the last level
        // won at Easy is played again.
        int fair = Enumerable.Range(0, _won.Length).FirstOrDefault(IsFair, -1), difficulty = Math.Max(0, fair);
        bool isNew = fair >= 0;
        int level = isNew ? _won[difficulty] : Math.Max(0, _won[0] - 1);

        // Expected tries fall towards 1 as power grows: with average skill 2 at a ratio of 0.78,
        // about 1.19 at 0.93 and 1.09 at 1.
        double tries = 1 + Math.Exp(-11 * (Ratio(level, difficulty) * skill - 0.78));
        Plays += tries;
        Minutes += tries * (Campaign.BattleMinutes(level) + Parameters.MenuMinutes);
        (string, int)[] rewards = [];
        if (isNew)
        {
            _won[difficulty]++;
            rewards = Campaign.FirstWin(level, (LevelDifficulty)difficulty);
            if (difficulty == 0)
            {
                // Written before Collect spends this win's rewards, so a gap that ends with those
                // purchases counts for the next level.
                Log[level] = new Entry(Minutes, _squad.Max(static vehicle => vehicle.Level), _wait, _won[1]);
                _wait = 0;
            }
        }
        else Reruns++;
        // Tries beyond the first bring 0.6 of a run's coins each: 1.5 tries give 1.3 runs.
        _owned["Coin"] += Campaign.RunCoins(level, (LevelDifficulty)difficulty) * (1 + 0.6 * (tries - 1));
        Collect(rewards);
    }

    /// <summary>The next level of a difficulty is open and can be won.</summary>
    bool IsFair(int difficulty) =>
        _won[difficulty] < (difficulty == 0 ? Parameters.LastLevel + 1 : _won[difficulty - 1]) && Ratio(_won[difficulty], difficulty) * skill >= 0.93;

    double Ratio(int level, int difficulty) =>
        campaign.SquadPower(_squad, _won[0])
            / (campaign[level].PowEasy * (double)Game.App.Services.LevelServices.GetMultipleValues((LevelDifficulty)difficulty));

    void Collect((string Resource, int Amount)[] rewards)
    {
        foreach (var (resource, amount) in rewards) _owned[resource] += amount;
        int reached = _won[0];
        while (_squad.Count < campaign.Slots(reached))
        {
            // With the first vehicle at 20, a new one starts at 17 and its drone at 8, since 8.5
            // rounds to the even number.
            int start = Curves.Round(0.85 * _squad[0].Level);
            _squad.Add(new SquadVehicle(start, Curves.Round(start * 0.5)));
        }
        foreach (var vehicle in _squad)
        {
            // A step at -1 is locked, and Buy skips it. Five levels won at Easy open the drones,
            // eight the mods; Max keeps what is already reached.
            vehicle[Step.Drone] = Math.Max(vehicle[Step.Drone], reached >= 5 ? 0 : -1);
            vehicle[Step.Mod] = Math.Max(vehicle[Step.Mod], reached >= 8 ? 0 : -1);
        }
        TakeOffers();
        Buy("Coin", (Step.Drone, Parameters.DronePace), (Step.Level, 1));
        Buy("UpgradeCircuit", (Step.Mod, 1));
        Buy("TuningKit", (Step.Tuning, 1));
    }

    void TakeOffers()
    {
        if (offers is null) return;
        foreach (var gift in offers.Take(_won, (int)(Minutes / Parameters.MinutesPerDay)))
        {
            // Sought anew for each gift, as the one before may have raised a vehicle.
            var weakest = _squad.MinBy(static vehicle => vehicle.Level)!;
            if (gift.Type == ResourceType.Vehicle) weakest[Step.Level] = Math.Max(weakest.Level, gift.Level);
            else if (gift.ItemID == 0 && _owned.ContainsKey($"{gift.Type}")) _owned[$"{gift.Type}"] += gift.Amount;
        }
        double cash = _owned["Cash"];
        _owned["Coin"] += offers.MakeCoins(ref cash);
        _owned["Cash"] = cash;
    }

    /// <summary>
    /// Raises the step with the smallest lag until none is open. If that step is too dear, nothing
    /// cheaper is bought instead, and the money is kept for it.
    /// </summary>
    void Buy(string resource, params (Step Step, double Pace)[] steps)
    {
        while (true)
        {
            // On the first vehicle, level 10 has a lag of 10 and a drone at 6 one of 6 / 0.62 =
            // 9.7, so the drone is raised.
            var open = from index in Enumerable.Range(0, _squad.Count)
                       from each in steps
                       let level = _squad[index][each.Step]
                       where level > -1 && level < tables.Top(each.Step)
                       select (Lag: level / _shares[index] / each.Pace, Vehicle: _squad[index], each.Step);
            if (!open.Any()) return;
            var next = open.MinBy(each => each.Lag);
            int price = Curves.PriceOf(next.Step, next.Vehicle[next.Step]);
            if (price > _owned[resource]) return;
            _owned[resource] -= price;
            next.Vehicle[next.Step]++;
            (_wait, _lastUpgrade) = (Math.Max(_wait, Minutes - _lastUpgrade), Minutes);
        }
    }
}
