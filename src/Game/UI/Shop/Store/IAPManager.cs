namespace Drellix.Game.UI.Shop;

/// <summary>The one place where taking an offer changes what the player owns. Nobody pays for one; what limits it has hold.</summary>
public sealed class IAPManager(
    UserRecordManager player, StaffHiring staffHiring, SpecialIAPHandler offers, ShopBlueprint shop, PackageBlueprint packages,
    PlayerBattlePassBlueprint battlePasses, SignalBus signalBus, NetworkMessageManager network)
{
    const int CurrentPass = 0;

    /// <summary>Experience of the battle pass that one of its levels takes.</summary>
    const int LevelExp = 100;

    readonly AwaitLoadingSignal _awaitLoadingSignal = new();

    /// <summary>After every grant. Whoever listens adds and removes nothing but itself.</summary>
    public event Action? OnPurchaseSuccess;

    /// <summary>Grants an offer; false when it is over or would not fit.</summary>
    public bool Take(Offer offer)
    {
        if (!IsOnOffer(offer)) return false;
        if (!player.HasRoomFor(ContentsOf(offer)))
        {
            ToastManager.Warn(ScriptLocalization.full);
            return false;
        }
        OnPurchaseComplete(offer);
        return true;
    }

    /// <summary>It can be taken now.</summary>
    public bool IsOnOffer(Offer offer) => offers.GetLevelsToWin(offer.Kind) == 0 && IsLeft(offer);

    /// <summary>The player does not have it yet, or may have it again.</summary>
    public bool IsLeft(Offer offer) => offer.Kind switch
    {
        OfferKind.StarterPack => !player.IsBoughtStarterPack(),
        OfferKind.StarterPack2 => !player.IsBoughtStarterPack2(),
        OfferKind.AttendancePack => offers.IsAttendancePackAvailableForSale(),
        OfferKind.BaseExpansionPack => !player.IsBoughtBaseExpansionPack(),
        OfferKind.EquipmentEnhancePack => offers.IsSpecialPackAvailableForSale(),
        OfferKind.TuningKitPack => !player.IsBoughtTuningKitPack(),
        OfferKind.MonthlySpecialCashPack => offers.IsMonthlyPackAvailableForSale(),
        // Its last chance comes when its time is already over.
        OfferKind.ChapterCompletionPack => player.GetDynamicPackWithID((int)offer.Kind, offer.Index) is not { Bought: true },
        // Nobody pays, so each is a gift that comes once.
        OfferKind.CashPack => player.GetPaidTimesAtCashPackage(offer.Index) == 0,
        OfferKind.BattlePass or OfferKind.BattlePassSuper => player.IsBattlePassIDValid(CurrentPass) && !player.IsUpgradeBattlePass(CurrentPass),
        _ => true,
    };

    /// <summary>What an offer gives, as screens list it; staff without their names.</summary>
    public ResourceRecord[] ContentsOf(Offer offer)
    {
        if (offer.IsPackage) return packages[(int)offer.Kind].GetLevelRecord(offer.Index).Rewards;
        return offer.Kind switch
        {
            OfferKind.CashPack => [new ResourceRecord(ResourceType.Cash, 0, CashOf(offer.Index))],
            OfferKind.BattlePassSuper => [new ResourceRecord(ResourceType.BattlePassExp, CurrentPass, battlePasses[CurrentPass].AdditionalLevels * LevelExp)],
            _ => [],
        };
    }

    /// <summary>Grants it and tells who listens.</summary>
    public void OnPurchaseComplete(Offer offer)
    {
        ShowWaiting(false);
        BuyPackage(offer);
        player.Save();
        network.SendRequestGetPoint(hasBought: true);
        OnPurchaseSuccess?.Invoke();
    }

    public void BuyPackage(Offer offer)
    {
        switch (offer.Kind)
        {
            case OfferKind.StarterPack: BuyFirstPack("starter_pack"); break;
            case OfferKind.StarterPack2: BuyFirstPack2("starter_pack2"); break;
            case OfferKind.AttendancePack: BuyAttendancePack(); break;
            case OfferKind.BaseExpansionPack: BuyBaseExpansionPack("base_expansion_pack"); break;
            case OfferKind.EquipmentEnhancePack: BuyEquipmentEnhancePack(); break;
            case OfferKind.TuningKitPack: BuyTuningCashPack("tuning_kit_pack"); break;
            case OfferKind.MonthlySpecialCashPack: BuySpecialCashPack(); break;
            case OfferKind.ChapterCompletionPack: BuyCompChapterPack(offer.Index, "comp_chap_{0}_pack"); break;
            case OfferKind.CashPack: BuyPackCash(offer.Index); break;
            case OfferKind.BattlePass: BuyBattlePass(); break;
            case OfferKind.BattlePassSuper: BuyBattlePassSuper(); break;
        }
    }

    void BuyFirstPack(string logWhere)
    {
        player.BuyStarterPack();
        Grant(new Offer(OfferKind.StarterPack), logWhere);
    }

    void BuyFirstPack2(string logWhere)
    {
        player.BuyStarterPack2();
        Grant(new Offer(OfferKind.StarterPack2), logWhere);
    }

    void BuyAttendancePack()
    {
        player.BuyAttendancePack(TimeUtils.GetCurrentTimestampInSeconds());
        Grant(new Offer(OfferKind.AttendancePack), "attendance_pack");
    }

    void BuyBaseExpansionPack(string logWhere)
    {
        player.BuyBaseExpansionPack();
        Grant(new Offer(OfferKind.BaseExpansionPack), logWhere);
        var staff = staffHiring.HireForExpansion();
        var amounts = ContentsOf(new Offer(OfferKind.BaseExpansionPack)).Where(record => record.Type != ResourceType.Staff);
        signalBus.Fire(new BuyBaseExpansionPackSignal { resources = [.. staff, .. amounts] });
    }

    void BuyEquipmentEnhancePack()
    {
        player.BuySpecialPack();
        Grant(new Offer(OfferKind.EquipmentEnhancePack), "equip_enhance_pack");
    }

    void BuyTuningCashPack(string logWhere)
    {
        player.BuyTuningKitPack();
        Grant(new Offer(OfferKind.TuningKitPack), logWhere);
    }

    void BuySpecialCashPack()
    {
        player.BuyMonthlyPack();
        Grant(new Offer(OfferKind.MonthlySpecialCashPack), "monthly_cash_pack");
    }

    void BuyCompChapterPack(int chapter, string logWhere)
    {
        var offer = new Offer(OfferKind.ChapterCompletionPack, chapter);
        player.BuyDynamicPack((int)offer.Kind, chapter);
        Grant(offer, logWhere.Replace("{0}", $"{chapter}", StringComparison.Ordinal));
    }

    void BuyPackCash(int id)
    {
        player.AddCash(CashOf(id), $"cash_pack_{id}");
        player.IncreasePaidTimesAtCashPackage(id);
    }

    void BuyBattlePass() => player.UpgradePremiumBattlePass(CurrentPass);

    void BuyBattlePassSuper()
    {
        player.AddResources(ContentsOf(new Offer(OfferKind.BattlePassSuper)), "battle_pass_mission");
        player.UpgradePremiumBattlePass(CurrentPass);
    }

    /// <summary>Twice the usual amount the first time.</summary>
    int CashOf(int id) => shop.GetTotalCashExchange(id, player.GetPaidTimesAtCashPackage(id) == 0);

    void Grant(Offer offer, string where)
    {
        foreach (var record in ContentsOf(offer))
        {
            // A vehicle of a package has the level that the package names, not that of its own row.
            if (record.Type == ResourceType.Vehicle) player.AddVehicleToInventory(record.ItemID, record.Level, where);
            else player.AddResource(record, where);
        }
    }

    void ShowWaiting(bool isWaiting)
    {
        _awaitLoadingSignal.isAwaiting = isWaiting;
        signalBus.Fire(_awaitLoadingSignal);
    }
}
