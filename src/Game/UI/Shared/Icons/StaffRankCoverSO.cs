/*
 * Gives the styles of a staff card for a rank, each getter reading one part of the cover that
 * Nearest.At picks.
 */
namespace Drellix.Game.UI.Shared;

/// <summary>Cards of the staff by rank. Covers are names of styles.</summary>
public sealed class StaffRankCoverSO
{
    /// <summary>
    /// In order of rank from 0, with at least one entry; ranks beyond the ends take the first or
    /// the last cover.
    /// </summary>
    [Setting(Required = true)] List<StaffRankCoverSprite> _covers = [];

    public string? GetBackgroundSprite(int rank) => Nearest.At(_covers, rank).BackgroundSprite;

    public string? GetButtonSprite(int rank) => Nearest.At(_covers, rank).ButtonSprite;

    public string? GetBGStaffRankDetail(int rank) => Nearest.At(_covers, rank).BGStaffRankDetail;

    public string? GetMaskRankDetail(int rank) => Nearest.At(_covers, rank).MaskRankDetail;
}

public sealed class StaffRankCoverSprite : GachaRankCoverSprite
{
    [Setting("Of the card as a button.", Names = "Style")] public string? ButtonSprite { get; private set; }
}
