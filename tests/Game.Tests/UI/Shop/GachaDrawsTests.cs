/*
 * Checks draws from the staff and attachment banners: which payment is chosen, what is taken, what
 * is granted and how often each reward comes up. SetUp fixes the purse, MakeDraws builds the
 * object under test around the services of the run, and Draw collects the rewards shown in _drawn.
 * That list ends with the extra reward of the banner, after the draws themselves. The last test
 * calls the draw methods of the record managers directly, to compare a large sample with the
 * table.
 */
using Drellix.Game.Tests.Net;
using Drellix.Game.Tests.PlayerData;

namespace Drellix.Game.Tests.UI.Shop;

public sealed class GachaDrawsTests : IDisposable
{
    const int Staff = GachaDraws.StaffBanner, Parts = GachaDraws.AttachmentBanner;

    readonly PlayerRun _run = new();
    readonly List<DrawnReward> _drawn = [];

    /// <summary>
    /// No test here subscribes to this signal, so it is declared as optional before any draws are
    /// made.
    /// </summary>
    public GachaDrawsTests() => _run.World.Project.Signals.Declare<RefreshVisualGachaButton>(optional: true);

    UserRecordManager Player => _run.Player;

    BasementRecordManager Base => Get<BasementRecordManager>();

    GachaBlueprint Banners => Get<GachaBlueprint>();

    public void Dispose() => _run.Dispose();

    /// <summary>What the player has, and what a draw of one and of ten would take.</summary>
    [Theory]
    [InlineData(10, 0, 0, "Money Free")]
    [InlineData(10, 1, 0, "Ticket Free")]
    [InlineData(0, 0, 5000, "Money Money")]
    [InlineData(0, 9, 5000, "Ticket Money")]
    [InlineData(0, 10, 5000, "Ticket Ticket")]
    public void Free_draws_go_first_then_tickets_then_money(int free, int tickets, int cash, string expected)
    {
        SetUp(free, tickets, cash);
        var draws = MakeDraws();
        // Free spins pay for ten attachments and not for one of the staff, whatever the field in
        // SetUp is called: with 10 free and nothing else, the single draw still asks for money.
        Assert.Equal(expected, $"{draws.GetPrice(Staff, 1).Payment} {draws.GetPrice(Parts, 10).Payment}");
    }

    /// <summary>
    /// One draw costs 800 cash and ten cost 7200. Tickets pay for a whole draw or not at all: with
    /// 9 of them, ten draws take 7200 of the 8000 and leave the tickets alone.
    /// </summary>
    [Theory]
    [InlineData(Parts, 10, 10, 0, 0, 0, 0)]
    [InlineData(Staff, 1, 0, 3, 100, 2, 100)]
    [InlineData(Parts, 10, 0, 12, 100, 2, 100)]
    [InlineData(Parts, 10, 0, 9, 8000, 9, 800)]
    [InlineData(Staff, 1, 0, 0, 1000, 0, 200)]
    public void A_draw_is_paid_once_and_gives_all_that_it_shows(int banner, int times, int free, int tickets, int cash, int ticketsLeft, int cashLeft)
    {
        SetUp(free, tickets, cash);
        int owned = Owned();
        Assert.True(Draw(MakeDraws(), banner, times));
        Assert.Equal(times + 1, _drawn.Count);
        // Each draw either adds something owned or has an outcome other than Joined. Attachments
        // and the extra reward carry Joined too, so they do not disturb the sum.
        Assert.Equal(times, Owned() - owned + _drawn.Count(each => each.Outcome != StaffOutcome.Joined));
        // The extra reward comes as one entry, its amount multiplied by the number of draws.
        Assert.Equal(Banners.GetExtraReward(banner) with { Amount = Banners.GetExtraReward(banner).Amount * times }, _drawn[^1].Reward);
        Assert.Equal((0, ticketsLeft, cashLeft), (Player.GetStaffFreeSpins(), Player.GetResourceWithType(ResourceType.SupplyTicket, 0), Player.GetCash()));
    }

    [Fact]
    public void Who_cannot_pay_gets_nothing()
    {
        // One ticket and one cash short: the two are not put together to make up the price.
        SetUp(0, 9, 7199);
        int owned = Owned();
        Assert.False(Draw(MakeDraws(), Parts, 10));
        Assert.Equal((9, 7199, owned, 0), (Player.GetResourceWithType(ResourceType.SupplyTicket, 0), Player.GetCash(), Owned(), _drawn.Count));
    }

