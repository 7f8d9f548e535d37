namespace Drellix.Game.UI.Shop;

/// <summary>What a view may bring at most, and how likely coins and cash are: as the table has it.</summary>
public sealed class AdChances : Component
{
    [Setting("Of coins.")] TextWidget _goldUpTo;
    [Setting("Of cash.")] TextWidget _cashUpTo;
    [Setting] TextWidget _goldChance;
    [Setting] TextWidget _cashChance;

    public void Show(float[] resourceRatios, RatioValueInt[] coins, RatioValueInt[] cash)
    {
        _goldUpTo.Text = World.Texts.Format("up_to_x", coins[^1].Value);
        _cashUpTo.Text = World.Texts.Format("up_to_x", cash[^1].Value);
        float sum = resourceRatios.Sum(), coinShare = sum > 0 ? resourceRatios[0] / sum : 1;
        _goldChance.Text = ToPercent(coinShare);
        _cashChance.Text = ToPercent(1 - coinShare);
    }

    static string ToPercent(float share) => Figures.Share(share * 100, "0.#");
}
