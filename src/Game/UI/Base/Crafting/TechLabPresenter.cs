namespace Drellix.Game.UI.Base;

/// <summary>Builds vehicles, drones and attachments, each kind on a map of its own.</summary>
[ScreenInfo("TechLabScreen")]
public sealed class TechLabPresenter(SignalBus signalBus, BasementRecordManager basement) : BaseScreenPresenter<TechLabView, FocusModel>(signalBus), IRehearsing
{
    readonly ChangeStateBasementArea _changeStateBasementArea = new();

    int _focusNodeID = -1;

    /// <summary>Its nodes learn only with the real opening what they show: that writes into the record.</summary>
    public void Rehearse() => View.MapsCraftNodeView.First(map => map.Type == ItemType.Attachment).Object.Show();

    public override void CloseView()
    {
        base.CloseView();
        HideBase(false);
    }

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.CloseBtn.OnClick.Add(CloseView);
    }

    protected override void BindData(FocusModel screenModel)
    {
        Dispose();
        Listen<ChangeTabSignal>(CloseView);
        Listen<ChangeCraftTypeTabSignal>(OnChangeCraftTab);
        HideBase(true);
        _focusNodeID = screenModel.ID >= 0 ? basement.GetNodeIDByIDItem(screenModel.ID, screenModel.tab) : -1;
        // Only the way here leads to the item, not the way back from another screen.
        screenModel.ID = -1;
        SignalBus.Fire(new ChangeCraftTypeTabSignal { type = screenModel.tab });
    }

    void OnChangeCraftTab(ChangeCraftTypeTabSignal signal)
    {
        Model!.tab = signal.type;
        foreach (var map in View.MapsCraftNodeView) map.Object.SetActive(map.Type == signal.type);
        var shown = View.MapsCraftNodeView.FirstOrDefault(map => map.Type == signal.type);
        shown?.ShowMap();
        int focus = _focusNodeID;
        _focusNodeID = -1;
        if (focus >= 0) View.Later(Wait.NextFrame, () => shown?.FocusNode(focus));
    }

    void HideBase(bool isHide)
    {
        _changeStateBasementArea.isHide = isHide;
        SignalBus.Fire(_changeStateBasementArea);
    }
}

public sealed class TechLabView : BaseView
{
    [Setting("One for each kind.")] MapCraftNodeView[] _mapsCraftNodeView = [];
    [Setting] public Button CloseBtn { get; private set; }

    public IReadOnlyList<MapCraftNodeView> MapsCraftNodeView => _mapsCraftNodeView;
}
