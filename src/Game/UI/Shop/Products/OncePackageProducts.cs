namespace Drellix.Game.UI.Shop;

// Packages that a player has once. They leave the page when he has them.

public sealed class FirstPackProduct : PackageProduct
{
    protected override OfferKind Kind => OfferKind.StarterPack;
}

public sealed class FirstPackage2Product : PackageProduct
{
    protected override OfferKind Kind => OfferKind.StarterPack2;
}

/// <summary>It waits until the base is large enough for its people.</summary>
public sealed class BaseExpansionPackageProduct : PackageProduct
{
    protected override OfferKind Kind => OfferKind.BaseExpansionPack;

    protected override bool IsShown => _specialIAPHandler.IsBaseExpansionPackAvailableForSale();
}
