/*
 * Runs the tuning screen of one vehicle: it draws the node map, keeps the chosen node and turns a
 * tap on the confirm button into an unlock or an upgrade. BindData sets the vehicle and the
 * presenter and must come before Refresh, which builds the map from the player's record. A
 * ChooseNodeSignal then leads through ChooseNode to ShowInfoNode, which works out the cost and
 * fills the popup and the stat figures. The confirm button hands the cost and either UnlockWay or
 * UpgradeNode to the presenter; both change the record first and then redraw from it.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Garage;

/// <summary>
/// The tuning map of a vehicle. The player chooses a node, sees what the way to it or its next level gives and costs, and
/// confirms. All nodes on the way are paid for at once.
/// </summary>
public sealed class VehicleTuning : Component, IEnhancePanel, IPointerDown
{
    /// <summary>Seconds until the first node of a new vehicle is chosen for the player.</summary>
    const float FirstChoice = 0.4f;

    /// <summary>Seconds in which the map moves on after a way was opened.</summary>
    const float LookTime = 0.4f;

    /// <summary>Seconds.</summary>
    const float ToastRise = 1, ToastStay = 0.3f;

    [Setting] NodeInfoPopup _nodeInfoPopup;
    [Setting] TuningInfo _tuningInfo;
    [Setting("The part of the cost that is money.")] TextWidget _resourceTMP;
    [Setting] Button _confirmBtn;
    [Setting("What the main button does.")] TextWidget _confirmTMP;
    [Setting] Image _confirmIcon;
    [Setting("How many nodes are opened at once.")] TextWidget _wayTMP;
    [Setting] Button _resetBtn;
    [Setting] Button _kitListBtn;
    [Setting] TextWidget _vehicleName;
    [Setting] RunningNumber _power;
    [Setting("Lifts the map over everything.")] UIRect tutorialTrans;
    [Setting("Moves the map.")] Zoom _scrollRect;
    [Setting("The map of each vehicle; the last one serves all that follow.")] SceneObject[] _mapPrefabs = [];

    [Inject] readonly SignalBus _signalBus;
    [Inject] readonly UserRecordManager _userRecordManager;
    [Inject] readonly PlayerVehicleBlueprint _playerVehicleBlueprint;
    [Inject] readonly IScreenManager _screenManager;
    [Inject] readonly SquadStats _squadStats;
    [Inject] readonly VehicleTuningBlueprint _tuningBlueprint;
    [Inject] readonly TuningPrices _prices;

    /// <summary>By template: vehicles that share one share its copy, too.</summary>
    readonly Dictionary<SceneObject, MapNodeView> _maps = [];

    EnhanceCarPanelPresenter _presenter = null!;
    int _currentMapID = -1;
    Map _map = null!;
    MapNodeView _mapNodeView = null!;
    TuningNode? _currentNode;
    /// <summary>
    /// Worked out in ShowInfoNode for the chosen node. The price shown, the look of the confirm
    /// button and the payment use this same array, so it must be renewed whenever the node or its
    /// level changes.
    /// </summary>
    ResourceRecord[] _cost = [];
    List<int> _way = [];

    /// <summary>Steps to the map with a node chosen, as the player will see it.</summary>
    public IEnumerable<Action> Rehearsal => [SpawnAllMaps, Refresh, ChooseFirst, _nodeInfoPopup.Rehearse];

    /// <summary>The nodes that the player has unlocked.</summary>
    List<TuningNodeItem> OwnedNodes => _userRecordManager.GetVehicleItemByMapID(_currentMapID)?.ListNode ?? [];

    /// <summary>As the player's record has it; its button may still wait for its turn to open.</summary>
    bool IsUnlocked => _currentNode is { Node: { } node } && _map.unlockNodes.Contains(node.nodeID);

    bool IsAtMaximum => _currentNode is { Node: { } node } && _userRecordManager.IsMaxUpgradeNodeOfVehicle(_currentMapID, node.nodeID);

    public void BindData(EnhanceModel enhanceModel, EnhanceCarPanelPresenter presenter)
    {
        (_presenter, _currentMapID) = (presenter, enhanceModel.mapId);
        _tuningInfo.Reset();
        _power.Reset();
        _vehicleName.Text = LocalizationManager.GetTranslation(_playerVehicleBlueprint[_currentMapID].Name);
    }

    public void AddListeners()
    {
        _signalBus.Subscribe<ChooseNodeSignal>(SelectNode);
        _signalBus.Subscribe<RefreshTuningMapSignal>(Refresh);
        _confirmBtn.OnClick.Add(OnClick_ConfirmBtn);
        _resetBtn.OnClick.Add(OnClick_ResetBtn);
        _kitListBtn.OnClick.Add(OnClick_KitListBtn);
    }

    /// <summary>
    /// Mirrors AddListeners. RemoveAll clears the buttons whole, so a listener added to them
    /// elsewhere would go as well.
    /// </summary>
    public void RemoveListeners()
    {
        _signalBus.Unsubscribe<ChooseNodeSignal>(SelectNode);
        _signalBus.Unsubscribe<RefreshTuningMapSignal>(Refresh);
        _confirmBtn.OnClick.RemoveAll();
        _resetBtn.OnClick.RemoveAll();
        _kitListBtn.OnClick.RemoveAll();
    }

    public void Refresh() => ShowMap(_currentMapID);

    /// <summary>Lifts the map over everything, so that the player looks at it alone.</summary>
    public void HideUI()
    {
        tutorialTrans.Object.Show();
        _scrollRect.Transform.SetParent(tutorialTrans, keepWorld: false);
    }

    public void ShowUI()
    {
        _scrollRect.Transform.SetParent(Transform, keepWorld: false);
        _scrollRect.Transform.SiblingIndex = 0;
        tutorialTrans.Object.Hide();
    }

    /// <summary>A press beside the panel closes it.</summary>
    public void OnPointerDown(PointerEvent pointer)
    {
        // A press that hits nothing has a null target and closes the panel too; one on something
        // below the popup leaves it open.
        if (_nodeInfoPopup.IsOpen && pointer.Target?.GetAbove<NodeInfoPopup>() is null) CloseInfo();
    }

    void ShowMap(int vehicleID)
    {
        // Ends a ChooseFirstNode that an earlier call left waiting, or it could choose a node on
        // this map too soon.
        StopRoutines();
        // VisualClose clears IsOpen at once though the slide still runs, so Height is already 0
        // when LeaveRoom gets it below.
        _nodeInfoPopup.VisualClose();
        // Copies the unlocked numbers out of the record. The map doesn't follow the record after
        // this, so UnlockWay has to update both.
        _map = new Map(_tuningBlueprint.GetNodes(vehicleID), [.. OwnedNodes.Select(node => node.ID)]);
        SpawnMap(vehicleID);
        _currentNode = null;
        _mapNodeView.Draw(GarageViewer.Exists ? GarageViewer.Instance.GetVisual() : null);
        _mapNodeView.ShowMap(_map);
        _mapNodeView.LeaveRoom(_nodeInfoPopup.Height);
        _mapNodeView.RectTransform.LocalPosition = default;
        ShowTuningInfo(null);
        if (_map.unlockNodes.Count > 0) FocusOnFrontier();
        else
        {
            _mapNodeView.FocusOnFirstItem();
            StartRoutine(ChooseFirstNode());
        }
    }

    /// <summary>Shows where the road goes on, not what was left out on the way.</summary>
    void FocusOnFrontier()
    {
        bool goesOn = _map.canUnlockNodes.Count > 0;
        // The highest number counts as the furthest: with 3 and 8 open to unlock, 8 is shown. With
        // none left it is the highest unlocked one; ShowMap calls this only if there is one, since
        // Max throws on an empty list.
        int last = goesOn ? _map.canUnlockNodes.Max() : _map.unlockNodes.Max();
        if (_mapNodeView.GetNode(last) is not { } node) return;
        if (goesOn) _mapNodeView.ShowWayFrom(node, 0);
        else _mapNodeView.FocusOnItem(node, 0);
    }

    IEnumerator<Wait> ChooseFirstNode()
    {
        yield return Wait.Seconds(FirstChoice);
        if (_currentNode is null) ChooseFirst();
    }

    void SpawnAllMaps()
    {
        // Each call hides the other copies, so the last template's map stays active until Refresh
        // picks the right one.
        for (int vehicle = 0; vehicle < _mapPrefabs.Length; vehicle++) SpawnMap(vehicle);
    }

    void ChooseFirst()
    {
        if (_mapNodeView.GetNode(0) is { } first) ChooseNode(first);
    }

    void SpawnMap(int vehicleID)
    {
        // With three templates, vehicles 0, 1 and 2 get their own and vehicle 5 gets index 2. The
        // array needs at least one entry, or the index is -1.
        var template = _mapPrefabs[Math.Min(vehicleID, _mapPrefabs.Length - 1)];
        if (!_maps.TryGetValue(template, out var map))
            _maps[template] = map = World.Content.Make(template, _scrollRect.Transform, Container).Get<MapNodeView>()!;
        foreach (var other in _maps.Values) other.Object.SetActive(other == map);
        _mapNodeView = map;
        _scrollRect.Content = map.RectTransform;
        _scrollRect.Value = 1;
    }

    void SelectNode(ChooseNodeSignal nodeSignal) => ChooseNode(nodeSignal.node);

    /// <summary>
    /// The way must be found before ShowInfoNode, which prices and highlights it. It is looked up
    /// in _map, so it depends on what ShowMap and UnlockWay have put there.
    /// </summary>
    void ChooseNode(TuningNode tuningNode)
    {
        _currentNode = tuningNode;
        _mapNodeView.ChooseNode(tuningNode);
        _way = _map.GetNearestListLockedNodeToUnlockNodeID(tuningNode.Node!.nodeID);
        ShowInfoNode();
    }

    void ShowInfoNode()
    {
        int node = _currentNode!.Node!.nodeID;
        _nodeInfoPopup.ShowName(_tuningBlueprint[_currentMapID].TuningCollection[node].Name);
        float[]? preview = null;
        // An unlocked node is priced for its next level and needs no way; a locked one is priced
        // together with the whole of _way.
        if (IsUnlocked)
        {
            var item = _userRecordManager.GetNodeItemVehicle(_currentMapID, node)!;
            _cost = _prices.GetResourceUpgrade(_currentMapID, item);
            _nodeInfoPopup.Show(_tuningBlueprint.GetNextBuff(_currentMapID, item), _cost, IsAtMaximum);
            _mapNodeView.UnHighlight();
        }
        else
        {
            _cost = _prices.GetResourceUnlock(_currentMapID, _way);
            _nodeInfoPopup.Show(_tuningBlueprint.GetBuffListData(_currentMapID, _way), _cost, false);
            _mapNodeView.HighlightUnlockWay(_way);
            preview = _tuningBlueprint.GetBuffList(_currentMapID, _way);
        }
        // Comes after Show, which opens the popup and sets its height; earlier, Height would be 0
        // or that of the former node.
        _mapNodeView.LeaveRoom(_nodeInfoPopup.Height);
        ShowTuningInfo(preview);
        SetResourceToEvolve();
    }

    void CloseInfo()
    {
        _nodeInfoPopup.VisualClose();
        _mapNodeView.LeaveRoom(_nodeInfoPopup.Height);
    }

    void SetResourceToEvolve()
    {
        bool isOpen = IsUnlocked, isMaximum = isOpen && IsAtMaximum;
        // The maximum is tested before the empty cost, so a finished node reads as max and not as
        // free. Of the cost only coins and cash are listed here; the kits have their place in the
        // popup.
        _resourceTMP.Text = isMaximum ? ScriptLocalization.max : _cost.Length == 0 ? ScriptLocalization.none
            : UIServices.ListResources(_cost.Where(record => record.Type is ResourceType.Coin or ResourceType.Cash));
        _confirmTMP.Text = isMaximum ? ScriptLocalization.max_upgrade : isOpen ? ScriptLocalization.upgrade
            : _way.Count > 1 ? ScriptLocalization.open_way : ScriptLocalization.open_node;
        _confirmIcon.Icon = isMaximum ? "check" : isOpen ? "upgrade" : "unlock";
        _wayTMP.Object.SetActive(_way.Count > 1);
        _wayTMP.Text = World.Texts.Format("tuning_way_x", _way.Count);
        _confirmBtn.Style = isMaximum ? "finishedNode" : "go";
        // Checks the whole cost, kits included, not only the money listed above.
        _confirmBtn.IsOff = isMaximum || !_userRecordManager.IsEnoughResource(_cost);
    }

    /// <param name="effective">What the way to the chosen node adds, by <see cref="BuffType"/>.</param>
    void ShowTuningInfo(float[]? effective)
    {
        var vehicle = _playerVehicleBlueprint[_currentMapID].VehicleLevelCollection.GetAt(0).Value;
        var owned = _tuningBlueprint.GetBuffList(_currentMapID, OwnedNodes);
        if (effective is null && _currentNode is { Node: { } node } && IsUnlocked && !IsAtMaximum)
            effective = _tuningBlueprint.GetNextBuff(_currentMapID, node.nodeID, _userRecordManager.GetNodeLevelVehicle(_currentMapID, node.nodeID));
        // 0 stands for no raise: DataTuningInfo shows the next value only if its whole part is
        // above that of the present one.
        int raisedDPS = effective is null ? 0 : _squadStats.GetTemporaryDPSOfVehicle(_currentMapID, effective);
        _tuningInfo.ShowValueWithType(TuningNodeType.DPS, _squadStats.GetTemporaryDPSOfVehicle(_currentMapID), raisedDPS);
        ShowRaised(TuningNodeType.HP, vehicle.GetHP(), BuffType.Health);
        ShowRaised(TuningNodeType.DEF, vehicle.Def, BuffType.Def);
        _power.Show(_squadStats.GetPowerOfVehicle(_currentMapID));

        void ShowRaised(TuningNodeType type, float start, BuffType buff)
        {
            // Bonuses are percentages that add up instead of multiplying. With start 200, 15 owned
            // and 5 to come, bonus is 115, so 230 is shown now and 200 * 120 / 100 = 240 next.
            float bonus = owned[(int)buff] + 100;
            _tuningInfo.ShowValueWithType(type, start * bonus / 100, effective is null ? 0 : start * (bonus + effective[(int)buff]) / 100);
        }
    }

    void OnClick_ConfirmBtn()
    {
        // After a payment the panel slides away; another tap on it must not buy more.
        if (_currentNode is null || !_nodeInfoPopup.IsOpen) return;
        if (!IsUnlocked) _presenter.CheckResourceToActive(_cost, UnlockWay, null, "unlock_tuning");
        else if (!IsAtMaximum) _presenter.CheckResourceToActive(_cost, UpgradeNode, null, "unlock_tuning");
        else ToastManager.Instance.ShowToast(ScriptLocalization.max_upgrade, ToastManager.Instance.MessageColor, ToastRise, ToastStay);
    }

    /// <summary>There is no way back yet.</summary>
    static void OnClick_ResetBtn() => ToastManager.Say(ScriptLocalization._feature_coming_soon);

    void OnClick_KitListBtn() => _screenManager.OpenScreen<TuningKitListPresenter>();

    void UnlockWay()
    {
        // The record comes first: ShowTuningInfo below reads the owned nodes from it, so its
        // figures already count the new ones.
        foreach (int node in _way) _userRecordManager.UnlockNodeVehicle(_currentMapID, node);
        // The map takes the way from its end: for [7, 4, 2] it moves 2, then 4, then 7, and opens
        // the ways from each only after moving it.
        for (int i = _way.Count - 1; i >= 0; i--)
        {
            _map.MoveNodeToUnlockList(_way[i]);
            _map.OpenWaysFrom(_way[i]);
        }
        _mapNodeView.SetAttainableNodes();
        _mapNodeView.UnHighlight();
        CloseInfo();
        _mapNodeView.ShowWayFrom(_currentNode!, LookTime);
        _mapNodeView.StartRoutine(_mapNodeView.UnlockWay(_way));
        ShowTuningInfo(null);
        OnEnhanced();
    }

    void UpgradeNode()
    {
        // Raised before ShowInfoNode, which reads the new level for the next price and preview.
        // The popup stays open, so the next tap can buy another level.
        _userRecordManager.UpgradeNodeVehicle(_currentMapID, _currentNode!.Node!.nodeID);
        ShowInfoNode();
        _currentNode.UnlockNode();
        OnEnhanced();
    }

    void OnEnhanced()
    {
        _mapNodeView.Celebrate(_currentNode!);
        _presenter.IsUpgrade = true;
    }
}
