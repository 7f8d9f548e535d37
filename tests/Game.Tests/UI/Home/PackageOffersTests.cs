/*
 * Feeds small lists of packs to PackageOffers.Choose with a fixed random seed, so that each run
 * gives the same offers.
 */
namespace Drellix.Game.Tests.UI.Home;

public sealed class PackageOffersTests
{
    [Fact]
    public void Offers_come_urgent_first_and_once_for_each_package()
    {
        IAPRecordModel[] normal = [new(3, 1, false), new(3, 4, false), new(5, 0, false)];
        // Sorted first, as the order among offers that are not urgent is left open.
        Assert.Equal([(3, 4), (5, 0)], Choose(normal).Order());
        // Not sorted: the urgent one must stand first.
        Assert.Equal([(6, 2), (5, 0)], Choose([new(6, 1, true), new(6, 2, true), new(5, 0, false)]));
        // The package of the urgent offer does not come again.
        Assert.Equal([(3, 9), (5, 0)], Choose([.. normal, new(3, 9, true)]));
        Assert.Empty(Choose([]));
    }

    static List<(int, int)> Choose(IAPRecordModel[] packs) => PackageOffers.Choose(packs, 2, new RandomSource(1));
}
