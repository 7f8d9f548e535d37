/*
 * Checks the rolling of values and the numbering of actions. The world gets a scripted random
 * source that hands out its numbers in order, so the calls in the roll test must keep their
 * sequence.
 */
using Drellix.Engine.Tests;

namespace Drellix.Game.Tests.App.Services;

public sealed class RollServicesTests : IDisposable
{
    readonly World _world = new() { Random = new ScriptedRandom(9, 9.2f, 11, 50, 2) };

    public void Dispose() => _world.Dispose();

    [Fact]
    public void Rolls_spread_values_and_raise_them()
    {
        // Draws 9, 9.2 and 11; the 9.2 comes out as 10, so fractions are rounded up.
        Assert.Equal([9, 10, 11], Enumerable.Range(0, 3).Select(_ => RollServices.RandomValueFromRoll(10)));
        Assert.Equal(20, RollServices.RandomValueFromRoll(10, 100, 200));
        Assert.Equal(50, RollServices.GetRolledValue(50, 0));
        // The roll is a percentage, 50 * 1.2 = 60, but a roll of 0 leaves the value as it is.
        Assert.Equal(60, RollServices.GetRolledValue(50, 120), 1e-4f);
        // The last scripted draw, 2, picks the third value, 30.
        var stat = RollServices.CreateRollStat(7, [10, 20, 30], true);
        Assert.Equal((7, 30, true, false), (stat.ID, stat.Value, stat.Available, stat.Locked));
    }

    [Theory]
    [InlineData(15, 0, true)]
    [InlineData(59, 2, true)]
    [InlineData(59, 1, false)]
    [InlineData(60, 2, false)]
    [InlineData(240, 0, false)]
    [InlineData(5, -1, false)]
    public void An_action_knows_its_own_children(long action, long parent, bool isChild)
    {
        Assert.Equal(isChild, ActionServices.IsNextActionGeneration(action, parent));
        // Accepted pairs are also looked up among the generated IDs, so that the check and the
        // generator cannot drift apart.
        if (isChild)
            Assert.Contains(action, Enumerable.Range(0, ActionServices.ACTION_CAPACITY).Select(index => ActionServices.NextActionGenerationID(parent, index)));
    }
}
