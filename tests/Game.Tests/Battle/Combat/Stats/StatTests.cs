/*
 * Checks the arithmetic of a single Stat: the order in which modifiers apply, which of them
 * survive a new base value, and when a cached result is recomputed. The stats are built directly,
 * without a battle or a player.
 */
namespace Drellix.Game.Tests.Battle.Combat.Stats;

public class StatTests
{
    /// <summary>
    /// Flat values come before percentages by default: (100 + 50) * 1.1 * 1.1 = 181.5. PercentAdd
    /// values are summed first, so 10 and 20 give 130. A flat value with order 300 comes after the
    /// percentage: 100 * 1.1 + 10 = 120.
    /// </summary>
    [Theory]
    [InlineData("", 100)]
    [InlineData("PercentAdd 10, PercentAdd 20", 130)]
    [InlineData("PercentMult 10, Flat 50, PercentMult 10", 181.5f)]
    [InlineData("PercentAdd 10, Flat 10, PercentAdd 10", 132)]
    [InlineData("PercentAdd 10 @50, Flat 10, PercentAdd 10", 132)]
    [InlineData("PercentAdd 10, Flat 10 @300", 120)]
    public void Modifiers_apply_by_their_order(string modifiers, float expected)
    {
        var stat = new Stat(100);
        foreach (string each in modifiers.Split(", ", StringSplitOptions.RemoveEmptyEntries))
        {
            // A space followed by @ leaves an empty word between them, so the order is taken from
            // the end of the array and not from index 2.
            string[] words = each.Split(' ', '@');
            var type = Enum.Parse<StatModType>(words[0]);
            stat.AddModifier(new StatModifier(float.Parse(words[1]), type, words.Length > 2 ? int.Parse(words[^1]) : (int)type));
        }
        Assert.Equal(expected, stat.Value, 1e-4f);
    }

    [Fact]
    public void A_new_base_value_drops_the_modifiers_of_the_battle()
    {
        var stat = new Stat(100);
        var fromBattle = new StatModifier(10, StatModType.Flat);
        stat.AddDefaultModifier(new StatModifier(5, StatModType.Flat));
        stat.AddModifier(fromBattle);
        Assert.Equal(115, stat.Value);

        // Init keeps the default modifier and drops the other, 200 + 5, so removing the dropped
        // one returns false. ClearAll then takes the default one too but leaves the new base.
        stat.Init(200);
        Assert.Equal(205, stat.Value);
        Assert.False(stat.RemoveModifier(fromBattle));
        stat.ClearAll();
        Assert.Equal(200, stat.Value);
    }

    [Fact]
    public void A_shared_modifier_changes_each_stat_that_is_marked_and_leaves_one_alone()
    {
        Stat first = new(100), second = new(100);
        var shared = new StatModifier(10, StatModType.Flat);
        first.AddModifier(shared);
        second.AddModifier(shared);
        Assert.Equal((110, 110), (first.Value, second.Value));

        // UpdateValue leaves the 10 in place here, while ForceUpdateValue takes the -5.
        shared.UpdateValue(-5);
        Assert.Equal(10, shared.Value);
        shared.ForceUpdateValue(-5);
        first.MarkDirty();
        // The second stat still answers from its cache, because a modifier does not tell its stats
        // that it has changed. Whoever changes a shared one must call MarkDirty on each stat that
        // holds it.
        Assert.Equal((95, 110), (first.Value, second.Value));
        Assert.True(first.RemoveModifier(shared));
        second.MarkDirty();
        Assert.Equal((100, 95), (first.Value, second.Value));
    }
}