    [Fact]
    public void Somebody_whom_the_player_has_becomes_dog_tags()
    {
        SetUp(0, 2, 0);
        int tags = Player.GetResourceWithType(ResourceType.DogTag, 0), extra = Banners.GetExtraReward(Staff).Amount;
        var draws = MakeDraws();
        // The same roll is forced twice, so the second draw meets somebody who joined in the
        // first. The two tickets pay for both.
        foreach (var outcome in new[] { StaffOutcome.Joined, StaffOutcome.Exchanged })
        {
            // Close to the end of the rates stands the last of the people with a name.
            _run.Chance.Add(99.9f);
            Draw(draws, Staff, 1);
            Assert.Equal(outcome, _drawn[0].Outcome);
            // He sees what he got before he draws again.
            _run.Run(2);
        }
        // Both draws bring the extra dog tags, and the exchanged person brings 10 more.
        Assert.Equal(tags + 2 * extra + 10, Player.GetResourceWithType(ResourceType.DogTag, 0));
    }

    [Theory]
    [InlineData(true, 1)]
    [InlineData(false, 0)]
    [InlineData(null, 0)]
    public void With_a_server_only_what_it_has_noted_is_paid_and_granted(bool? answer, int paid)
    {
        SetUp(0, 3, 0);
        var server = new ScriptedServer();
        server.Connect(_run.World.Project.Signals);
        // For null no answer is scripted at all. That must end like a refusal, with the ticket
        // kept and nothing left loading.
        if (answer is { } isTaken) server.Answers["c7.0"] = new SCAddGachaPack { Success = isTaken };
        var draws = MakeDraws(new ServerSettings { Address = new Uri("http://localhost:1") });
        Draw(draws, Parts, 1);
        // A granted draw shows two entries, the attachment and the extra reward.
        Assert.Equal((3 - paid, paid * 2, false), (Player.GetResourceWithType(ResourceType.SupplyTicket, 0), _drawn.Count, draws.IsLoading));
    }

    /// <summary>The chances that the player is shown are those of the table.</summary>
    [Theory]
    [InlineData(Staff)]
    [InlineData(Parts)]
    public void A_hundred_thousand_draws_follow_the_chances(int banner)
    {
        const int Draws = 100_000;
        var rates = Banners.GetFloatRates(banner)!;
        var rewards = banner == Staff ? Base.StaffGacha(out _, banner, Draws) : Player.EquipmentGacha(banner, Draws);
        // People with a name share one rarity, and each of them is as likely as the next.
        var expected = Banners.GetAllRewardIcon(banner).Select((reward, row) => (Key: KeyOf(reward), Rate: rates[row]))
            .GroupBy(row => row.Key).ToDictionary(rows => rows.Key, rows => rows.Sum(row => row.Rate) / 100);
        // The last entry is the extra reward and no draw, so it is left out of the count.
        var counts = rewards[..^1].CountBy(KeyOf).ToDictionary();
        Assert.Equal(100, rates.Sum(), 2);
        foreach (var (reward, share) in expected)
        {
            // The spread is the standard deviation of a binomial count. For a share of 0.01 the
            // usual count is 1000 and the spread about 31, so anything from about 843 to 1157
            // passes.
            double usual = Draws * share, spread = Math.Sqrt(usual * (1 - share));
            Assert.InRange(counts[reward], usual - 5 * spread, usual + 5 * spread);
        }

        // Staff are told apart by level alone, made negative so that they cannot be mixed up with
        // positive item numbers.
        static int KeyOf(ResourceRecord reward) => reward.Type == ResourceType.Staff ? -reward.Level : reward.ItemID;
    }

    T Get<T>() where T : class => _run.World.Project.Resolve<T>();

    GachaDraws MakeDraws(ServerSettings? server = null) =>
        new(Player, Base, Get<StaffHiring>(), Banners, server ?? new ServerSettings(), Get<NetworkMessageManager>(), _run.World.Project.Signals,
            _run.MakeTill());

    bool Draw(GachaDraws draws, int banner, int times)
    {
        _drawn.Clear();
        bool canPay = true;
        // The answer turns false only if the last callback runs before Draw returns. A draw that a
        // server refuses or never answers therefore still gives true, and its test looks at the
        // purse instead.
        draws.Draw(banner, times, "test", _drawn.AddRange, () => canPay = false);
        return canPay;
    }

    /// <summary>
    /// Both kinds are counted together, so one number serves either banner.
    /// </summary>
    int Owned() => _run.Data.Inventory.Attachments.Count + Base.GetAllStaff().Count;

    void SetUp(int free, int tickets, int cash)
    {
        _run.Data.Gacha.StaffFreeSpins = free;
        (_run.Data.Resource.SupplyTicket, _run.Data.Resource.Cash) = (tickets, cash);
    }
}
