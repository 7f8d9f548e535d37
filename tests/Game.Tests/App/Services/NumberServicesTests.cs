/*
 * Checks that large floats are shortened to two decimals and a suffix.
 */
namespace Drellix.Game.Tests.App.Services;

public class NumberServicesTests
{
    /// <summary>
    /// Numbers are rounded down, not to the nearest: 999.9 gives 999, and -999.5 becomes -1000 and
    /// so "-1.00 K".
    /// </summary>
    [Theory]
    [InlineData(0, "0")]
    [InlineData(-5, "-5")]
    [InlineData(999.9f, "999")]
    [InlineData(-999.5f, "-1.00 K")]
    [InlineData(1005, "1.00 K")]
    [InlineData(1234, "1.23 K")]
    [InlineData(999_999, "999.99 K")]
    [InlineData(1_000_000, "1.00 M")]
    [InlineData(12_345_678, "12.34 M")]
    [InlineData(999_999_936, "999.99 M")]
    [InlineData(2.5e12f, "2.50 T")]
    public void Large_numbers_are_cut_short(float number, string text) => Assert.Equal(text, NumberServices.ToStringScientific(number));
}
