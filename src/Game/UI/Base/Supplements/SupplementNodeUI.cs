/*
 * Draws one node of a supplement map from the state of its record and opens the info popup when it
 * is pressed. The map first calls Setup on its nodes, then has the basement scan for what can be
 * unlocked, and only then calls Refresh, so that the looks show the states after the scan. Later
 * redraws come with RefreshSupplementItemUI.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Base;

/// <summary>A level of a supplement on its map: bought, to be had, or still locked.</summary>
public sealed class SupplementNodeUI : NodeBaseUI
{
    [Setting] TextWidget _levelTMP;
    [Setting("Says what a whole line improves; on the first node of it.")] TextWidget? _nameTMP;
    [Setting] IconWithSubIcon _supplementIcon;
    [Setting("Shown until the nodes before it are bought.")] UIRect _lockIcon;
    [Setting("Turns while it can be bought.")] UIRect _pendingAnim;
    [Setting("Shown once it is bought.")] UIRect _unlockedFx;
    [Setting("Looks of the node while it is locked, to be had and bought.", Names = "Style")] string[] _stateStyles = [];
    [Setting("Looks of its level while it is locked, to be had and bought.", Names = "Style")] string[] _levelStyles = [];

    [Inject] readonly BasementRecordManager _basementRecordManager;
    [Inject] readonly IScreenManager _screenManager;
    [Inject] readonly SupplementSO _supplementSo;

    SupplementItemData? _data;
    SupplementItemRecord? _record;
    FacilityType _facilityType;
    LineBaseConnection[] _connections = [];
    NodeItemSO _look = null!;

    /// <summary>
    /// Sets only what does not depend on the state; the styles, the lock and the lines wait for
    /// Refresh.
    /// </summary>
    public void Setup(FacilityType facilityType, SupplementItemData data, LineBaseConnection[] lines, NodeItemSO look)
    {
        (_facilityType, _data, _connections, _look) = (facilityType, data, lines, look);
        // Refresh reads the state from this very record and does not look it up again.
        _record = _basementRecordManager.GetSupplementItemRecord(data.NodeID, facilityType)
            ?? _basementRecordManager.CreateNewSupplementItemRecord(data, facilityType);
        _supplementIcon.Setup((SupplementItemType)data.TypeID);
        _levelTMP.Text = Figures.Level(data.Level);
        _nameTMP?.Text = _supplementSo.GetName((SupplementItemType)data.TypeID);
    }

    public void Refresh()
    {
        // A node for which the table has no row gets no Setup, so it has no record and keeps its
        // look.
        if (_record is not { State: var state }) return;
        bool isBought = state == SupplementItemState.UNLOCKED;
        // The number of the state is the index, so both style arrays need an entry for each state,
        // in the order of the enum.
        SelfBtn.Style = _stateStyles[(int)state];
        _levelTMP.Style = _levelStyles[(int)state];
        _lockIcon.Object.SetActive(state == SupplementItemState.LOCK);
        _pendingAnim.Object.SetActive(state == SupplementItemState.PENDING);
        _unlockedFx.Object.SetActive(isBought);
        // These lines lead away from this node, so its own state alone decides how they look.
        foreach (var line in _connections) line.SetState(isBought ? _look.LineVisitedImage : _look.LineLockedImage);
    }

    protected override void OnCreated()
    {
        SelfBtn.OnClick.Add(OpenInfo);
        ListenWhileOn<RefreshSupplementItemUI>(Refresh);
    }

    void OpenInfo()
    {
        if (_data is null) return;
        _screenManager.OpenScreen<SupplementInfoPresenter, SupplementDataModel>(new SupplementDataModel { NodeID = _data.NodeID, Type = _facilityType });
    }
}
