/*
 * Gathers the widgets of a player's card and draws the vehicles that are listed on it outside the
 * squad. The view has no logic: its properties can be set only from within, and whoever shows the
 * card decides which parts are visible. A listed vehicle passes through three small types: a data
 * object wraps one SlotInfoModel, the cell view fixes the data type of a row, and the item view
 * hands slot, vehicle and level on to a VehicleCardItem.
 */
using Drellix.Game.UI.Battle;
using Drellix.Game.UI.Home;
using Drellix.Game.UI.Shared;
using Drellix.Game.UI.Shop;

namespace Drellix.Game.UI.Social;

public sealed class PlayerInfoEditorView : BaseView
{
    [Setting] public Button BackBtn { get; private set; }

    [Setting("Shown until the server has answered.")] public UIRect LoadingObject { get; private set; }

    [Setting] public Button AvatarBtn { get; private set; }

    [Setting] public Image AvatarImg { get; private set; }

    [Setting("Tells that the face can be changed.")] public UIRect AvatarPen { get; private set; }

    [Setting] public TextWidget NameTMP { get; private set; }

    [Setting] public Image CountryFlagImg { get; private set; }

    [Setting] public Button ChangeNameBtn { get; private set; }

    [Setting] public TextWidget IdTMP { get; private set; }

    [Setting] public Button CopyBtn { get; private set; }

    [Setting] public Button OpenVipInfoBtn { get; private set; }

    [Setting] public MedalVip MedalVip { get; private set; }

    [Setting] public TextWidget VipLevelTMP { get; private set; }

    [Setting("Fills the place of what only the server gives.")] public UIRect Ride { get; private set; }

    [Setting("Only on the cards of others.")] public UIRect FriendSection { get; private set; }

    [Setting] public Button AddFriendBtn { get; private set; }

    [Setting] public Button RemoveFriendBtn { get; private set; }

    [Setting] public Button AccLevelBtn { get; private set; }

    [Setting("Badge of the account's rank.")] public Image AchievementImg { get; private set; }

    [Setting] public TextWidget LevelTMP { get; private set; }

    [Setting] public TextWidget LevelTitleTMP { get; private set; }

    [Setting] public TextWidget StarTMP { get; private set; }

    [Setting("A reward of a level waits.")] public UIRect NotifyLevelBonus { get; private set; }

    [Setting] public TextWidget AchievementPointTMP { get; private set; }

    [Setting] public TextWidget PowerTMP { get; private set; }

    [Setting("Leads to the ranking of points.")] public Button AchBtn { get; private set; }

    [Setting("Leads to the ranking of power.")] public Button PowBtn { get; private set; }

    [Setting("On the player's own card.")] public Button BindingButton { get; private set; }

    [Setting("Squad and cups.")] public UIRect Mid { get; private set; }

    /// <summary>
    /// Starts as an empty array, so a loop that runs before it is filled does nothing, while the
    /// single widgets around it are null until then.
    /// </summary>
    [Setting] public VehicleCardItem[] VehicleCardItems { get; private set; } = [];

    [Setting] public AchievementMission AchievementMission { get; private set; }

    [Setting("All other vehicles, in place of squad and cups.")] public UIRect Owned { get; private set; }

    [Setting] public AdvanceListScrollView CarScroll { get; private set; }

    [Setting("Shown to the player himself when there are no others.")] public UIRect HintTMP { get; private set; }

    [Setting] public Button ExpandBtn { get; private set; }

    [Setting] public TextWidget ExpandBtnTMP { get; private set; }

    [Setting] public Image ExpandIcon { get; private set; }
}

/// <summary>A vehicle outside the squad.</summary>
public sealed class PlayerVehicleData : Data
{
    /// <summary>
    /// Has to be set by whoever creates the row: null! only quiets the compiler, and UpdateUI reads
    /// the slot without a check.
    /// </summary>
    public SlotInfoModel slot = null!;
}

/// <summary>
/// Adds nothing to its base; it only binds the generic cell to PlayerVehicleData under a name
/// without type parameters.
/// </summary>
public sealed class PlayerVehicleCellView : GenericEnhanceCellView<PlayerVehicleData>;

public sealed class PlayerVehicleItemView : AEnhanceItemView<PlayerVehicleData>
{
    [Setting] VehicleCardItem _card;

    /// <summary>
    /// Passes the index on unchanged, so a vehicle that has no place in the squad reaches Show with
    /// -1 as its slot.
    /// </summary>
    public override void UpdateUI() => _card.Show(_data.slot.Index, _data.slot.VehicleID, _data.slot.VehicleLevel);
}
