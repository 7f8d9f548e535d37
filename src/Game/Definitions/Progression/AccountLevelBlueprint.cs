namespace Drellix.Game.Definitions.Progression;

/// <summary>
/// The account levels, from 1, with the campaign stars that each asks for. The first level without a reward, past the first,
/// is the highest; it cannot be claimed.
/// </summary>
[BlueprintReader("AccountLevel")]
public sealed class AccountLevelBlueprint : GenericBlueprintByRow<int, AccountLevelData>
{
    int _highest;

    public int GetMaxCountLevel() => _highest;

    public ResourceRecord[]? GetRewardAtLevel(int level) => level > 0 && level < _highest ? this[level].Reward : null;

    public AccountLevelData? GetAccountLevelData(int level) => level >= 1 && level <= _highest ? this[level] : null;

    /// <summary>Whether a level brings a new rank.</summary>
    public bool CheckNewRank(int level) => level >= 2 && level < _highest && this[level].Rank != this[level - 1].Rank;

    public int GetRankWithLevel(int level) => level > 1 && level < _highest ? this[level].Rank : 0;

    protected override void OnRead()
    {
        _highest = Math.Min(Count, 1);
        while (_highest < Count && (_highest == 1 || this[_highest].Reward.Length > 0)) _highest++;
    }
}

public sealed class AccountLevelData
{
    public int Level { get; init; }
    public int StarReq { get; init; }
    public int Rank { get; init; }
    [NotNegative] public ResourceRecord[] Reward { get; init; }
}
