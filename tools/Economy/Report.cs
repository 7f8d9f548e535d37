/*
 * Prints the effect of the parameters as a Markdown table and some lines of checks. Print lets an
 * average player live through the campaign once, and takes from his Log both the rows and the
 * measure for players who accept offers. Row sets what the campaign plans for a level beside what
 * that player had when he won it. PrintLife simulates a new life for each skill. Levels count from
 * 0 in the code, while the headings count from 1.
 */
using System.Globalization;

namespace Drellix.Economy;

/// <summary>Shows what the parameters lead to: a row for every ten levels, and the weeks of players of different skill.</summary>
sealed class Report(GameTables tables, Campaign campaign)
{
    const string OneDecimalOrTwo = "0.0#";

    /// <summary>
    /// Row yields its cells in just this order, so a new column needs a change at the same place in
    /// both.
    /// </summary>
    static readonly string[] _columns =
    [
        "level", "day", "vehicle", "made for", "HealthRate", "DamageRate", "CoinRate", "PowEasy", "kill rifleman s", "kill tank s", "boss s", "die standing s",
        "die moving s", "run min", "run coins", "price of next level", "longest wait min", "won at Normal",
    ];

    /// <summary>Levels at which players are compared.</summary>
    public static int[] Milestones { get; } = [9, 29, 59, 99, 149];

    public void Print()
    {
        var player = new PlayerLife(tables, campaign).Play();
        Print(_columns);
        Console.WriteLine("|" + string.Concat(Enumerable.Repeat("---|", _columns.Length)));
        // Shows levels 0, 9, 19, 29 and so on, which are the first, tenth, twentieth and thirtieth
        // to a player. Indexing Log throws if the player never won one of them.
        for (int level = 0; level <= Parameters.LastLevel; level += level == 0 ? 9 : 10) Print([.. Row(level, player.Log[level])]);

        Console.WriteLine("\nskill, minutes to level 10, days to levels 20, 50, 100, 150, longest minutes between new levels, reruns");
        foreach (double skill in new[] { 0.8, 0.9, 1.0, 1.1, 1.25 }) PrintLife(skill);

        Console.WriteLine("\nbest vehicle of who takes every offer, against the plan, when levels 10, 30, 60, 100, 150 are won");
        foreach (bool saves in new[] { false, true })
        {
            // Each life needs its own FreeOffers, which remembers the packages and account levels
            // already taken.
            var taker = new PlayerLife(tables, campaign, offers: new FreeOffers(tables, saves)).Play();
            var levels = Milestones.Select(level => $"{taker.Log[level].VehicleLevel}/{player.Log[level].VehicleLevel}");
            Console.WriteLine($"{(saves ? "saves for the best exchange" : "exchanges cash at once")}: {string.Join(" ", levels)}");
        }

        var full = Enumerable.Range(0, 3).Select(_ => player.MakeComplete());
        // At 1 the complete squad has just the power that the last level asks for at Hard.
        double strength = (double)campaign.SquadPower(full, Parameters.LastLevel) / campaign[Parameters.LastLevel].PowHard;
        Console.WriteLine($"\nfull squad against the last level at Hard: {Text(strength, 2)}");
        // Missions add to Minutes but not to Plays, so this is the energy of campaign battles
        // alone, averaged over the whole life.
        Console.WriteLine($"energy a day: {Text(player.Plays / player.Minutes * Parameters.MinutesPerDay * tables.Settings.EnergyPerPlay, 0)} spent");
        // Bosses are left out; of the others, the highest coin value at the last level's rate is
        // set beside the game's limit for the reader to compare.
        int dearest = tables.Enemies.Where(enemy => !BattleScaling.IsBoss(enemy.ID))
            .Max(enemy => BattleScaling.ScaleCoin(enemy.Coin, LevelDifficulty.Hard, (float)campaign[Parameters.LastLevel].CoinRate));
        Console.WriteLine($"dearest coin piece at Hard: {dearest} (limit {GameServices.MAX_COIN_VALUE})");
    }

