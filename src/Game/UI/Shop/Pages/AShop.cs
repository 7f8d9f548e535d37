using Drellix.Engine.Tweens;

namespace Drellix.Game.UI.Shop;

/// <summary>A page of the shop. It knows what its products show, and what a tap on one of them does.</summary>
public abstract class AShop : Component
{
    /// <summary>Seconds.</summary>
    const float ResetTime = 0.2f;

    [Setting("Scrolls the page.")] protected Scroll? _scroll;

    [Inject] protected readonly IScreenManager _screenManager;
    [Inject] protected readonly UserRecordManager _userRecordManager;

    /// <summary>Buys a product at once.</summary>
    public virtual void BuyProduct(int idShopProduct)
    {
    }

    /// <summary>Asks before a product is bought.</summary>
    public virtual void ShowInfo(int idShopProduct)
    {
    }

    /// <summary>Tells more about a product.</summary>
    public virtual void ShowInfo(ShopProduct product)
    {
    }

    /// <summary>What a product shows; null when it is not of this page.</summary>
    public virtual InfoShopModel? GetInfoProduct(ShopProduct product) => null;

    public void ResetScroll() => _scroll?.MoveToNormal(Vector2.One, ResetTime, Ease.OutQuad);
}
