namespace Drellix.Game.UI.Shared;

/// <summary>Sells for what the player owns: all of the price for all of the goods, or nothing.</summary>
public sealed class Trade(UserRecordManager player, EnhancePayment payment)
{
    const string Details = "shop";

    /// <param name="leave">Makes way when the player goes to get what is missing.</param>
    /// <returns>False when nothing has changed; the player then knows why.</returns>
    public bool Buy(ResourceRecord price, ResourceRecord goods, string where, Action? leave = null)
    {
        if (price.Amount <= 0) return false;
        if (!player.IsEnoughResource(price))
        {
            payment.ShowNotEnough(price, leave);
            return false;
        }
        if (!player.HasRoomFor(goods))
        {
            ToastManager.Warn(ScriptLocalization.full);
            return false;
        }
        player.MinusResources(price, where, Details);
        player.AddResource(goods, where, Details);
        return true;
    }
}
