/*
 * Holds the game's balance to its plan: the tables in the game's folder must equal what TablePlans
 * derives, and simulated squads and players must stay within the limits of that plan. Tests that
 * need the tables open a World, find the folder and build GameTables on it, with a Campaign on top
 * where levels or squads matter. The skill and achievement tests parse a single CSV file instead,
 * and the last one edits a small table in a temporary folder. The game's own files are only read
 * here.
 */
using Drellix.Economy;

namespace Drellix.Game.Tests.Definitions;

public sealed class EconomyTests
{
    /// <summary>When it fails, a formula, a parameter or a planned cell has changed: dotnet run --project tools/Economy -- write</summary>
    [Fact]
    public void The_tables_hold_what_follows_from_the_plan()
    {
        using var world = new World();
        string folder = Tables.FindFolder();
        var tables = new GameTables(world, folder);
        var plans = new TablePlans(folder, tables, new Campaign(tables), new Corrections(folder));
        // Zero is paired with the table's name on both sides, so that a failure tells which table
        // has drifted.
        Assert.All(TablePlans.Names, name => Assert.Equal((name, 0), (name, plans.Plan(name).Changes)));
    }

    /// <summary>Boss 10200 waits at the end of level 14, boss 10300 at that of level 19.</summary>
    [Theory]
    [InlineData("level", "14", "HealthRate", 1.5)]
    [InlineData("level", "14", "DamageRate", 0.8)]
    [InlineData("level", "15", "DamageRate", 1)]
    [InlineData("boss", "10200", "Hp", 1.2)]
    [InlineData("boss", "10201", "Damage", 0.6)]
    [InlineData("boss", "10301", "Damage", 1)]
    public void What_play_has_shown_changes_its_level_and_the_boss_there(string table, string id, string column, double factor)
    {
        using var world = new World();
        string folder = Tables.FindFolder();
        var tables = new GameTables(world, folder);
        // Level 14 begins with an empty correction, so that the first reading of the cell is the
        // uncorrected plan. The plans hold this same object and see the entry that is exchanged
        // below.
        var corrections = new Corrections(folder) { [14] = new Correction() };
        var plans = new TablePlans(folder, tables, new Campaign(tables), corrections);
        double planned = Cell();
        corrections[14] = new Correction(1.5, 0.8, 1.2, 0.6);
        // A ratio is compared, so the test does not depend on the planned values themselves.
        // HealthRate of level 14 must grow 1.5 times within 0.03, while a factor of 1 for level 15
        // and boss 10301 shows that the correction does not spread to neighbours.
        Assert.Equal(factor, Cell() / planned, 0.03);

        double Cell() => plans.Plan(table).Rows.First(row => row["ID"] == id).Number(column);
    }

    /// <summary>The last one asks for more than who has just won the campaign has. Power counts with the bonuses of that moment.</summary>
    [Theory]
    [InlineData(3)]
    [InlineData(50)]
    [InlineData(149)]
    public void Who_comes_back_for_a_harder_level_has_the_power_that_it_asks_for(int level)
    {
        using var world = new World();
        var campaign = new Campaign(new GameTables(world, Tables.FindFolder()));
        // A squad that comes back for Normal must reach 95 % of what Normal asks, but may not
        // exceed what Hard asks, or the harder step would be no step. Hard itself has just the
        // lower limit.
        Assert.InRange(Power(LevelDifficulty.Normal), 0.95 * campaign[level].PowNormal, campaign[level].PowHard);
        Assert.InRange(Power(LevelDifficulty.Hard), 0.95 * campaign[level].PowHard, double.MaxValue);

        double Power(LevelDifficulty difficulty) => campaign.SquadPower(campaign.ExpectedSquad(level, difficulty), Parameters.LastLevel);
    }

    /// <summary>Nobody pays for what the shop offers, so it must not take the place of playing.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Who_takes_every_offer_is_hardly_ahead_of_the_plan(bool saves)
    {
        using var world = new World();
        var tables = new GameTables(world, Tables.FindFolder());
        var campaign = new Campaign(tables);
        // Both lives share tables and campaign and differ only in the offers, so a lead in vehicle
        // level can come from nothing else.
        var planned = new PlayerLife(tables, campaign).Play().Log;
        var taker = new PlayerLife(tables, campaign, offers: new FreeOffers(tables, saves)).Play().Log;
        Assert.All(Report.Milestones, level => Assert.InRange(taker[level].VehicleLevel, 0, Parameters.LeadOfOffers * planned[level].VehicleLevel));
    }

    [Fact]
    public void No_level_of_a_skill_is_sold_that_changes_nothing()
    {
        var skills = new PlayerSkillBlueprint().Fill(File.ReadAllText(Path.Combine(Tables.FindFolder(), "PlayerSkills.csv")));
        // Values are indexed from level 0 and costs lead from one level to the next: two costs
        // need the values 0, 1 and 2. One stat that changes is enough for a level to be worth its
        // price.
        foreach (var passive in skills.Values.SelectMany(static vehicle => vehicle.SkillLevelCollection))
            for (int level = 1; level <= passive.UpgradeCost.Length; level++)
                Assert.Contains(passive.PassiveStats, stat => stat.BuffValues[level] != stat.BuffValues[level - 1]);
    }

    [Fact]
    public void No_achievement_asks_for_a_longer_combo_than_a_level_has_enemies()
    {
        var achievements = new AchievementBlueprint().Fill(File.ReadAllText(Path.Combine(Tables.FindFolder(), "Achievement.csv")));
        var steps = achievements.Values.First(static row => row.TaskType == TaskType.Combo).LevelRecords.Values;
        // The range runs from level 0 up to and including LastLevel, hence the + 1. The longest
        // combo is measured against the level with the most enemies.
        Assert.InRange(steps.Max(static step => step.MaxProgress), 1, Enumerable.Range(0, Parameters.LastLevel + 1).Max(Campaign.Enemies));
    }

    [Fact]
    public void Writing_a_cell_leaves_all_else_as_it_was()
    {
        string folder = Directory.CreateTempSubdirectory().FullName, path = Path.Combine(folder, "T.csv");
        // Holds what a careless writer would lose: a comment line, doubled quotes, a comma inside
        // quotes and a row without an ID.
        File.WriteAllText(path, "ID,Name,Reward,Level\n# A, \"b\"\n1,\"say \"\"a, b\"\"\",\"Coin:0:1,Vehicle:3:1\",0\n,,Coin:0:2,1\n");
        var table = new TableFile(folder, "T");
        table.Rows[0].Set("Reward", ("Coin", 50));
        // This cell is 1 already, so setting it counts as no change and Changes stays at 1. The
        // comment line is no row, which makes this the row with the empty ID.
        table.Rows[1].Set("Level", 1);
        Assert.Equal(1, table.Changes);
        table.Save();
        Assert.Equal("ID,Name,Reward,Level\n# A, \"b\"\n1,\"say \"\"a, b\"\"\",\"Coin:0:50,Vehicle:3:1\",0\n,,Coin:0:2,1\n", File.ReadAllText(path));
        Directory.Delete(folder, true);
    }
}
