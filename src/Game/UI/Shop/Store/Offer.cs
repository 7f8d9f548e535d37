namespace Drellix.Game.UI.Shop;

/// <summary>What the shop gives away. Up to the chapter packs the numbers are those of the table of packages.</summary>
public enum OfferKind
{
    StarterPack,
    StarterPack2,
    AttendancePack,
    BaseExpansionPack,
    EquipmentEnhancePack,
    TuningKitPack,
    MonthlySpecialCashPack,
    ChapterCompletionPack,
    CashPack,
    BattlePass,
    BattlePassSuper,
}

/// <param name="Index">The chapter, or the product of cash; from 0.</param>
public readonly record struct Offer(OfferKind Kind, int Index = 0)
{
    /// <summary>It is a row of the table of packages.</summary>
    public bool IsPackage => Kind <= OfferKind.ChapterCompletionPack;
}
