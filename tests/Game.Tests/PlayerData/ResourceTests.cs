/*
 * Tests how the player's resources are added, spent, compared and divided, and what is told about
 * it. The tests write the starting amount straight into the record, which passes by the limits and
 * the signals, and then call the player's methods. A refused change must leave the amount as it
 * was and fire no signal.
 */
namespace Drellix.Game.Tests.PlayerData;

public sealed class ResourceTests : IDisposable
{
    readonly PlayerRun _run = new();

    UserRecordManager Player => _run.Player;

    public void Dispose() => _run.Dispose();

    /// <summary>
    /// 123456700 + 88 is the most that is accepted. With 89 the whole addition is refused, not cut
    /// down to fit. Adding int.MaxValue to 5 would overflow an int and is refused too, as are zero
    /// and negative amounts.
    /// </summary>
    [Theory]
    [InlineData(100, 50, 150)]
    [InlineData(100, 0, 100)]
    [InlineData(100, -5, 100)]
    [InlineData(123456700, 88, 123456788)]
    [InlineData(123456700, 89, 123456700)]
    [InlineData(5, int.MaxValue, 5)]
    public void Whole_amounts_grow_up_to_their_limit(int before, int added, int after)
    {
        _run.Data.Resource.Gold = before;
        var heard = _run.Hear<CoinChangedSignal>(signal => $"{signal.ValueChange} {signal.Where} {signal.Details}");
        Player.AddCoin(added, "daily_task", "3 Win");
        Assert.Equal(after, Player.GetCoin());
        Assert.Equal(after == before ? [] : [$"{added} daily_task 3 Win"], heard);
    }

    /// <summary>
    /// Everything may be spent, down to 0. An amount above the limit, such as 200000000, cannot be
    /// spent from at all, but it is not lowered either.
    /// </summary>
    [Theory]
    [InlineData(10, 10, true, 0)]
    [InlineData(10, 11, false, 10)]
    [InlineData(0, 1, false, 0)]
    [InlineData(10, 0, false, 10)]
    [InlineData(10, -1, false, 10)]
    [InlineData(200000000, 1, false, 200000000)]
    public void Only_what_is_there_can_be_spent(int before, int spent, bool isSpent, int after)
    {
        _run.Data.Resource.Cash = before;
        var heard = _run.Hear<CashChangedSignal>(signal => $"{signal.ValueChange}");
        Assert.Equal(isSpent, Player.MinusCash(spent, "revive"));
        Assert.Equal(after, Player.GetCash());
        // The signal carries the change with its sign, so spending 10 is told as -10.
        Assert.Equal(isSpent ? [$"{-spent}"] : [], heard);
    }

    /// <summary>
    /// Floats of this size lie 8 apart. 123456000 + 700 becomes 123456704, and the expected value
    /// is rounded the same way because it is also added as floats. 123456792 is refused. NaN has to
    /// be turned away explicitly or by a comparison that is false for it.
    /// </summary>
    [Theory]
    [InlineData(123456000, 700, true)]
    [InlineData(123456000, 792, false)]
    [InlineData(5, float.NaN, false)]
    [InlineData(5, 0, false)]
    public void Fractions_stay_below_their_limit(float before, float added, bool isAdded)
    {
        _run.Data.Resource.Fuel = before;
        Player.AddFuel(added, "factory");
        Assert.Equal(isAdded ? before + added : before, Player.GetFuel());
    }

    [Fact]
    public void Every_kind_is_read_granted_and_spent_alike()
    {
        var special = _run.Hear<SpecialResourceChangedSignal>(signal => $"{signal.type} {signal.ItemID} {signal.ValueChange}");
        foreach (var type in Enum.GetValues<ResourceType>())
        {
            // The kinds that are plain amounts. A new kind that sorts before Vehicle is tested by
            // itself; one that comes later is skipped until it is named here.
            bool isAmount = type is < ResourceType.Vehicle or ResourceType.TuningKit or ResourceType.LimitBreakHammer or ResourceType.SupplyTicket
                or ResourceType.PowerCell or ResourceType.UpgradeCircuit or ResourceType.BattleMedal;
            if (!isAmount) continue;
            // Item 4 is passed for every kind, and 9 added less 2 spent leaves 7 more. Supply
            // tickets have no items, so their signal says -1 below, while weapon shards keep the
            // 4.
            int before = Player.GetResourceWithType(type, 4);
            Player.AddResourceWithType(type, 4, 9, 0, "test");
            Player.MinusResourceWithType(type, 4, 2, "test");
            Assert.Equal(before + 7, Player.GetResourceWithType(type, 4));
        }
        Assert.Contains("SupplyTicket -1 9", special);
        Assert.Contains("WeaponShard 4 -2", special);
        Assert.False(Player.MinusWeaponShard(1, 7, "test"));
        Assert.Equal(0, Player.GetWeaponShard()[7]);
    }

    [Fact]
    public void Costs_of_one_kind_count_together()
    {
        (_run.Data.Resource.Gold, _run.Data.Resource.Cash) = (100, 3);
        ResourceRecord half = new(ResourceType.Coin, 0, 60);
        Assert.True(Player.IsEnoughResource(half));
        // Each cost alone could be paid from 100, but 60 + 60 cannot. The cost at which the sum
        // goes too far is handed out as missing, not the first of its kind.
        Assert.False(Player.IsEnoughResource([half, new(ResourceType.Coin, -1, 60)], out var missing));
        Assert.Equal(new(ResourceType.Coin, -1, 60), missing);
        Assert.False(Player.IsEnoughResource([half, new(ResourceType.Cash, 0, 5)], out missing));
        Assert.Equal(new(ResourceType.Cash, 0, 5), missing);
        // A cost of 0 is met even by a player who has none of it, and missing is then the default.
        Assert.True(Player.IsEnoughResource([half, new(ResourceType.Cash, 0, 3), new(ResourceType.WeaponShard, 1, 0)], out missing));
        Assert.Equal(default, missing);
    }

    /// <summary>
    /// 1001 / 20 is 50.05 and becomes 51. With fewer coins than the factor, as with 19 and 20,
    /// nothing is divided: rounding up would have left 1. The result is false whenever the amount
    /// stays the same.
    /// </summary>
    [Theory]
    [InlineData(1000, 20, 50)]
    [InlineData(1001, 20, 51)]
    [InlineData(19, 20, 19)]
    [InlineData(1000, 1, 1000)]
    public void Coins_are_divided_rounding_up(int before, float factor, int after)
    {
        _run.Data.Resource.Gold = before;
        Assert.Equal(after != before, Player.DivideCoin(factor, "compensate", "divide"));
        Assert.Equal(after, Player.GetCoin());
    }
}
