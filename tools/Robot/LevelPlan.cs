namespace Drellix.Robot;

/// <summary>What the balance plans for a level.</summary>
sealed class LevelPlan : IDisposable
{
    readonly World _world = new();
    readonly Campaign _campaign;
    readonly Corrections _corrections;
    readonly TablePlans _tables;

    public LevelPlan()
    {
        string folder = Path.Combine(ContentFolder.Find(), "tables");
        var tables = new GameTables(_world, folder);
        _campaign = new Campaign(tables);
        _corrections = new Corrections(folder);
        _tables = new TablePlans(folder, tables, _campaign, _corrections);
        Missions = new MissionPlan(_campaign);
    }

    public MissionPlan Missions { get; }

    public SquadVehicle[] Squad(int level, LevelDifficulty difficulty = LevelDifficulty.Easy) => _campaign.ExpectedSquad(level, difficulty);

    /// <summary>Of a boss fight: the gun has no target for a part of it.</summary>
    public double BossSeconds(int level) => Campaign.BossSeconds(level) * Campaign.BossPauses;

    public double Minutes(int level) => Campaign.BattleMinutes(level);

    /// <summary>Bars of one vehicle.</summary>
    public double HealthLost(int level) => _campaign.RunHealthLost(level);

    public int Kills(int level) => Curves.Round(Campaign.Enemies(level) * Campaign.Road(level));

    public Correction GetCorrection(int level) => _corrections[level];

    public void Correct(int level, Correction correction) => _corrections[level] = correction;

    /// <summary>Writes the tables of levels and bosses anew. The next battle reads them.</summary>
    public void Save()
    {
        _corrections.Save();
        _tables.Plan("level").Save();
        _tables.Plan("boss").Save();
    }

    public void Dispose() => _world.Dispose();
}
