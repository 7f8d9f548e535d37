namespace Drellix.Economy;

/// <summary>The numbers to tune. Change one, look at the report, then write the tables.</summary>
static class Parameters
{
    /// <summary>Play time of the average player.</summary>
    public const double MinutesPerDay = 40;

    /// <summary>Garage, map and loading around one battle.</summary>
    public const double MenuMinutes = 0.7;

    /// <summary>Tutorial level and guided taps.</summary>
    public const double FirstMinutes = 9;

    public const int MissionsPerDay = 2, FirstMissionLevel = 10;
    public const double MissionMinutes = 4.5;

    /// <summary>Health, gun and ramming damage per vehicle level, damage per drone level.</summary>
    public const double Growth = 1.045, DroneGrowth = 1.080;

    /// <summary>Damage of ramming at level 0, and its growth is that of health.</summary>
    public const double ContactDamage = 150;

    /// <summary>Attack percent per weapon-mod level, the first included.</summary>
    public const double ModBonus = 2.5;

    /// <summary>Attack, health and defence percent per tuning step; a vehicle has 20 nodes of 5 steps.</summary>
    public const double TuningBonus = 0.6;

    /// <summary>CoinRate at the last level is e to this.</summary>
    public const double CoinGrowth = 3.25;

    /// <summary>Coins of a rifleman and a bit, before the level raises them.</summary>
    public const double MeanCoin = 6;

    /// <summary>Crates and tents add a quarter to the coins of the kills.</summary>
    public const double Crates = 1.25;

    /// <summary>Part of the planned coins that players pick up on a road. The tables make up for the rest.</summary>
    public const double PickedUp = 0.62;

    /// <summary>Coins of a first win and of a mission, in runs of that level.</summary>
    public const double FirstWin = 1.6, MissionCoins = 0.8;

    /// <summary>Coins that lie on the field of a mission, in the same measure, as the robot's runs have shown it.</summary>
    public const double MissionField = 0.7;

    /// <summary>Cash of a boss's first win at Easy, and of a level of the account; each fifth pays twice.</summary>
    public const int BossCash = 200, AccountCash = 100;

    /// <summary>Cash of the first win at Easy over the last boss.</summary>
    public const int LastBossCash = 5200;

    /// <summary>How much further than planned the vehicles may be of a player who takes every offer.</summary>
    public const double LeadOfOffers = 1.15;

    /// <summary>Enemies before a boss and coins of a boss, against an ordinary level.</summary>
    public const double BossRoad = 0.6, BossCoins = 0.5;

    /// <summary>Bars of one vehicle that a fight with a boss costs an average player.</summary>
    public const double BossHarm = 0.55;

    /// <summary>Damage that a boss takes by weak moments, against that of the gun alone; as the robot's fights show it.</summary>
    public const double BossWeakness = 1.15;

    /// <summary>The first level of a vehicle, how much dearer each one is, and how that grows.</summary>
    public const double VehiclePrice = 130, VehicleSteep = 0.85, VehiclePriceGrowth = 1.036;

    /// <summary>Drone levels per vehicle level; price against that vehicle level.</summary>
    public const double DronePace = 0.62, DroneShare = 0.55;

    /// <summary>Share of a fight in which the gun has a target.</summary>
    public const double Uptime = 0.70;

    /// <summary>Share of aimed bullets that hit the player, at the first and the last level.</summary>
    public const double FirstHit = 0.25, LastHit = 0.15;

    public const int LastLevel = LevelBlueprint.LastLevel;
}
