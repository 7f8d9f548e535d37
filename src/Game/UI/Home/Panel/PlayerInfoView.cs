/*
 * Holds the widgets of a player card for other code to fill; it has no logic of its own. The
 * nullable ones may be left out of a layout, so whoever fills the card has to check them first.
 */
namespace Drellix.Game.UI.Home;

/// <summary>The player's card in short.</summary>
public sealed class PlayerInfoView : Component
{
    [Setting] public Image Avatar { get; private set; }
    [Setting] public Image? Flag { get; private set; }
    [Setting("The badge of the account's rank.")] public Image AccLevelImg { get; private set; }
    [Setting] public TextWidget Nickname { get; private set; }
    [Setting] public TextWidget Uid { get; private set; }
    [Setting] public TextWidget Level { get; private set; }
    [Setting] public Button? PlayerInfoBtn { get; private set; }
    [Setting] public Button? AvatarBtn { get; private set; }
    [Setting] public Button? AccLevelBtn { get; private set; }
    [Setting] public Button? OpenVipBtn { get; private set; }
    /// <summary>
    /// Nullable like the account level button, but separate from it: one may be set without the
    /// other.
    /// </summary>
    [Setting] public UIRect? AccLevelNotify { get; private set; }
    [Setting] public Image? MedalVip { get; private set; }
    [Setting] public TextWidget? LevelVipTMP { get; private set; }
}
