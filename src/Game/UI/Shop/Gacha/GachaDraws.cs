using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Shop;

/// <summary>
/// Draws from the banners. Where there is a game server it keeps the list of all draws, and only when it has taken one is it
/// paid and granted. One draw runs at a time, on whichever banner.
/// </summary>
public sealed class GachaDraws(
    UserRecordManager player, BasementRecordManager basement, StaffHiring staffHiring, GachaBlueprint banners, ServerSettings server,
    NetworkMessageManager network, SignalBus signalBus, Till till)
{
    public const int StaffBanner = 0, AttachmentBanner = 4;

    /// <summary>So many free draws are taken at once.</summary>
    public const int FreeStaffSpins = 10;

    /// <summary>For somebody whom the player has already.</summary>
    static readonly ResourceRecord _dogTagExchange = new(ResourceType.DogTag, -1, 10);

    /// <summary>The server has not answered yet.</summary>
    public bool IsLoading { get; private set; }

    /// <summary>Free draws go first, then tickets. The player may be unable to pay it.</summary>
    public GachaPrice GetPrice(int bannerID, int times)
    {
        bool isTen = times >= FreeStaffSpins;
        var money = isTen ? banners.GetSummonX10Cost(bannerID) : banners.GetSummonX1Cost(bannerID);
        if (isTen && player.GetStaffFreeSpins() >= FreeStaffSpins) return new GachaPrice(GachaPayment.Free, money);
        var tickets = new ResourceRecord(ResourceType.SupplyTicket, 0, times);
        return player.IsEnoughResource(tickets) ? new GachaPrice(GachaPayment.Ticket, tickets) : new GachaPrice(GachaPayment.Money, money);
    }

    public bool CanPay(in GachaPrice price) => price.Payment == GachaPayment.Free || player.IsEnoughResource(price.Cost);

    /// <param name="where">Reason of all that is paid and granted.</param>
    /// <param name="drawn">Gets what the player got, the extra of the banner last.</param>
    public void Draw(int bannerID, int times, string where, Action<DrawnReward[]> drawn, Action notEnough)
    {
        if (!IsLoading) till.Close(TryBegin);

        bool TryBegin()
        {
            var price = GetPrice(bannerID, times);
            bool canPay = CanPay(price);
            if (canPay) Begin(bannerID, times, price, where, drawn);
            else notEnough();
            return canPay;
        }
    }

    void Begin(int bannerID, int times, GachaPrice price, string where, Action<DrawnReward[]> drawn)
    {
        List<(StaffRecord Staff, bool IsStatic)> staff = [];
        var rewards = bannerID == StaffBanner ? basement.StaffGacha(out staff, bannerID, times) : player.EquipmentGacha(bannerID, times);
        if (!server.HasServer)
        {
            Finish();
            return;
        }
        IsLoading = true;
        network.SendMessageWithResponse<SCAddGachaPack>(new CSAddGachaPack(player.CreateGachaPack(rewards, bannerID)), reply =>
        {
            IsLoading = false;
            if (reply.Success) Finish();
            else ToastManager.Warn("Server error, can not perform!");
        }, () =>
        {
            IsLoading = false;
            ToastManager.Warn("Server timed out error!");
        });

        void Finish()
        {
            // He may have spent it while the server thought.
            if (CanPay(price)) drawn(Grant(price, rewards, staff, where));
        }
    }

    DrawnReward[] Grant(in GachaPrice price, ResourceRecord[] rewards, List<(StaffRecord Staff, bool IsStatic)> staff, string where)
    {
        if (price.Payment == GachaPayment.Free) player.MinusStaffFreeSpins(FreeStaffSpins);
        else player.MinusResources(price.Cost, where);
        player.AddResources(rewards, where);
        player.SendNwUpdateGachaData();
        int next = 0;
        var drawn = Array.ConvertAll(rewards, reward =>
            reward.Type == ResourceType.Staff ? Take(staff[next++], reward) : new DrawnReward(reward, reward.Level));
        // Whoever ends the program now does not get another draw for this one.
        player.Save();
        signalBus.Fire<RefreshVisualGachaButton>();
        return [.. drawn.Select(SeeOutcome)];
    }

    DrawnReward Take((StaffRecord Staff, bool IsStatic) drawn, ResourceRecord reward)
    {
        var staff = drawn.Staff;
        // Somebody else may have come while the server thought.
        if (basement.GetStaffWithId(staff.ID) is not null) staff.ID = basement.GetNextStaffID();
        if (staffHiring.Hire(staff, drawn.IsStatic) == StaffOutcome.Exchanged)
        {
            player.AddResource(_dogTagExchange, "gacha_exchange");
            return new DrawnReward(_dogTagExchange, staff.Rank, staff, StaffOutcome.Exchanged);
        }
        // What he is good at may have raised him above the rank that was drawn.
        return new DrawnReward(reward with { ItemID = staff.ID, Level = staff.Rank }, staff.Rank, staff);
    }

    /// <summary>A full waiting room sends its weakest away, perhaps one who has just come.</summary>
    DrawnReward SeeOutcome(DrawnReward drawn)
    {
        bool hasLeft = drawn is { Staff: { } staff, Outcome: StaffOutcome.Joined } && basement.GetStaffWithId(staff.ID) is null;
        return hasLeft ? drawn with { Outcome = StaffOutcome.Left } : drawn;
    }
}
