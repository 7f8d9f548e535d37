namespace Drellix.Game.Net.Sync;

/// <summary>
/// What the server pays and takes in friend points, and what the game grants for it, once. Without a clear answer the next
/// copy of the friends tells whether the server has done it.
/// </summary>
public sealed class FriendTrade(NetworkMessageManager network, UserRecordManager player, FriendShopBlueprint products, ILocalDataServices store)
{
    const string Product = "friend_shop_product", Gift = "friend_gift";

    /// <summary>Products whose answer may still come.</summary>
    readonly HashSet<int> _asked = [];

    /// <summary>By product: who wants to hear how the purchase ends that is under way.</summary>
    readonly Dictionary<int, Action<bool>> _buyers = [];

    /// <summary>The answer to a claim may still come.</summary>
    bool _isClaiming;

    /// <summary>Who wants to hear how the claim ends that is under way.</summary>
    Action? _claimants;

    /// <summary>Something was asked for, and nobody knows yet how that ended.</summary>
    public bool IsOpen => Open is { Products.Count: > 0 } or { Gifts.Count: > 0 };

    OpenTrades Open => OpenTrades.Of(player, store);

    /// <summary>This week.</summary>
    public int BoughtOf(FriendShopRecord row) => network.CachedFriendData?.ShopFriendData?.ProductBoughtInWeek?.GetValueOrDefault(row.ID) ?? 0;

    /// <summary>Whoever buys the same again before the end hears the same end, and pays once.</summary>
    /// <param name="ended">Whether the player has the product now.</param>
    public void Buy(FriendShopRecord row, Action<bool> ended)
    {
        if (_buyers.TryGetValue(row.ID, out var buyers))
        {
            _buyers[row.ID] = buyers + ended;
            return;
        }
        if (Open.Products.Keys.All(_asked.Contains))
        {
            _buyers[row.ID] = ended;
            AskToBuy(row).Forget(this);
            return;
        }
        // The server may have sold something the last time. What it says of that would be lost in the next purchase.
        LookAndBuy(row, ended);
    }

    void LookAndBuy(FriendShopRecord row, Action<bool> ended) => Refresh(isRefreshed =>
    {
        if (isRefreshed) Buy(row, ended);
        else ended(false);
    });

    async Task AskToBuy(FriendShopRecord row)
    {
        Open.Products[row.ID] = BoughtOf(row);
        Open.PointsLeft[row.ID] = (network.CachedFriendData?.FriendPoint ?? 0) - row.Price.Amount;
        _asked.Add(row.ID);
        player.Save();
        await store.WhenWritten();
        await network.WhenInStep();
        if (!Open.Products.ContainsKey(row.ID))
        {
            // Another device has played meanwhile, and perhaps bought the same.
            _asked.Remove(row.ID);
            if (_buyers.Remove(row.ID, out var buyers)) LookAndBuy(row, buyers);
            return;
        }
        network.SendMessageWithResponse<SCBuyFriendProduct>(new CSBuyFriendProduct(row.ID, row.Price.Amount), reply =>
        {
            _asked.Remove(row.ID);
            if (reply.Status == SCMessage.Code_Success)
            {
                if (network.CachedFriendData is { } friends) (friends.FriendPoint, friends.ShopFriendData) = (reply.PointUpdated, reply.ShopFriendData);
                Grant(row, atLeast: 1);
                EndPurchase(row, isDone: false);
            }
            else if (SCMessage.IsRefusal(reply.Status))
            {
                Open.Products.Remove(row.ID);
                EndPurchase(row, isDone: false);
            }
            else LookUp();
        }, () =>
        {
            _asked.Remove(row.ID);
            LookUp();
        });

        void LookUp() => Refresh(_ => EndPurchase(row, isDone: false));
    }

    /// <summary>
    /// Takes all gifts that wait. Points go to the server's account of them, everything else to the player. Whoever claims again before
    /// the end hears the same end.
    /// </summary>
    public void ClaimGifts(Action ended)
    {
        if (_claimants is not null)
        {
            _claimants += ended;
            return;
        }
        if (Open.Gifts.Count > 0)
        {
            // The server may have done it the last time. Then it would pay the points again.
            LookAndClaim(ended);
            return;
        }
        if (network.CachedFriendData is { Gifts: { Count: > 0 } gifts }) AskForGifts(gifts, ended).Forget(this);
        else ended();
    }

    void LookAndClaim(Action ended) => Refresh(isRefreshed =>
    {
        if (isRefreshed) ClaimGifts(ended);
        else ended();
    });

