namespace Drellix.Economy;

/// <summary>Puts what follows from the parameters into the rows of the tables. All other cells are authored by hand.</summary>
sealed class TablePlans(string folder, GameTables tables, Campaign campaign, Corrections corrections)
{
    const int EliteStep = 100, FirstBoss = 10000, BossStep = 20, PartOfBrokenRing = 11304;

    /// <summary>World units.</summary>
    const double LeastAggroRange = 10;

    /// <summary>Seconds.</summary>
    const double LeastGoldenGlow = 0.6;

    /// <summary>Damage of a boss's parts, in health of the vehicle that it is made for: body, gun, heavy gun, field, escort, fast gun, light gun.</summary>
    static readonly double[] _bossParts = [0, 0.04, 0.10, 0.025, 0.03, 0.02, 0.01];

    readonly MissionPlan _missions = new(campaign);

    public static string[] Names { get; } = ["level", "enemy", "boss", "vehicle", "gun", "drone", "mod", "tuning", "mission", "account"];

    public TableFile Plan(string name) => name switch
    {
        "level" => Fill("Level", PlanLevel),
        "enemy" => PlanEnemies(),
        "boss" => Fill("Boss", PlanBoss),
        "vehicle" => FillLevels("PlayerVehicles", PlanVehicle),
        "gun" => FillLevels("PlayerGuns", PlanGun),
        "drone" => FillLevels("PlayerDrones", PlanDrone),
        "mod" => Fill("WeaponModStat", PlanMod),
        "tuning" => PlanTuning(),
        "mission" => FillLevels("Mission", PlanMission),
        "account" => Fill("AccountLevel", PlanAccount),
        _ => throw new ArgumentException($"No plan has the name {name}. There are: {string.Join(", ", Names)}."),
    };

    TableFile Fill(string name, Action<TableFile.Row> plan)
    {
        var table = new TableFile(folder, name);
        foreach (var row in table.Rows) plan(row);
        return table;
    }

    /// <summary>For tables with a row for each level below the first row of a thing.</summary>
    TableFile FillLevels(string name, Action<TableFile.Row, TableFile.Row> plan)
    {
        TableFile.Row? first = null;
        return Fill(name, row => plan(first = row["ID"] == "" ? first! : row, row));
    }

    void PlanLevel(TableFile.Row row)
    {
        int level = row.Whole("ID");
        row.Set("EasyMode", Campaign.FirstWin(level));
        row.Set("NormalMode", Campaign.FirstWin(level, LevelDifficulty.Normal));
        row.Set("HardMode", Campaign.FirstWin(level, LevelDifficulty.Hard));
        SetRates(row, campaign[level], corrections[level]);
        row.Set("PowEasy", campaign[level].PowEasy);
        row.Set("PowNormal", campaign[level].PowNormal);
        row.Set("PowHard", campaign[level].PowHard);
    }

    void PlanMission(TableFile.Row mission, TableFile.Row row)
    {
        int id = mission.Whole("ID"), stage = row.Whole("Level"), level = MissionPlan.LevelOf(stage);
        row.Set("Power", campaign[level].PowEasy);
        var planned = campaign[level] with { DamageRate = _missions.DamageRate(id, stage), CoinRate = _missions.CoinRate(id, stage) };
        SetRates(row, planned, _missions.GetCorrection(id, stage));
        row.Set("CompletionReward1", Campaign.MissionReward(level));
    }

    static void SetRates(TableFile.Row row, Campaign.LevelRow planned, Correction correction)
    {
        row.Set("HealthRate", Math.Round(planned.HealthRate * correction.Health, 2));
        row.Set("DamageRate", Math.Round(planned.DamageRate * correction.Damage, 2));
        row.Set("CoinRate", planned.CoinRate);
    }

    /// <summary>
    /// Ranges follow from the range of attack, and each elite from the ordinary unit. Who must come close notices the squad early
    /// enough to get there.
    /// </summary>
    TableFile PlanEnemies()
    {
        var table = new TableFile(folder, "Enemy");
        var units = table.Rows.ToDictionary(row => row.Whole("ID"));
        foreach (var (id, unit) in units)
        {
            bool isElite = id > EliteStep;
            if (isElite) CopyElite(BrotherOf(id, units), unit);
            double reach = unit.Number("AttackRange");
            double aggro = Math.Max(reach + 1, LeastAggroRange);
            unit.Set("DetectRange", Math.Max(reach + 8, aggro + 4));
            unit.Set("AggroRange", aggro);
            unit.Set("HardAggroRange", Math.Max(Math.Round(reach * 0.6, 1), LeastAggroRange / 2));
            unit.Set("LifeTime", Math.Round((reach + 4) / unit.Number("ShotSpeed"), 2));
        }
        return table;
    }

    static TableFile.Row BrotherOf(int elite, Dictionary<int, TableFile.Row> units) =>
        units.GetValueOrDefault(elite - EliteStep) ?? throw new InvalidDataException(
            $"Enemy {elite} is an elite, whose numbers follow from those of its plain brother, and there is no row {elite - EliteStep} for him.");

