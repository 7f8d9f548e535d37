namespace Drellix.Game.UI.Shop;

/// <summary>One thing out of a draw.</summary>
/// <param name="Reward">What the player has now.</param>
/// <param name="Rarity">Of what was drawn.</param>
/// <param name="Staff">Who was drawn, whatever became of him.</param>
/// <param name="Outcome">What became of him.</param>
public sealed record DrawnReward(ResourceRecord Reward, int Rarity, StaffRecord? Staff = null, StaffOutcome Outcome = StaffOutcome.Joined)
{
    /// <summary>From this rank on, something is celebrated.</summary>
    public const int Rare = 6;

    /// <summary>The colour of its card.</summary>
    public int Rank => Staff is null ? RankOf(Reward with { Level = Rarity }) : Rarity;

    /// <summary>Stars of an attachment; nothing else has any.</summary>
    /// <param name="reward">Its level is the rarity.</param>
    public static int StarsOf(ResourceRecord reward) => reward.Type == ResourceType.Attachment ? reward.Level : 0;

    /// <summary>People have ranks, two of which share a colour; things have a rarity from 1, each with its own.</summary>
    /// <param name="reward">Its level is the rarity.</param>
    public static int RankOf(ResourceRecord reward) => reward.Type == ResourceType.Staff ? reward.Level : RankOfThing(reward.Level);

    public static int RankOfThing(int rarity) => 2 * Math.Max(0, rarity - 1);
}
