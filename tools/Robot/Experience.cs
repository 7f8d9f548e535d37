namespace Drellix.Robot;

/// <summary>
/// What the runs have shown of the fights of a level, on its road or with its boss: how long they would take and how much they would hurt
/// without a correction.
/// </summary>
/// <param name="ofHealth">How the time of a fight follows the health of the enemies: on a road only a part of it is spent on bringing somebody down.</param>
sealed class Experience(double ofHealth)
{
    /// <summary>Factors. Beyond them the level itself needs work.</summary>
    const double Least = 0.6, Most = 1.6;

    /// <summary>Smaller differences from the plan are left alone.</summary>
    const double Enough = 0.05;

    /// <summary>How much new runs count beside what was known before them: a dozen are often a tenth off by chance.</summary>
    const double Trust = 0.5;

    /// <summary>Who stands twice as long hurts more than twice as much, for he is joined by others.</summary>
    const double OfHarm = 1.5;

    /// <summary>Logarithms of shares of the plan. Null before the first runs: then the correction that is in use counts as right.</summary>
    double? _seconds, _harm;

    /// <summary>Takes in what a correction has given, as shares of the plan.</summary>
    /// <returns>The correction that should bring both to plan.</returns>
    public (double Health, double Damage) Learn(double health, double damage, double seconds, double harm)
    {
        double byHealth = ofHealth * Math.Log(health), byBoth = Math.Log(damage) + OfHarm * Math.Log(health);
        double ofSeconds = Weigh(_seconds ?? -byHealth, LogOf(seconds) - byHealth), ofBoth = Weigh(_harm ?? -byBoth, LogOf(harm) - byBoth);
        (_seconds, _harm) = (ofSeconds, ofBoth);

        double changed = Math.Abs(ofSeconds + byHealth) < Enough ? health : Limit(Math.Exp(-ofSeconds / ofHealth));
        double byDamage = -ofBoth - OfHarm * Math.Log(changed);
        double wanted = Math.Abs(byDamage - Math.Log(damage)) < Enough ? damage : Math.Exp(byDamage);
        // What the damage can't do any more, shorter or longer fights do.
        return (Limit(changed * Math.Pow(wanted / Math.Clamp(wanted, Least, Most), 1 / OfHarm)), Limit(wanted));
    }

    static double Weigh(double before, double now) => before + Trust * (now - before);

    static double LogOf(double share) => Math.Log(Math.Clamp(share, 0.2, 5));

    static double Limit(double factor) => Math.Round(Math.Clamp(factor, Least, Most), 2);
}
