namespace Drellix.Game.UI.Base;

/// <summary>What the service centre can add for the people of the base.</summary>
[ScreenInfo("ServiceCenterScreen")]
public sealed class ServiceCenterPresenter(SignalBus signalBus, IScreenManager screenManager)
    : SupplementScreenPresenter<ServiceCenterView, ServiceCenterOpenModel>(signalBus, screenManager, FacilityType.ServiceCenter)
{
    protected override void BindData(ServiceCenterOpenModel screenModel)
    {
        int node = screenModel.ID;
        // Only the way here leads to the node, not the way back from another screen.
        screenModel.ID = -1;
        Begin(screenModel.page, node >= 0 ? map => map.FocusNode(node) : null);
    }
}

public sealed class ServiceCenterView : SupplementScreenView;

/// <summary>Which map of the service centre is shown first.</summary>
public sealed class ServiceCenterOpenModel : IScreenModel
{
    public int page;

    /// <summary>The node for which the player has come; -1 for none.</summary>
    public int ID = -1;
}
