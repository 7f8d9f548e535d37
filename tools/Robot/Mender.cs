namespace Drellix.Robot;

/// <summary>Brings a level back to plan by the health and damage of its enemies, as far as these can do it.</summary>
sealed class Mender(int level, LevelPlan plan)
{
    /// <summary>Beyond them the level itself needs work.</summary>
    const double Least = 0.6, Most = 1.6;

    /// <summary>Of seconds and harm: smaller differences are left alone.</summary>
    const double Enough = 0.08;

    /// <summary>Part of a difference is chance, and harm grows faster than damage. So a step is smaller than the difference.</summary>
    const double Damping = 0.6;

    /// <summary>Only a part of the time on a road is spent on bringing somebody down, so that part must change by more.</summary>
    const double OfFights = 1.6;

    /// <summary>Who stands twice as long hurts more than twice as much, for he is joined by others.</summary>
    const double OfHarm = 1.5;

    /// <returns>The runs with the correction that has come closest, which stays.</returns>
    public LevelReport Mend(Func<LevelReport> play, int times)
    {
        var report = play();
        var (best, kept) = (report, plan.GetCorrection(level));
        for (; times > 0 && !best.IsAsPlanned; times--)
        {
            Console.WriteLine($"{report}; corrected");
            var before = plan.GetCorrection(level);
            plan.Correct(level, Change(before, report));
            if (plan.GetCorrection(level) == before) break;
            report = play();
            if (report.Miss < best.Miss) (best, kept) = (report, plan.GetCorrection(level));
        }
        plan.Correct(level, kept);
        return best;
    }

    Correction Change(Correction used, LevelReport report)
    {
        double bossPlan = Campaign.IsBoss(level) ? plan.BossSeconds(level) : 0, bossHarmPlan = Campaign.IsBoss(level) ? Parameters.BossHarm : 0;
        var (health, damage) = Change(used.Health, used.Damage, OfFights, (60 * report.Minutes - report.BossSeconds) / (60 * plan.Minutes(level) - bossPlan),
            (report.HealthLost - report.BossHarm) / (plan.HealthLost(level) - bossHarmPlan));
        var changed = used with { Health = health, Damage = damage };
        if (bossPlan == 0 || report.BossSeconds == 0) return changed;
        (health, damage) = Change(used.BossHealth, used.BossDamage, 1, report.BossSeconds / bossPlan, report.BossHarm / bossHarmPlan);
        return changed with { BossHealth = health, BossDamage = damage };
    }

    /// <param name="power">Of the health, for the same share of the seconds.</param>
    /// <param name="seconds">As a share of the plan, like the harm.</param>
    static (double Health, double Damage) Change(double health, double damage, double power, double seconds, double harm)
    {
        double changed = Limit(health * Math.Pow(Step(seconds), power));
        double wanted = damage * Step(harm * Math.Pow(changed / health, OfHarm)), given = Limit(wanted);
        // What the damage can't do any more, shorter or longer fights do.
        return (Limit(changed * Math.Pow(wanted / Math.Clamp(wanted, Least, Most), 1 / OfHarm)), given);
    }

    static double Step(double share) => Math.Abs(share - 1) < Enough ? 1 : Math.Pow(Math.Clamp(1 / Math.Max(share, 0.01), Least, Most), Damping);

    static double Limit(double factor) => Math.Round(Math.Clamp(factor, Least, Most), 2);
}
