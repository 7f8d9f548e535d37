/*
 * Gives the styles of a drawn card for a rank. The getters each read one part of the cover that
 * Nearest.At picks, with the rank as position in the list. A rank beyond the list therefore still
 * gets a look instead of an error.
 */
namespace Drellix.Game.UI.Shared;

/// <summary>Cards of drawn staff by rank. Covers are names of styles.</summary>
public sealed class GachaRankCoverSO
{
    /// <summary>
    /// Needs at least one entry, as Nearest.At cannot clamp to an empty list. With 4 covers, rank 6
    /// takes cover 3 and rank -1 takes cover 0.
    /// </summary>
    [Setting(Required = true)] List<GachaRankCoverSprite> _covers = [];

    public string? GetBackgroundSprite(int rank) => Nearest.At(_covers, rank).BackgroundSprite;

    public string? GetBGStaffRankDetail(int rank) => Nearest.At(_covers, rank).BGStaffRankDetail;

    public string? GetMaskRankDetail(int rank) => Nearest.At(_covers, rank).MaskRankDetail;

    public string? GetRowSprite(int rank) => Nearest.At(_covers, rank).RowSprite;

    public string? GetLightSprite(int rank) => Nearest.At(_covers, rank).LightSprite;
}

/// <summary>
/// Not sealed, because StaffRankCoverSprite adds the button to it.
/// </summary>
public class GachaRankCoverSprite
{
    [Setting("Of the card.", Names = "Style")] public string? BackgroundSprite { get; private set; }

    [Setting("Of the large card.", Names = "Style")] public string? BGStaffRankDetail { get; private set; }

    [Setting("Over the picture of the large card.", Names = "Style")] public string? MaskRankDetail { get; private set; }

    [Setting("Of a row in a list.", Names = "Style")] public string? RowSprite { get; private set; }

    [Setting("Of the light behind the best card.", Names = "Style")] public string? LightSprite { get; private set; }
}
