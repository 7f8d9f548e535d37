/*
 * Checks what the offers of the store give, how often they can be taken and when they are refused.
 * The constructor brings the player past the level limits and then subscribes to the change
 * signals, which write each gain into _granted as type, amount and source. Tests either call Take,
 * which can refuse, or OnPurchaseComplete, and then compare that list, so the order of the grants
 * matters too.
 */
using Drellix.Game.Tests.PlayerData;

namespace Drellix.Game.Tests.UI.Shop;

public sealed class OfferGrantTests : IDisposable
{
    readonly PlayerRun _run = new();
    readonly List<string> _granted = [];

    public OfferGrantTests()
    {
        while (Player.GetMaxReachedLevel() < 50) Player.CompleteLevel(Player.GetMaxReachedLevel(), LevelDifficulty.Easy, 111);
        // The levels are won before the subscriptions below, so their own rewards do not get into
        // the list.
        Offers = _run.World.Project.Create<IAPManager>();
        Hear<CoinChangedSignal>("Coin");
        Hear<CashChangedSignal>("Cash");
        Hear<EnergyChangedSignal>("Energy");
        // An item number below zero is left out of the text, while zero is written, which is why
        // TuningKit0 ends in a digit.
        _run.World.Project.Signals.Subscribe<SpecialResourceChangedSignal>(signal =>
            _granted.Add($"{signal.type}{(signal.ItemID < 0 ? "" : signal.ItemID)} {signal.ValueChange} ({signal.Where})"));
    }

    IAPManager Offers { get; }

    UserRecordManager Player => _run.Player;

    public void Dispose() => _run.Dispose();

    /// <summary>
    /// The index picks one offer within a kind, here the chapter or the size of the cash pack. The
    /// 200 for cash pack 2 already includes the doubling of a first purchase.
    /// </summary>
    [Theory]
    [InlineData(OfferKind.StarterPack, 0, "Coin 1500 (starter_pack), Cash 160 (starter_pack)")]
    [InlineData(OfferKind.StarterPack2, 0, "Coin 4000 (starter_pack2), Cash 2500 (starter_pack2), Energy 300 (starter_pack2)")]
    [InlineData(OfferKind.AttendancePack, 0, "Cash 400 (attendance_pack)")]
    [InlineData(OfferKind.EquipmentEnhancePack, 0, "PowerCell 500 (equip_enhance_pack), UpgradeCircuit 150 (equip_enhance_pack)")]
    [InlineData(OfferKind.MonthlySpecialCashPack, 0, "Cash 16000 (monthly_cash_pack)")]
    [InlineData(OfferKind.ChapterCompletionPack, 4,
        "Cash 800 (comp_chap_4_pack), UpgradeCircuit 80 (comp_chap_4_pack), PowerCell 80 (comp_chap_4_pack), TuningKit0 35 (comp_chap_4_pack)")]
    [InlineData(OfferKind.CashPack, 2, "Cash 200 (cash_pack_2)")]
    [InlineData(OfferKind.BattlePassSuper, 0, "BattlePassExp0 1000 (battle_pass_mission)")]
    public void An_offer_gives_what_it_lists(OfferKind kind, int index, string granted)
    {
        Offers.Take(new Offer(kind, index));
        Assert.Equal(granted, string.Join(", ", _granted));
    }

    [Fact]
    public void Cash_is_doubled_only_the_first_time()
    {
        // OnPurchaseComplete is called and not Take, since Take would refuse the second purchase
        // of the same pack. The second one still pays, but 100 and not 200.
        for (int i = 0; i < 2; i++) Offers.OnPurchaseComplete(new Offer(OfferKind.CashPack, 2));
        Assert.Equal(["Cash 200 (cash_pack_2)", "Cash 100 (cash_pack_2)"], _granted);
    }

    [Fact]
    public void A_starter_vehicle_that_is_owned_is_paid_for()
    {
        Player.AddVehicleToInventory(VehicleConstants.SENTINEL, 1, "test");
        Offers.Take(new Offer(OfferKind.StarterPack));
        // The compensation has to be the first gain, ahead of the rest of the pack, and the
        // vehicle must not appear twice.
        Assert.Equal("Cash 500 (compensate_vehicle)", _granted[0]);
        Assert.Single(Player.GetVehicles(), vehicle => vehicle.ID == VehicleConstants.SENTINEL);
    }

    [Fact]
    public void The_base_pack_brings_twenty_people_by_name()
    {
        var people = new List<int>();
        _run.World.Project.Signals.Subscribe<BuyBaseExpansionPackSignal>(signal =>
            people.AddRange(signal.resources.Where(record => record.Type == ResourceType.Staff).Select(record => record.ItemID)));
        Offers.Take(new Offer(OfferKind.BaseExpansionPack));
        var staff = _run.World.Project.Resolve<BasementRecordManager>();
        // People are counted by distinct number and only if the base knows them, so a number that
        // was repeated or never added would bring the count below 20.
        Assert.Equal(20, people.Distinct().Count(id => staff.GetStaffWithId(id) is not null));
        Assert.Equal(8600, Player.GetRawFuel());
    }

    [Theory]
    [InlineData(OfferKind.StarterPack, 1)]
    [InlineData(OfferKind.StarterPack2, 1)]
    [InlineData(OfferKind.BaseExpansionPack, 1)]
    [InlineData(OfferKind.AttendancePack, 1)]
    [InlineData(OfferKind.EquipmentEnhancePack, 3)]
    [InlineData(OfferKind.MonthlySpecialCashPack, 1)]
    [InlineData(OfferKind.CashPack, 1)]
    [InlineData(OfferKind.TuningKitPack, 1)]
    [InlineData(OfferKind.BattlePassSuper, 1)]
    public void What_the_player_has_cannot_be_taken_again(OfferKind kind, int allowed)
    {
        // Count calls Take five times and keeps going after a refusal, so a later attempt that
        // wrongly succeeded would show as well.
        Assert.Equal(allowed, Enumerable.Range(0, 5).Count(_ => Offers.Take(new Offer(kind))));
    }

    [Fact]
    public void What_would_not_fit_is_not_taken()
    {
        // The purse is filled until the pack no longer fits. Filling it fires a signal of its own,
        // so the list is cleared before the offer is tried.
        Player.AddCash(123_456_780 - Player.GetCash(), "test");
        _granted.Clear();
        Assert.False(Offers.Take(new Offer(OfferKind.CashPack)));
        Assert.Empty(_granted);
    }

    void Hear<T>(string name) where T : AmountChangedSignal =>
        _run.World.Project.Signals.Subscribe<T>(signal => _granted.Add($"{name} {signal.ValueChange} ({signal.Where})"));
}
