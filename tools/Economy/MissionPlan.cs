namespace Drellix.Economy;

/// <summary>The side missions. Each stage is made for a level of the campaign, and its numbers are those of that level.</summary>
sealed class MissionPlan(Campaign campaign)
{
    public const int Defense = 0, Interception = 1, Timed = 2, Stages = 10;

    /// <summary>Campaign levels from one stage to the next, and before the first.</summary>
    const int Step = 15, First = 10;

    /// <summary>The factory has three health values only, so from this level on the enemies of a defense hit no harder.</summary>
    const int HardestDefense = 40;

    /// <summary>Health that a mission costs, against a run of its level.</summary>
    static readonly double[] _harm = [1.2, 0.65, 0.45];

    /// <summary>Coins of an enemy, against one of the campaign: those who storm the works fall around the squad, and there are many.</summary>
    static readonly double[] _coins = [0.35, 1, 1];

    /// <summary>What the ground of a stage makes of its enemies, as the robot's runs have shown it.</summary>
    static readonly Correction[][] _corrections =
    [
        [
            new(1, 0.43), new(1, 0.87), new(0.93, 1.25), new(0.93, 1.2), new(0.92, 1.52),
            new(0.72, 1.35), new(0.78, 0.95), new(0.8, 1.1), new(0.62, 1.05), new(0.47, 0.27),
        ],
        [
            new(0.8, 0.5), new(1.2, 0.46), new(0.9, 0.51), new(1.05, 0.57), new(1.3, 0.54),
            new(0.75, 1.15), new(0.95, 0.58), new(0.95, 0.55), new(0.8, 0.61), new(0.85, 0.42),
        ],
        [
            new(1, 0.75), new(1, 0.8), new(1, 1), new(1, 0.95), new(1.3, 1.35),
            new(1, 1.25), new(0.9, 0.96), new(1.15, 0.67), new(1, 1.25), new(0.9, 0.96),
        ],
    ];

    public static int LevelOf(int stage) => Step * stage + First;

    /// <summary>Five waves, the rounds of a train, and a clock of two minutes.</summary>
    public static double Minutes(int mission, int stage) => mission switch
    {
        Defense => 3.3 + 0.11 * stage,
        Interception => 3.6,
        _ => 1.2 + 0.06 * stage,
    };

    /// <summary>Bars of one vehicle that an average player loses.</summary>
    public double HealthLost(int mission, int stage) =>
        _harm[mission] * campaign.HealthLost(LevelOf(stage)) * DamageRate(mission, stage) / campaign[LevelOf(stage)].DamageRate;

    public double DamageRate(int mission, int stage) => campaign[mission == Defense ? Math.Min(LevelOf(stage), HardestDefense) : LevelOf(stage)].DamageRate;

    public double CoinRate(int mission, int stage) => Math.Round(campaign[LevelOf(stage)].CoinRate * _coins[mission], 2);

    public Correction GetCorrection(int mission, int stage) => _corrections[mission][stage];
}
