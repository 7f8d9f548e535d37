/*
 * Declares the signals of the shop on the container's signal bus when it is installed. The ones
 * for going back to a package, resetting the animation and lacking money or resources are marked
 * optional.
 */
namespace Drellix.Game.UI.Shop;

/// <summary>What the pages of the shop tell.</summary>
public sealed class ShopScreensInstaller : IInstaller
{
    public void Install(Container container)
    {
        var signals = container.Signals;
        signals.Declare<ChangeTabSignal>();
        signals.Declare<BackToBuyPackageSignal>(optional: true);
        signals.Declare<ResetAnimShop>(optional: true);
        signals.Declare<NotEnoughMoneySignal>(optional: true);
        signals.Declare<NotEnoughResourceSignal>(optional: true);
        signals.Declare<RefreshPackage>();
        signals.Declare<ShowAnimationGachaSignal>();
        signals.Declare<RefreshVisualGachaButton>();
    }
}
