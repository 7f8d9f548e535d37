namespace Drellix.Robot;

/// <summary>What the balance plans for a level.</summary>
sealed class LevelPlan : IDisposable
{
    readonly World _world = new();
    readonly Campaign _campaign;

    public LevelPlan()
    {
        _campaign = new Campaign(new GameTables(_world, Path.Combine(ContentFolder.Find(), "tables")));
        Missions = new MissionPlan(_campaign);
    }

    public MissionPlan Missions { get; }

    public SquadVehicle[] Squad(int level) => _campaign.ExpectedSquad(level);

    /// <summary>Of a boss fight: the gun has no target for a part of it.</summary>
    public double BossSeconds(int level) => Campaign.BossSeconds(level) * Campaign.BossPauses;

    public double Minutes(int level) => Campaign.BattleMinutes(level);

    /// <summary>Bars of one vehicle.</summary>
    public double HealthLost(int level) => _campaign.RunHealthLost(level);

    public int Kills(int level) => Curves.Round(Campaign.Enemies(level) * Campaign.Road(level));

    public void Dispose() => _world.Dispose();
}
