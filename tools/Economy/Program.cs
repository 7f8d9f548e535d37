/*
 * Runs one command and returns 0, or prints the help to the error stream and returns 1. Main first
 * builds the world, the tables, the campaign and the plans, whatever the arguments are, because
 * each is made from those before it. The arguments then choose between the report, the rows of one
 * table, the battle list and writing. Only the write command saves tables, through Write.
 */
using Drellix.Engine.Content;
using Drellix.Engine.Scenes;

namespace Drellix.Economy;

/// <summary>
/// Difficulty and economy of the game. It computes with the game's own formulas and tables, and writes what follows from the
/// parameters back into the tables.
/// </summary>
static class Program
{
    const string Help = """
        Economy                 the table per ten levels and the checks
        Economy write [NAME..]  writes what follows from the parameters into the tables
        Economy rows NAME       prints a table as it would be written
        Economy rows battle     prints how much belongs into each level, for those who build them
        """;

    static int Main(string[] arguments)
    {
        using var world = new World();
        string folder = Path.Combine(ContentFolder.Find(), "tables");
        var tables = new GameTables(world, folder);
        var campaign = new Campaign(tables);
        var plans = new TablePlans(folder, tables, campaign, new Corrections(folder));
        switch (arguments)
        {
            case []:
                new Report(tables, campaign).Print();
                return 0;
            // Must stand before the general case for rows, so that battle is never looked up as a
            // table's name.
            case ["rows", "battle"]:
                PrintBattles();
                return 0;
            case ["rows", var name] when TablePlans.Names.Contains(name):
                plans.Plan(name).Print();
                return 0;
            // All is true for an empty list, so write alone takes every table. One unknown name
            // sends the whole command to the help before anything is saved.
            case ["write", .. var names] when names.All(TablePlans.Names.Contains):
                foreach (string name in names.Length > 0 ? names : TablePlans.Names) Write(plans.Plan(name));
                return 0;
            default:
                Console.Error.WriteLine($"{Help}\nNames: {string.Join(" ", TablePlans.Names)}");
                return 1;
        }
    }

    /// <summary>
    /// A table without changes is reported, but its file is left alone.
    /// </summary>
    static void Write(TableFile table)
    {
        if (table.Changes > 0) table.Save();
        Console.WriteLine($"{table.Name}: {table.Changes} of {table.Rows.Count} rows changed");
    }

    static void PrintBattles()
    {
        Console.WriteLine("level,enemies,riflemen,fight_seconds,minutes,boss_seconds");
        for (int level = 0; level <= Parameters.LastLevel; level++)
        {
            double road = Campaign.Road(level);
            int enemies = Curves.Round(Campaign.Enemies(level) * road);
            // Ordinary levels leave the last cell empty, so that each row keeps six columns.
            string boss = Campaign.IsBoss(level) ? $"{Curves.Round(Campaign.BossSeconds(level))}" : "";
            // Starts from the rounded number of enemies, so that the two printed columns agree.
            int riflemen = Curves.Round(enemies * Campaign.Toughness(level));
            int seconds = Curves.Round(Campaign.FightSeconds(level) * road);
            double minutes = Math.Round(Campaign.BattleMinutes(level), 1);
            Console.WriteLine(FormattableString.Invariant($"{level},{enemies},{riflemen},{seconds},{minutes},{boss}"));
        }
    }
}
