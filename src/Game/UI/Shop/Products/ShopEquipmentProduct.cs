/*
 * Fills a card from the DataEquipmentModel that its page returns for it, and hands a tap back to
 * that page.
 */
namespace Drellix.Game.UI.Shop;

/// <summary>Something to fit into a vehicle.</summary>
public sealed class ShopEquipmentProduct : ShopProduct
{
    [Setting] Image _icon;
    [Setting("Its style tells the rank, or the class of damage.")] Widget _card;
    [Setting("The class of damage.")] Image? _dmgClassIcon;
    [Setting] TextWidget _localize;
    [Setting("How much it does.")] TextWidget? _strengthTMP;
    [Setting("What else it does.")] TextWidget? _abilityTMP;
    [Setting("Shown with the number of those that the player has.")] UIRect _owned;
    [Setting] TextWidget _ownedTMP;

    /// <summary>It has room for what the thing does besides.</summary>
    public bool TellsAbility => _abilityTMP is not null;

    /// <summary>
    /// Passes the card itself where the base passes only the ID, so the page can tell which card
    /// was tapped.
    /// </summary>
    protected override void OnClick_BuyProduct() => _aShopPanel.ShowInfo(this);

    protected override void SetInfo()
    {
        // With null or another kind of model the card keeps what it showed before, its price
        // included.
        if (_aShopPanel.GetInfoProduct(this) is not DataEquipmentModel model) return;
        // The name comes as a term and is translated here; strength and ability arrive already in
        // the player's language.
        _localize.Text = LocalizationManager.GetTranslation(model.tmpName);
        _icon.Icon = model.visualImg;
        _card.Style = model.bgImg;
        _dmgClassIcon?.Icon = model.classImg;
        _strengthTMP?.Text = model.strength;
        _abilityTMP?.Text = model.ability;
        _owned.Object.SetActive(model.owned > 0);
        _ownedTMP.Text = World.Texts.Format("remain_ticket_x", model.owned);
        SetPrice(model.price);
    }
}
