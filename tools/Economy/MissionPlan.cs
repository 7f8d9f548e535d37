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

    /// <summary>What the ground of a stage makes of its enemies, as the robot's runs have shown it.</summary>
    static readonly Correction[][] _corrections =
    [
        [
            new(1, 0.45), new(1, 0.66), new(0.93, 1), new(0.93, 0.93), new(0.92, 1),
            new(0.72, 0.9), new(0.78, 0.9), new(0.8, 1), new(0.62, 0.95), new(0.49, 0.27),
        ],
        [
            new(0.8, 0.66), new(1.2, 0.41), new(0.9, 0.54), new(1.05, 0.55), new(1.3, 0.56),
            new(0.75, 0.95), new(0.95, 0.95), new(0.95, 0.5), new(0.8, 0.66), new(0.85, 0.46),
        ],
        [
            new(1, 1.1), new(1, 0.5), new(1, 0.85), new(1, 1.1), new(1.3, 2),
            new(1, 1.1), new(0.9, 1.15), new(1.15, 0.95), new(1, 0.9), new(0.9, 0.85),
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

    public Correction GetCorrection(int mission, int stage) => _corrections[mission][stage];
}
