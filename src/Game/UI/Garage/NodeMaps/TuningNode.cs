/*
 * Keeps one button of a tuning map in step with the node that SetUp puts behind it. SetUp fills
 * the frame and the picture; level text, button style, cover and glow all come from SetLevel, in
 * which each change of state, glow or choice ends. That look rests on _state, _glows and _isChosen
 * together with the levels in the player's record. A click changes nothing here: it only fires a
 * signal that carries this button.
 */
using Drellix.Engine.Tweens;
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Garage;

/// <summary>A node of a vehicle's tuning map. Its look tells whether it is open, on the way to the chosen one, or locked.</summary>
public sealed class TuningNode : NodeUI
{
    /// <summary>Of the chosen node, and the seconds in which it grows.</summary>
    const float ChosenScale = 1.2f, ChooseTime = 0.2f;

    [Setting] Button _button;
    [Setting("The frame; its style tells the rank.")] Widget icon;
    [Setting("The picture of what it raises.")] Image image;
    [Setting("Lies over it while nothing leads to it.")] UIRect attainable;
    [Setting] TextWidget _levelTMP;
    [Setting("Glows around it while it is chosen or on the way.")] SceneObject fxAttainableObj;
    [Setting("Flashes when it is unlocked or rises.")] SceneObject fxUnlockObj;
    [Setting("Marks the first node of a new vehicle.")] SceneObject firstNodeFx;
    [Setting("Of an open node.", Names = "Style")] string _openStyle = "";
    [Setting("Of an open node at its highest level.", Names = "Style")] string _fullStyle = "";
    [Setting("Of a node that is not unlocked.", Names = "Style")] string _lockedStyle = "";
    [Setting("Of a node that can be unlocked next.", Names = "Style")] string _nextStyle = "";
    [Setting("Of a node on the way to the chosen one.", Names = "Style")] string _wayStyle = "";
    [Setting("Of the chosen node, until it is unlocked.", Names = "Style")] string _chosenStyle = "";

    [Inject] readonly SignalBus _signalBus;
    [Inject] readonly UserRecordManager _userRecordManager;
    [Inject] readonly VehicleTuningBlueprint _tuning;
    [Inject] readonly BuffTypeSO _buffs;

    /// <summary>
    /// One object serves all clicks; SetUp points it at this button.
    /// </summary>
    readonly ChooseNodeSignal _chooseNodeSignal = new();

    /// <summary>Made when they are first needed, and kept: most nodes never show any.</summary>
    SceneObject? _attainableParticle, _fxUnlock, _firstNodeParticle;
    /// <summary>
    /// Locked until the first SetState, as that is the enum's zero.
    /// </summary>
    NodeStates _state;
    /// <summary>
    /// A chosen node glows too; _isChosen only tells it from one that lies on the way.
    /// </summary>
    bool _glows, _isChosen;

    /// <summary>None where the vehicle has fewer nodes than the map has places.</summary>
    public Node? Node { get; private set; }

    /// <summary>It shows its state with the next <see cref="SetState"/>.</summary>
    public void SetUp(Node? node, NodeItemSO look)
    {
        Node = node;
        Object.SetActive(node is not null);
        if (node is null) return;
        icon.Style = look.GetBGWithRank(node.rank);
        // The first bonus of level 0 gives the picture; without such a level, or with an empty
        // bonus list, there is none.
        image.Icon = _tuning.GetTuningLevel(node.vehicleID, node.nodeID, 0) is { NodeData: [var bonus, ..] } ? _buffs.GetInfo(bonus.NodeType)?.Icon : null;
        _chooseNodeSignal.node = this;
        _fxUnlock?.Hide();
        // Set directly, since ShowFXAttainable would draw at once with the state of the previous
        // node.
        _glows = false;
    }

    public void SetState(NodeStates state)
    {
        _state = state;
        // SetFirstNode therefore has to come after SetState, as in MapNodeView.SetAttainableNodes,
        // or its mark vanishes again.
        _firstNodeParticle?.Hide();
        SetLevel();
    }

    public void SetLevel()
    {
        // MapNodeView.ShowMap may call UnChoose on a place that has just lost its node.
        if (Node is null) return;
        int level = _userRecordManager.GetNodeLevelVehicle(Node.vehicleID, Node.nodeID);
        int highest = _userRecordManager.GetMaxNodeLevelVehicle(Node.vehicleID, Node.nodeID);
        // Levels count from 0 but are shown from 1: level 0 with a highest of 4 reads 1/5.
        _levelTMP.Text = $"{level + 1}/{highest + 1}";
        // Being unlocked outranks the glow, so an open node keeps its open or full style even
        // while it is chosen.
        _button.Style = CheckUnlocked() ? level >= highest ? _fullStyle : _openStyle : StyleOfLocked();
        attainable.Object.SetActive(CheckLocked() && !_glows);
        ShowGlow();
    }

    public void ShowFXAttainable(bool isShown)
    {
        // UnHighlight calls this on all nodes that are not unlocked; those that stay as they are
        // skip the redraw.
        if (_glows == isShown) return;
        _glows = isShown;
        SetLevel();
    }

    /// <summary>It was unlocked, or has a new level.</summary>
    public void UnlockNode()
    {
        AudioManager.Play2DSfx("ui_unlock_node");
        // A flash starts whenever it appears.
        _fxUnlock?.Hide();
        _fxUnlock ??= World.Content.Make(fxUnlockObj, Transform);
        _fxUnlock.Show();
        // The state is still the old one here; MapNodeView.UnlockWay sets Visited right
        // afterwards, which draws again.
        SetLevel();
    }

    public void SetFirstNode()
    {
        _firstNodeParticle ??= MakeBehind(firstNodeFx);
        _firstNodeParticle.Show();
    }

    public void Choose()
    {
        Grow(ChosenScale);
        // Not through ShowFXAttainable: a node already glowing on the way would return early there
        // and keep the way's style.
        _isChosen = _glows = true;
        SetLevel();
    }

    public void UnChoose()
    {
        Grow(1);
        _isChosen = _glows = false;
        SetLevel();
    }

    public bool CheckCanUnlock() => _state == NodeStates.Attainable;

    public bool CheckUnlocked() => _state == NodeStates.Visited;

    public bool CheckLocked() => _state == NodeStates.Locked;

    protected override void OnCreated() => _button.OnClick.Add(SelectNode);

    void SelectNode()
    {
        if (Node is not null) _signalBus.Fire(_chooseNodeSignal);
    }

    void Grow(float scale)
    {
        // A node chosen and left within the 0.2 seconds would otherwise have two tweens pulling at
        // its scale.
        RectTrans.KillTweens();
        RectTrans.ScaleTo(scale, ChooseTime).WithEase(Ease.InOutQuad);
    }

    string StyleOfLocked()
    {
        if (_glows) return _isChosen ? _chosenStyle : _wayStyle;
        return CheckCanUnlock() ? _nextStyle : _lockedStyle;
    }

    void ShowGlow()
    {
        // Without a glow nothing is made; an effect that already exists is only switched.
        if (_glows) _attainableParticle ??= MakeBehind(fxAttainableObj);
        _attainableParticle?.SetActive(_glows);
    }

    SceneObject MakeBehind(SceneObject effect)
    {
        var made = World.Content.Make(effect, Transform);
        made.Transform.SiblingIndex = 0;
        return made;
    }
}
