/*
 * Holds what the popups of the tech lab's nodes have in common: showing a node by its state, and
 * paying for and starting a build. BindData finds the record and calls Refresh, which shows either
 * the lock with what is missing, the building notice, or the offer with its price. Subclasses fill
 * in the item's own details through LoadGeneralInfo and NameOf. CraftItem takes the payment, sets
 * the state and fires CraftItemSignal, on which the nodes of the map redraw and start the
 * countdown.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Base;

/// <summary>Tells what a node of the tech lab makes and needs, and begins to build it.</summary>
public abstract class AbstractInfoCraftItemPresenter<TView>(SignalBus signalBus) : BasePopupPresenter<TView, AbstractInfoCraftItemModel>(signalBus)
    where TView : AbstractInfoCraftItemView
{
    const string Where = "craft_item";

    [Inject] protected readonly UserRecordManager _userRecordManager;
    [Inject] protected readonly BasementRecordManager _basementRecordManager;
    [Inject] readonly IScreenManager _screenManager;
    [Inject] readonly Till _till;

    protected CraftItemNodeData _data = null!;
    protected CraftItemRecord _record = null!;

    protected ItemType Type => (ItemType)_data.TypeID;

    /// <summary>Weapons come with their vehicles: one that was built would be nowhere.</summary>
    protected virtual bool CanCraft => Type != ItemType.Weapon;

    /// <summary>
    /// Worked out anew at each use from the current node, so _data must be set before.
    /// </summary>
    Requirement Needed => Requirement.Of(_data);

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.CloseBtn.OnClick.Add(CloseView);
        View.CraftBtn.SetListener(CraftItem);
    }

    /// <summary>
    /// Sealed, so that node and record are set before any subclass code runs; subclasses join in
    /// through Refresh.
    /// </summary>
    protected sealed override void BindData(AbstractInfoCraftItemModel model)
    {
        _data = model.CraftItemNodeData;
        _record = _basementRecordManager.GetCraftItemRecord(_data);
        Refresh();
    }

    /// <summary>
    /// May call NameOf and does call LoadGeneralInfo, so an override has to prepare what those two
    /// read before it calls this one.
    /// </summary>
    protected virtual void Refresh()
    {
        bool isLocked = _record.State == CraftItemState.LOCK, isCrafting = _record.State == CraftItemState.CRAFTING;
        View.LockNotice.Object.SetActive(isLocked);
        View.LockTMP.Text = isLocked ? GetRequirementsWithNode() : "";
        View.CraftingNotice.Object.SetActive(isCrafting);
        View.TimeTMP.Text = TimeFiller.TextOf(_data.TimeRequired);
        LoadGeneralInfo();
        bool isOffered = !isLocked && !isCrafting;
        View.Requirements.Object.SetActive(isOffered && CanCraft);
        if (!isOffered) View.CraftBtn.HideButton();
        else LoadRequirementsInfo();
    }

    protected abstract void LoadGeneralInfo();

    /// <summary>How the list of what must be built first calls an item.</summary>
    protected abstract string NameOf(int itemID);

    /// <summary>
    /// Runs only when the node is neither locked nor being built. What cannot be crafted keeps a
    /// visible but inactive button and shows no requirements.
    /// </summary>
    void LoadRequirementsInfo()
    {
        if (!CanCraft)
        {
            View.CraftBtn.SetBtnDeActive();
            return;
        }
        View.Requirements.Show(Needed);
        View.CraftBtn.SetBtnActive();
        // The button stays active when something is missing, but a tap then tells what it is
        // instead of starting the build.
        if (!Needed.IsMet(_userRecordManager, _basementRecordManager)) View.CraftBtn.SetBtnChangeFunction(OpenNoticeNotEnoughResource);
    }

    string GetRequirementsWithNode()
    {
        var tree = _basementRecordManager.GetCraftItemCollectionWithType(Type);
        // The tree gives node ids, while NameOf wants item ids, so each node is looked up first. A
        // node without a record counts as not built, because the pattern does not match null.
        return LockedNode.Describe(tree.GetRequirementsWithNodeID(_data.NodeID).Select(node =>
            (NameOf(tree[node].ItemID), _basementRecordManager.GetCraftItemRecordByType(Type, node) is { IsCraftedBefore: true })));
    }

    void OpenNoticeNotEnoughResource() => _screenManager.OpenScreen<ToastCWPresenter, ConfirmWindowBaseModel>(
        new ConfirmWindowBaseModel { title = Needed.DescribeUnmet(_userRecordManager, _basementRecordManager) });

    void CraftItem()
    {
        // Tests everything again at the tap, since state and stock may have changed after the
        // popup was drawn.
        if (_record.State != CraftItemState.PENDING || !CanCraft || !Needed.IsMet(_userRecordManager, _basementRecordManager)) return;
        // Payment comes before the change of state, so a refused purchase leaves the record as it
        // was and the popup open.
        if (!_till.Buy(_data.RequireResources, Where)) return;
        AudioManager.Play2DSfx("ui_buy_equip");
        _basementRecordManager.SetStateToCraftItem(_record.ID, CraftItemState.CRAFTING);
        // Fired after the change of state, because the listening nodes read CRAFTING from the same
        // record.
        SignalBus.Fire(new CraftItemSignal { DataCraft = _record });
        CloseView();
    }
}

/// <summary>A node of a map of the tech lab.</summary>
public sealed class AbstractInfoCraftItemModel : IScreenModel
{
    public CraftItemNodeData CraftItemNodeData = null!;
}

public abstract class AbstractInfoCraftItemView : BaseView
{
    [Setting] public RequirementContainerController Requirements { get; private set; }
    [Setting] public CustomButton CraftBtn { get; private set; }
    [Setting] public Button CloseBtn { get; private set; }
    [Setting("Shown while others must be built first.")] public UIRect LockNotice { get; private set; }
    [Setting] public TextWidget LockTMP { get; private set; }
    [Setting("Shown while it is being built.")] public UIRect CraftingNotice { get; private set; }
    [Setting("How long it takes.")] public TextWidget TimeTMP { get; private set; }
}
