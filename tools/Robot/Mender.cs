namespace Drellix.Robot;

/// <summary>Brings levels back to plan by the health and damage of their enemies, as far as these can do it.</summary>
/// <param name="play">Plays these levels, with the corrections as they stand.</param>
sealed class Mender(LevelPlan plan, Func<List<int>, Sortie, List<LevelReport>> play)
{
    /// <summary>Who misses the plan by less is left alone.</summary>
    const double Near = 0.1;

    readonly Dictionary<int, (Experience Road, Experience Boss)> _experiences = [];

    /// <summary>Each time with other seeds, or a level would be mended for a few lucky ones.</summary>
    /// <returns>The sortie with seeds that nothing of this has seen.</returns>
    public Sortie Mend(List<int> levels, int runs, Sortie sortie)
    {
        for (int left = sortie.Mendings; left > 0 && levels.Count > 0; left--)
        {
            levels = [.. play(levels, sortie).Where(Correct).Select(static report => report.Level)];
            plan.Save();
            sortie = sortie with { Seed = sortie.Seed + runs };
        }
        return sortie;
    }

    /// <returns>False when it is left as it is.</returns>
    bool Correct(LevelReport report)
    {
        if (report.Miss < Near) return false;
        int level = report.Level;
        if (!_experiences.TryGetValue(level, out var known)) _experiences[level] = known = (new Experience(0.6), new Experience(1));
        double bossSeconds = Campaign.IsBoss(level) ? plan.BossSeconds(level) : 0;
        // Lost battles have no harm of their own here, so their share counts on top. Road and boss share the rest: each alone is mostly chance.
        double harm = report.HealthLost / plan.HealthLost(level) * (1 + report.Lost);
        var used = plan.GetCorrection(level);
        var (health, damage) = known.Road.Learn(used.Health, used.Damage,
            (60 * report.Minutes - report.BossSeconds) / (60 * plan.Minutes(level) - bossSeconds), harm);
        var changed = used with { Health = health, Damage = damage };
        if (bossSeconds > 0 && report.BossSeconds > 0)
        {
            (health, damage) = known.Boss.Learn(used.BossHealth, used.BossDamage, report.BossSeconds / bossSeconds, harm);
            changed = changed with { BossHealth = health, BossDamage = damage };
        }
        plan.Correct(level, changed);
        return changed != used;
    }
}
