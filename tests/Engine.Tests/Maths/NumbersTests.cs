/*
 * Checks that number lists, ranges and curves refuse values that are not finite, among them 1e999,
 * which is too large, while ordinary exponents still pass.
 */
namespace Drellix.Engine.Tests.Maths;

public class NumbersTests
{
    [Theory]
    [InlineData("NaN")]
    [InlineData("1e999")]
    [InlineData("-Infinity")]
    public void Content_has_only_finite_numbers(string text)
    {
        Assert.False(Numbers.TryReadAll($"1 {text}", out _));
        Assert.False(Between.TryParse($"0 {text}", out _));
        Assert.False(Curve.TryParse($"0 1, 1 {text}", out _));
        Assert.True(Numbers.TryReadAll("1 -2.5e3", out float[] numbers));
        Assert.Equal([1, -2500], numbers);
    }
}
