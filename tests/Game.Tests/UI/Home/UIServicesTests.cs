/*
 * Checks the texts that UIServices makes from amounts, resources and stats, and how it joins
 * rewards of one kind.
 */
namespace Drellix.Game.Tests.UI.Home;

public class UIServicesTests
{
    /// <summary>
    /// Thousands are shortened only when the flag is set, millions in either case. Two decimals are
    /// kept at most, so 1234 becomes 1.23k, and negative amounts stay in full.
    /// </summary>
    [Theory]
    [InlineData(999, true, "999")]
    [InlineData(1000, false, "1000")]
    [InlineData(1000, true, "1k")]
    [InlineData(1234, true, "1.23k")]
    [InlineData(999999, false, "999999")]
    [InlineData(1500000, false, "1.5M")]
    [InlineData(2147483647, true, "2.15B")]
    [InlineData(-5000, true, "-5000")]
    public void Amounts_are_short(int amount, bool thousand, string shown) => Assert.Equal(shown, UIServices.ConvertCurrency(amount, thousand));

    [Fact]
    public void Resources_stand_in_texts_as_icon_and_amount()
    {
        Assert.Equal("<sprite=4>3", UIServices.ToResourceText(new ResourceRecord { Type = ResourceType.WeaponShard, ItemID = 2, Amount = 3 }));
        Assert.Equal("<sprite=27>250000", UIServices.ToResourceText(new ResourceRecord { Type = ResourceType.Coin, Amount = 250000 }));
        Assert.Equal("<sprite=2>15\n", UIServices.GetTextResource(new ResourceRecord { Type = ResourceType.Cash, Amount = 15 }));
        // Having exactly as much as needed already takes the second colour.
        Assert.Equal("<color=#FA534A>4</color>/5 <color=#50D3F3>5</color>/5", $"{UIServices.ToTextCompare(4, 5)} {UIServices.ToTextCompare(5, 5)}");
    }

    /// <summary>
    /// Bounds carry the unit but no sign. An empty value or an unknown unit gives an empty text.
    /// </summary>
    [Theory]
    [InlineData("12", UnitType.PercentMinus, "-12%", "12%")]
    [InlineData("12", UnitType.FlatAdd, "+12", "12")]
    [InlineData("", UnitType.Percent, "", "")]
    [InlineData("12", (UnitType)9, "", "")]
    public void Stats_carry_the_signs_of_their_unit(string value, UnitType unit, string shown, string bound) =>
        Assert.Equal((shown, bound), (UIServices.GetUnitValueAsString(value, unit), UIServices.GetUnitMinMaxValueAsString(value, unit)));

    [Fact]
    public void Rewards_of_one_kind_become_one()
    {
        // A record without a type counts as Coin, the default, so 100 and 50 make 150.
        ResourceRecord[] rewards = [new() { Amount = 100 }, new() { Type = ResourceType.Staff, Amount = 1 }, new() { Amount = 50 }];
        Assert.Equal("Staff 1, Coin 150", Show(UIServices.Combine(rewards, showAmount: true, forceStaffFirst: true)));
        // Without amounts each record gets -1, and the kinds keep the order in which they first
        // came.
        Assert.Equal("Coin -1, Staff -1", Show(UIServices.Combine(rewards, showAmount: false, forceStaffFirst: false)));

        static string Show(ResourceRecord[] records) => string.Join(", ", records.Select(record => $"{record.Type} {record.Amount}"));
    }
}