    IEnumerable<string> Row(int level, PlayerLife.Entry entry)
    {
        var row = campaign[level];
        // SecondsToKill below divides by this dps, so the kill times belong to the campaign's
        // vehicle for the level, not to the simulated player's.
        var vehicle = campaign.FirstVehicle(level, out float dps);
        yield return $"{level}";
        yield return Text(entry.Minutes / Parameters.MinutesPerDay, 1);
        // The level that the player really had, followed by the one the campaign expects of the
        // first vehicle; a gap between them shows that the plan and the simulated purchases drift
        // apart.
        yield return $"{entry.VehicleLevel}";
        yield return $"{campaign.ExpectedSquad(level)[0].Level}";
        yield return Number(row.HealthRate);
        yield return Number(row.DamageRate);
        yield return row.CoinRate.ToString(OneDecimalOrTwo, CultureInfo.InvariantCulture);
        yield return $"{row.PowEasy}";
        yield return Number(Math.Round(SecondsToKill(tables.Rifleman), 2));
        yield return Text(SecondsToKill(tables.LightTank), 1);
        yield return Campaign.IsBoss(level) ? Text(Campaign.BossSeconds(level), 0) : "-";
        // Health is divided by the defence rate, then by four times the damage per second of a
        // rifleman at this level's DamageRate.
        yield return Text(vehicle.maxHealth.Value / GameServices.CalculateDefRate(0, vehicle.defense.Value) / 4 / campaign.RiflemanDps(row.DamageRate), 0);
        // Seconds of fighting per bar of health: a fight of 60 seconds that costs half a bar gives
        // 120.
        yield return Text(Campaign.FightSeconds(level) / campaign.HealthLost(level), 0);
        yield return Text(Campaign.BattleMinutes(level), 1);
        yield return Text(Campaign.RunCoins(level), 0);
        yield return $"{Curves.VehiclePrice(entry.VehicleLevel)}";
        yield return Text(entry.LongestWait, 0);
        yield return $"{entry.WonAtNormal}";

        // The defence rate raises the scaled health to what the gun must deal: 100 health at a
        // rate of 0.5 and 50 dps take 4 seconds.
        double SecondsToKill(EnemyRecord enemy) =>
            BattleScaling.Scale(enemy.Hp, LevelDifficulty.Easy, (float)row.HealthRate) / GameServices.CalculateDefRate(0, enemy.Def) / dps;
    }

    void PrintLife(double skill)
    {
        var life = new PlayerLife(tables, campaign, skill).Play();
        // Needs an entry for each level, so a life that ended before the last win throws here.
        double[] times = [.. Enumerable.Range(0, Parameters.LastLevel + 1).Select(level => life.Log[level].Minutes)];
        string days = string.Join(" ", new[] { 19, 49, 99, 149 }.Select(level => Text(times[level] / Parameters.MinutesPerDay, 1)));
        // Pairs each win with the next one. Times of 10, 25 and 30 minutes give gaps of 15 and 5,
        // so 15 is printed; the time before the first win isn't included.
        double longest = times.Zip(times.Skip(1), (before, after) => after - before).Max();
        Console.WriteLine($"{skill.ToString(OneDecimalOrTwo, CultureInfo.InvariantCulture)}: {Text(times[9], 0)}; {days} ; {Text(longest, 0)}; {life.Reruns}");
    }

    static void Print(string[] cells) => Console.WriteLine($"|{string.Join("|", cells)}|");

    static string Number(double value) => value.ToString(CultureInfo.InvariantCulture);

    /// <summary>
    /// Keeps trailing zeros, so 2 with one digit becomes 2.0. Halves round to the even neighbour:
    /// 2.5 without digits becomes 2.
    /// </summary>
    static string Text(double value, int digits) => Math.Round(value, digits).ToString("F" + digits, CultureInfo.InvariantCulture);
}
