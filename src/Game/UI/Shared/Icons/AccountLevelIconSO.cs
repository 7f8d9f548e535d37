namespace Drellix.Game.UI.Shared;

/// <summary>The badges of account ranks.</summary>
public sealed class AccountLevelIconSO : CollectionIconImgSO
{
    const int LevelsPerRank = 10;

    /// <param name="level">Of the account, from 1.</param>
    /// <returns>From 1.</returns>
    public static int RankOf(int level) => (level - 1) / LevelsPerRank + 1;

    /// <param name="level">Of the account, from 1.</param>
    public string? BadgeOf(int level) => GetItemWithID(RankOf(level));
}
