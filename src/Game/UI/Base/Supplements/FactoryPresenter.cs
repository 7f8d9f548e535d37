namespace Drellix.Game.UI.Base;

/// <summary>What the factory can add to itself and to the other buildings.</summary>
[ScreenInfo("FactoryScreen")]
public sealed class FactoryPresenter(SignalBus signalBus, IScreenManager screenManager)
    : SupplementScreenPresenter<FactoryView, FactoryOpenModel>(signalBus, screenManager, FacilityType.Factory)
{
    protected override void BindData(FactoryOpenModel screenModel)
    {
        bool isFocusing = screenModel.isMoveToType;
        // Only the way here leads to the node, not the way back from another screen.
        screenModel.isMoveToType = false;
        Begin(screenModel.page, isFocusing ? map => map.FocusNode(screenModel.typeMoveTo) : null);
    }
}

public sealed class FactoryView : SupplementScreenView;
