namespace Drellix.Game.UI.Shop;

/// <summary>What is on offer, and who grants it.</summary>
public sealed class ShopInstaller : IInstaller
{
    public void Install(Container container)
    {
        container.BindAll<SpecialIAPHandler>().AtStart();
        container.Bind<StaffHiring>();
        container.Bind<IAPManager>();
        container.Bind<PassRewards>();
        container.BindAll<SeasonRewards>().AtStart();
    }
}
