/*
 * Checks the formulas and draws of GameServices at their edges: damage rolls, defence, power,
 * weighted choice and Roman numerals. Tests that draw first create a World with a chosen Random,
 * since the static methods take their numbers from it.
 */
using Drellix.Engine.Tests;

namespace Drellix.Game.Tests.Battle.Combat;

public sealed class GameServicesTests
{
    /// <summary>The draws: where between 90 and 110 % the damage lies, and which of 100 the critical one must stay below.</summary>
    [Theory]
    [InlineData(90, 9, 10.9f, 180, DamageType.Critical)]
    [InlineData(90.5f, 10, 10.9f, 91, DamageType.Normal)]
    [InlineData(110, 0, 0, 110, DamageType.Normal)]
    public void Shots_roll_their_damage(float roll, float critical, float critChance, float expected, DamageType type)
    {
        // The first draw scales 100, so 90 gives 90, and a critical hit doubles it to 180. A
        // chance of 10.9 lets 9 through but not 10, and 90.5 becomes 91.
        using var world = new World { Random = new ScriptedRandom(roll, critical) };
        Assert.Equal((expected, type), (GameServices.CalculateDamage(100, 1, critChance, 2, out var rolled), rolled));
    }

    [Fact]
    public void Power_doubles_with_health_and_damage()
    {
        Assert.Equal(0.1453f, GameServices.GetDamageReductionFromDef(100), 1e-4f);
        Assert.Equal((0, 0), (GameServices.GetDamageReductionFromDef(0), GameServices.CalculateDefRate(100, 50)));
        Assert.Equal(0, GameServices.CalculateDefRate(120, 50));
        float one = GameServices.CalculatePower(1000, 100, 105);
        // Health and damage double while the middle value stays at 100.
        Assert.Equal(2 * one, GameServices.CalculatePower(2000, 100, 210), 0.01f);
        Assert.Equal(0, GameServices.CalculateDPS(100, 5, 2, critMult: 1, 50, 1));
    }

    [Fact]
    public void Weights_of_zero_are_never_drawn()
    {
        // The fixed seed makes the 200 draws the same in each run.
        using var world = new World { Random = new RandomSource(5) };
        for (int i = 0; i < 200; i++)
        {
            Assert.NotEqual(1, GameServices.RandomIndexFromRates([1, 0, 1]));
            Assert.NotEqual(1, GameServices.GetIndexFromWeightRandom([1, 0, 1]));
        }
        // Nothing to draw from gives -1 here, but 0 from RandomFromRatioValues.
        Assert.Equal(-1, GameServices.GetIndexFromWeightRandom([]));
        Assert.Equal((0, 7), (GameServices.RandomFromRatioValues(Array.Empty<RatioValueInt>()), GameServices.RandomFromRatioValues([new RatioValueInt(1, 7)])));
    }

    /// <summary>
    /// The flag adds one before the conversion, so 3 gives IV. 3999 then becomes 4000, which like 0
    /// has no numeral and gives an empty text.
    /// </summary>
    [Theory]
    [InlineData(3999, false, "MMMCMXCIX")]
    [InlineData(3999, true, "")]
    [InlineData(0, false, "")]
    [InlineData(3, true, "IV")]
    public void Numerals_are_roman(int number, bool extraOne, string expected) => Assert.Equal(expected, GameServices.ToRoman(number, extraOne));
}
