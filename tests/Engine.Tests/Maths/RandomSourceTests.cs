/*
 * Checks weighted picks against scripted draws, and shuffles by counting how often each order
 * comes up.
 */
namespace Drellix.Engine.Tests.Maths;

public class RandomSourceTests
{
    [Fact]
    public void Scripted_draws_decide_picks_by_weight()
    {
        var random = new ScriptedRandom(0, 0.99f, 1, 3.5f, 9);
        float[] weights = [1, 0, 3];
        // The weights add up to 4. Draws 0 and 0.99 fall to the first; 1 already belongs to the
        // third, as the second weighs nothing; 9 lies past the end and gives the last.
        Assert.Equal([0, 0, 2, 2, 2], Enumerable.Range(0, 5).Select(_ => random.Weighted(weights)));
        Assert.Equal((0, -1), (random.Weighted([]), random.Weighted([0, 0], otherwise: -1)));
    }

    [Fact]
    public void A_shuffle_gives_every_order_equally_often()
    {
        var random = new RandomSource(5);
        var counts = new Dictionary<string, int>();
        for (int i = 0; i < 6000; i++)
        {
            char[] letters = ['a', 'b', 'c'];
            random.Shuffle(letters);
            var order = new string(letters);
            counts[order] = counts.GetValueOrDefault(order) + 1;
        }
        Assert.Equal(6, counts.Count);
        // Each order is expected 1000 times in 6000.
        Assert.All(counts.Values, count => Assert.InRange(count, 850, 1150));
    }
}
