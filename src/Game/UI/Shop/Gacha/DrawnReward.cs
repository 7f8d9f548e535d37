namespace Drellix.Game.UI.Shop;

/// <summary>One thing out of a draw.</summary>
/// <param name="Reward">What the player has now.</param>
/// <param name="Rarity">Of what was drawn.</param>
/// <param name="Staff">Who was drawn, whatever became of him.</param>
/// <param name="Outcome">What became of him.</param>
public sealed record DrawnReward(ResourceRecord Reward, int Rarity, StaffRecord? Staff = null, StaffOutcome Outcome = StaffOutcome.Joined);