    /// <summary>The trick of an elite needs a warning even where its plain brother fires without one.</summary>
    static void CopyElite(TableFile.Row ordinary, TableFile.Row elite)
    {
        foreach (string column in new[] { "Priority", "DamageWeakness", "Def", "Damage", "FireRate", "AimTime",
            "AttackRange", "ShotSpeed", "NoShots", "RestTime", "ContactDamage" })
            elite[column] = ordinary[column];
        elite.Set("AlertAttackTime", Math.Max(ordinary.Number("AlertAttackTime"), LeastGoldenGlow));
        elite.Set("Hp", Curves.Round(ordinary.Number("Hp") * 1.5));
        elite.Set("MovementSpeed", Math.Round(ordinary.Number("MovementSpeed") * 1.25, 2));
        elite.Set("Coin", Curves.Round(ordinary.Number("Coin") * 1.5));
    }

    void PlanBoss(TableFile.Row row)
    {
        int number = row.Whole("ID") - FirstBoss, level = number / BossStep + 4, part = number % BossStep;
        int health = Curves.Neat(campaign.BossHealth(level) * corrections[level].BossHealth);
        var vehicle = campaign.FirstVehicle(level, out _);
        // Whoever brings down the six parts of Broken Ring has brought down the boss.
        row.Set("Hp", part == 0 ? health : Curves.Neat(health * (row.Whole("ID") == PartOfBrokenRing ? 1 / 6.0 : 0.08)));
        double withstands = vehicle.maxHealth.Value / GameServices.CalculateDefRate(0, vehicle.defense.Value);
        row.Set("Damage", Curves.Neat(_bossParts[part] * Campaign.BossForce(level) * corrections[level].BossDamage * withstands));
        row.Set("Coin", part == 0 ? Curves.Neat(Parameters.BossCoins / (Parameters.BossRoad + Parameters.BossCoins) * Campaign.RunCoins(level)) : 0);
    }

    /// <summary>A vehicle joins near the squad's level. A price below 0 names the level whose first win gives it.</summary>
    void PlanVehicle(TableFile.Row vehicle, TableFile.Row row)
    {
        int level = row.Whole("Level"), unlock = -tables.Vehicles[vehicle.Whole("ID")].Price.Amount - 1;
        if (row == vehicle) row.Set("StartingLevel", unlock > 0 ? Curves.Round(0.85 * campaign.ExpectedSquad(unlock)[0].Level) : 0);
        row.Set("Hp", Curves.Round(Curves.Raise(vehicle.Number("Hp"), level)));
        row.Set("Def", Curves.Defence(level));
        row.Set("ContactDamage", Curves.Round(Curves.Raise(Parameters.ContactDamage, level)));
        row.Set("Capacity", Curves.Capacity(level));
        row.Set("UpgradeCost", ("Coin", Curves.VehiclePrice(level)));
    }

    void PlanGun(TableFile.Row gun, TableFile.Row row)
    {
        var vehicle = tables.Vehicles.First(each => each.GunID == gun.Whole("ID"));
        if (row == gun) row.Set("LifeTime", Math.Round((vehicle.ShootingRange + 3) / row.Number("Speed"), 2));
        row.Set("Damage", Math.Round(Curves.Raise(gun.Number("Damage"), row.Whole("Level")), 1));
    }

    static void PlanDrone(TableFile.Row drone, TableFile.Row row)
    {
        int level = row.Whole("Level");
        row.Set("Damage", Math.Round(Curves.RaiseDrone(drone.Number("Damage"), level), 1));
        row.Set("UpgradeCost", ("Coin", Curves.DronePrice(level)));
    }

    static void PlanMod(TableFile.Row row)
    {
        int level = row.Whole("Level");
        row.Set("AtkBonus", Parameters.ModBonus * (level + 1));
        row.Set("RequireResource", ("UpgradeCircuit", Curves.ModPrice(level)));
    }

    /// <summary>What a node raises is authored, how much is not.</summary>
    TableFile PlanTuning()
    {
        int node = 0;
        return Fill("VehicleTuning", row =>
        {
            if (row["NodeID"] != "") node = row.Whole("NodeID");
            string kind = row["NodeData"].Split(':')[0];
            row["NodeData"] = string.Create(System.Globalization.CultureInfo.InvariantCulture,
                $"{kind}:{Math.Round(3 * Parameters.TuningBonus * (row.Whole("Level") + 1), 2)}");
            row.Set("ResourceRecord", ("TuningKit", Curves.TuningPrice(5 * node)));
        });
    }

    static void PlanAccount(TableFile.Row row)
    {
        // All stars of the campaign bring the last level with a reward; the one behind it only marks the end.
        const int allStars = 450;
        int level = row.Whole("Level"), most = row["Reward"] == "" ? int.MaxValue : allStars;
        row.Set("StarReq", level < 5 ? new[] { 0, 3, 8, 15 }[level - 1] : Math.Min(15 + 10 * (level - 4), most));
        row.Set("Rank", 1 + (level - 1) / 5);
        if (row["Reward"] != "") row.Set("Reward", ("Cash", level % 5 == 0 ? 2 * Parameters.AccountCash : Parameters.AccountCash), ("Energy", 20));
    }
}
