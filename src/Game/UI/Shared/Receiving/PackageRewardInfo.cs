namespace Drellix.Game.UI.Shared;

/// <summary>What a package gave. Staff have the rank that is on their card.</summary>
public sealed class PackageRewardInfo : GachaRewardInfo
{
    protected override int RankOf(StaffRecord staff) => staff.Rank;
}
