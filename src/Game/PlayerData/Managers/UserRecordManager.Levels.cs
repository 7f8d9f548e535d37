namespace Drellix.Game.PlayerData.Managers;

// The campaign: a star for every level won at a difficulty, and the account level that follows from them.

public sealed partial class UserRecordManager
{
    /// <summary>At each of them a level can be won once.</summary>
    public const int DifficultyCount = 3;

    const int LevelCount = LevelBlueprint.LastLevel + 1;

    [Inject] readonly AccountLevelBlueprint _accountLevels;

    List<LevelNode> Levels => Data.Level.Levels;

    /// <summary>Levels are won in order, and at each the difficulties.</summary>
    /// <param name="stars">A decimal digit for each star.</param>
    public void CompleteLevel(int level, LevelDifficulty difficulty, int stars)
    {
        if (level is < 0 or >= LevelCount || level > Levels.Count) return;
        if (level == Levels.Count) AddNode(Levels, stars);
        else SetStars(Levels[level], (int)difficulty, stars);
        signalBus.Fire(new UpdateLevelNodeSignal { IndexNode = level, Node = Levels[level] });
    }

    /// <summary>How many levels were won; also the first one that was not.</summary>
    public int GetMaxReachedLevel() => Levels.Count;

    public int GetMaxPassedLevel() => Math.Max(0, Levels.Count - 1);

    /// <summary>How many difficulties were won.</summary>
    public int GetAllStarsAtLevel(int level) => FindLevel(level)?.Stars.Count ?? 0;

    /// <summary>1 when the level was won at that difficulty.</summary>
    public int GetStarsAtLevel(int level, LevelDifficulty difficulty) => (int)difficulty < GetAllStarsAtLevel(level) ? 1 : 0;

    public int GetNumberStarAtLevel(int level, LevelDifficulty difficulty) => LevelServices.DecodeCounter(GetStarsAtLevel(level, difficulty));

    /// <summary>The highest difficulty that the player may choose.</summary>
    public LevelDifficulty GetLatestDifficulty(int level) => (LevelDifficulty)Math.Min(GetAllStarsAtLevel(level), DifficultyCount - 1);

    public int GetCountLevelStars() => GetStarPlayerUntilLevel(Levels.Count);

    /// <summary>The stars of all levels before this one.</summary>
    public int GetStarPlayerUntilLevel(int level)
    {
        int stars = 0;
        for (int i = Math.Min(level, Levels.Count) - 1; i >= 0; i--) stars += Math.Min(GetAllStarsAtLevel(i), DifficultyCount);
        return stars;
    }

    public int GetPlayerLevel() => GetOtherPlayerLevelByStar(GetCountLevelStars());

    public int GetOtherPlayerLevelByStar(int totalStar) => FindAccountLevel(totalStar)?.Level ?? 1;

    public int GetRankPlayerUntilLevel(int level) => FindAccountLevel(GetStarPlayerUntilLevel(level))?.Rank ?? 1;

    public int GetPlayerRank() => GetRankPlayerUntilLevel(GetMaxReachedLevel());

    LevelNode? FindLevel(int level) => level >= 0 && level < Math.Min(Levels.Count, LevelCount) ? Levels[level] : null;

    /// <summary>The last level whose stars were reached, at least the first.</summary>
    AccountLevelData? FindAccountLevel(int stars)
    {
        AccountLevelData? reached = null;
        foreach (var level in _accountLevels)
        {
            if (reached is not null && level.StarReq > stars) break;
            reached = level;
        }
        return reached;
    }

    static void AddNode(List<LevelNode> levels, int stars)
    {
        var node = new LevelNode();
        node.Init();
        node.Stars.Add(stars);
        levels.Add(node);
    }

    static void SetStars(LevelNode node, int difficulty, int stars)
    {
        node.Validate();
        if (difficulty < node.Stars.Count) node.Stars[difficulty] = stars;
        else if (difficulty == node.Stars.Count && difficulty < DifficultyCount) node.Stars.Add(stars);
    }
}
