namespace Drellix.Game.UI.Shop;

/// <summary>What is on offer for money, and who takes it.</summary>
public sealed class ShopInstaller : IInstaller
{
    public void Install(Container container)
    {
        container.BindAll<SpecialIAPHandler>().AtStart();
        container.BindMethod<IStore>(at => TrialStore.IsAllowed(at.Resolve<SDataSet>()) ? new TrialStore() : new ClosedStore());
        container.Bind<StaffHiring>();
        container.Bind<IAPManager>();
        container.Bind<PassRewards>();
        container.BindAll<SeasonRewards>().AtStart();
    }
}
