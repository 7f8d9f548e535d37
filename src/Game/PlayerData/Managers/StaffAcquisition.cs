namespace Drellix.Game.PlayerData.Managers;

/// <summary>Rolls what new staff can do. The better the player's rank, the better the staff.</summary>
public sealed class StaffAcquisition(StaffAcquisitionBlueprint acquisition, StaffPassiveBlueprints passives)
{
    /// <summary>One value more than a member keeps; it counts for the rank alone.</summary>
    const int StatCount = 5;

    static RandomSource Random => World.Current.Random;

    StaffAcquisitionData Seeds => acquisition[0];

    /// <summary>The best that anybody is born with.</summary>
    public int HighestStat => Seeds.StatSeed[^1];

    /// <param name="bonusRankStatSeed">Added to the weights of the ranks.</param>
    public int[] GetStatNewStaff(int rankPlayer, IReadOnlyList<float>? bonusRankStatSeed = null)
    {
        var stats = new int[StatCount];
        for (int i = 0; i < StatCount; i++)
        {
            int rank = GetRankStat(rankPlayer, bonusRankStatSeed);
            stats[i] = GetRandomPoint(rank - 1, rank);
        }
        return stats;
    }

    /// <summary>One value lies in the band of the rank, the others anywhere below its end.</summary>
    public int[] GetStatNewStaffWithRank(int rankStaff)
    {
        int best = Random.Range(0, StatCount);
        var stats = new int[StatCount];
        for (int i = 0; i < StatCount; i++) stats[i] = i == best ? GetRandomPoint(rankStaff - 1, rankStaff) : GetRandomPoint(rankStaff);
        return stats;
    }

    /// <summary>The rank of the best value. Beyond all thresholds it is the highest.</summary>
    public int GetRankStaff(IEnumerable<int> stats)
    {
        int best = stats.Max();
        int rank = Array.FindIndex(Seeds.StatSeed, end => end >= best);
        return rank < 0 ? Seeds.StatSeed.Length - 1 : rank;
    }

    /// <summary>-1 for none.</summary>
    public int GetRandomSkillId(int rankPlayer)
    {
        if (rankPlayer < 0 || !GameServices.GetResultByRate(Seeds.RankStaffSeedCollection[rankPlayer].SkillRate)) return -1;
        return GameServices.GetIndexFromWeightRandom([.. passives.Select(passive => (float)passive.Rate)]);
    }

    public int GetRankStat(int rankPlayer, IReadOnlyList<float>? bonus)
    {
        var seeds = Seeds.RankStaffSeedCollection[rankPlayer].RankSeed;
        return Random.Weighted(bonus is null ? seeds : [.. seeds.Select((seed, rank) => seed + bonus[rank])]);
    }

    /// <summary>Above the end of one rank and below that of another; from 1 when the first is negative.</summary>
    public int GetRandomPoint(int fromRank, int toRank) => Random.Range(fromRank < 0 ? 1 : Seeds.StatSeed[fromRank] + 1, Seeds.StatSeed[toRank]);

    public int GetRandomPoint(int toRank) => GetRandomPoint(-1, toRank);
}
