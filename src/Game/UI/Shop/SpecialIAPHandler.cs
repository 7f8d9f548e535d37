namespace Drellix.Game.UI.Shop;

/// <summary>Knows which special offers are on sale.</summary>
[Coming]
public sealed class SpecialIAPHandler(UserRecordManager player)
{
    /// <summary>The player has seen offers in this run.</summary>
    public bool ShowRecommended { get; private set; }

    /// <summary>So far only those for chapters that were won.</summary>
    public IReadOnlyList<IAPRecordModel> GetAvailablePacks() =>
        player.GetAllAvailableDynamicPackWithID(PackageOffers.ChapterCompletion).ConvertAll(pack => new IAPRecordModel(pack.ID, pack.SubID, IsPriority: false));

    /// <param name="count">Of the offers that were shown.</param>
    public void Showed(int count) => ShowRecommended = count > 0;

    /// <summary>The attendance pack has a reward for today that was not claimed.</summary>
    public bool IsAttendanceRewardEnable() => IsAttendancePackOwned && player.AttendanceCheck(AttendanceDayBtn.GetGapDay(player));

    public bool IsAttendancePackAvailableForSale() => !IsAttendancePackOwned;

    bool IsAttendancePackOwned => player.GetAttendancePack().BoughtTimestamp > 0;
}