    async Task AskForGifts(List<NetworkFriendGift> gifts, Action ended)
    {
        int points = gifts.Where(IsPoints).Sum(gift => gift.Amount);
        Open.Gifts = [.. gifts];
        _isClaiming = true;
        _claimants = ended;
        player.Save();
        await store.WhenWritten();
        await network.WhenInStep();
        if (Open.Gifts.Count == 0 && _claimants is { } claimants)
        {
            // As with a purchase.
            _isClaiming = false;
            _claimants = null;
            LookAndClaim(claimants);
            return;
        }
        network.SendMessageWithResponse<SCUpdateGiftList>(new CSUpdateGiftList(points, []), reply =>
        {
            _isClaiming = false;
            if (reply.Status == SCMessage.Code_Success)
            {
                if (network.CachedFriendData is { } friends) (friends.FriendPoint, friends.Gifts) = (reply.PointUpdated, []);
                GrantGifts();
                EndClaim();
            }
            else if (SCMessage.IsRefusal(reply.Status))
            {
                Open.Gifts = [];
                EndClaim();
            }
            else LookUp();
        }, () =>
        {
            _isClaiming = false;
            LookUp();
        });

        void LookUp() => Refresh(_ => EndClaim());
    }

    /// <summary>Fetches the friends, and grants what was bought or claimed without an answer.</summary>
    /// <inheritdoc cref="NetworkMessageManager.RefreshCachedFriendData"/>
    public void Refresh(Action<bool>? refreshed = null) => network.RefreshCachedFriendData(isRefreshed =>
    {
        // Else nobody knows whether the server has done what was asked.
        bool isKnown = isRefreshed && (network.AreFriendsTold || !IsOpen);
        if (isKnown) Settle();
        refreshed?.Invoke(isKnown);
    });

    /// <summary>Only the first word about it counts.</summary>
    void EndPurchase(FriendShopRecord row, bool isDone)
    {
        if (_buyers.Remove(row.ID, out var buyers)) buyers(isDone);
    }

    void EndClaim()
    {
        var claimants = _claimants;
        _claimants = null;
        claimants?.Invoke();
    }

    static bool HasAll(List<NetworkFriendGift> waiting, List<NetworkFriendGift> claimed) =>
        claimed.CountBy(KindOf).All(kind => waiting.Count(gift => KindOf(gift) == kind.Key) >= kind.Value);

    static (int Type, int ItemID, int Amount, int Level) KindOf(NetworkFriendGift gift) => (gift.Type, gift.ItemID, gift.Amount, gift.Level);

    static bool IsPoints(NetworkFriendGift gift) => gift.Type == (int)ResourceType.FriendPoint;

    void Settle()
    {
        // Their points decide whether a product was paid.
        if (!_isClaiming && Open.Gifts.Count > 0) SettleGifts();
        foreach (int id in Open.Products.Keys.Except(_asked).ToArray())
        {
            if (products.TryGetValue(id, out var row)) Grant(row, atLeast: 0);
            else Open.Products.Remove(id);
        }
    }

    /// <summary>A claim empties the list. Of gifts that are alike only their number tells whether they came since.</summary>
    void SettleGifts()
    {
        if (network.CachedFriendData?.Gifts is { } waiting && HasAll(waiting, Open.Gifts)) Open.Gifts = [];
        else GrantGifts();
    }

    /// <summary>Points that came while a purchase is open would make it look unpaid.</summary>
    void CountEarned(int points)
    {
        foreach (int id in Open.PointsLeft.Keys.ToArray()) Open.PointsLeft[id] += points;
    }

    /// <summary>Everything that the server has sold since the game began to ask for it.</summary>
    void Grant(FriendShopRecord row, int atLeast)
    {
        if (!Open.Products.Remove(row.ID, out int before)) return;
        int times = Math.Max(Math.Max(atLeast, IsPaidLastWeek(row) ? 1 : 0), BoughtOf(row) - before);
        network.Settle(() =>
        {
            for (int i = 0; i < times; i++) player.AddResource(row.Product, Product);
        });
        EndPurchase(row, times > 0);
    }

    /// <summary>With a new week the server counts anew. Then only the points tell, as nobody has spent any since.</summary>
    bool IsPaidLastWeek(FriendShopRecord row) =>
        Open.PointsLeft.Remove(row.ID, out int left) && network.CachedFriendData is { } friends && friends.FriendPoint <= left
        && friends.ShopFriendData?.ProductBoughtInWeek?.Values.Any(static times => times > 0) != true;

    void GrantGifts()
    {
        var gifts = Open.Gifts;
        Open.Gifts = [];
        CountEarned(gifts.Where(IsPoints).Sum(static gift => gift.Amount));
        network.Settle(() =>
        {
            // The game of a friend may be newer, and give what this one does not have.
            foreach (var gift in gifts)
                if (!IsPoints(gift) && gift.ConvertToResource(out var resource) && player.IsKnown(resource)) player.AddResource(resource, Gift);
        });
    }
}
