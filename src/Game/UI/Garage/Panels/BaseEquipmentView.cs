/*
 * Holds the widgets that BaseEquipmentPresenter and its subclasses fill and listen to. The base
 * class carries what the panels share, and each subclass adds the widgets of one kind of item.
 * Widgets marked as nullable may be left out of a layout, and the presenter then skips the step
 * that needs them.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Garage;

/// <summary>The items of one kind, below the card of the chosen one.</summary>
public abstract class BaseEquipmentView : BaseView
{
    [Setting] public Button BackBtn { get; private set; }
    [Setting] public Button ShopBtn { get; private set; }
    [Setting("The place in the shop that sells these items.")] public ShopTab ShopTab { get; private set; }
    /// <summary>
    /// Its CurrentID is what the presenter takes for the current item.
    /// </summary>
    [Setting] public EquipmentInfo ItemInfo { get; private set; }
    [Setting] public EquipmentScrollView ItemScrollView { get; private set; }
    [Setting("Says where these items come from, while the list leaves room for that.")] public UIRect ChangeShopTabObj { get; private set; }
    [Setting("Shown with it while the list is empty.")] public UIRect NothingYet { get; private set; }
    [Setting("Leads to the shop, too.")] public Button ChangeShopTabBtn { get; private set; }
    [Setting("Names the vehicle.")] public TextWidget NameCar { get; private set; }
    [Setting("Fits the chosen item, or takes it off; missing where the card does that.")] public Button? SelectBtn { get; private set; }
    [Setting] public BaseUpgradeButton? UpgradeBtn { get; private set; }
    /// <summary>
    /// Without it the presenter does not sort by strength at all.
    /// </summary>
    [Setting("Puts the strongest first, or the newest again; missing where the list orders itself.")] public Button? StrongestBtn { get; private set; }
    [Setting("Gives the buttons one size of type.")] public GroupButtonChanger? GroupButtonChanger { get; private set; }
}

/// <summary>
/// EquipmentInfo looks at the type of the view above it to decide what it describes, and this type
/// selects drones.
/// </summary>
public sealed class DronePanelView : BaseEquipmentView
{
    [Setting("Leads to the options.")] public Button EnhanceBtn { get; private set; }
}

/// <summary>
/// Selects mods for the card in the same way.
/// </summary>
public sealed class WeaponModView : BaseEquipmentView
{
    [Setting] public BaseUpgradeButton UpgradeSkillBtn { get; private set; }
}

/// <summary>
/// The card has no case for this type and reaches attachments by default, as it would for any new
/// view without a case of its own.
/// </summary>
public sealed class AttachmentPanelView : BaseEquipmentView
{
    [Setting("Chooses the perk that the list shows.")] public Button FilterBtn { get; private set; }
    [Setting("Turns the order of the list around.")] public Button SortBtn { get; private set; }

    // What a lesson about attachments points at.

    [Setting] public UIRect AttachmentInfo { get; private set; }
    [Setting] public Button AttachmentEquipBtn { get; private set; }
    [Setting] public UIRect CurrentAttachmentSlotArea { get; private set; }
    [Setting] public UIRect BonusStatsArea { get; private set; }
    [Setting] public UIRect CapacitySlotText { get; private set; }
}
