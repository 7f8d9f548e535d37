/*
 * Carries requests and news around the home screen: tab changes, missing money or resources, gacha
 * draws, battle pass claims and picks from lists. Signals without fields say only that something
 * happened; the others are filled by the sender before they are fired.
 */
using Drellix.Game.UI.Battle;
using Drellix.Game.UI.Shop;
using Drellix.Game.UI.Social;

namespace Drellix.Game.App.Signals;

// Signals of the home screen, shop, battle pass, tasks and level map.

public sealed class HomeInitSignal;

public sealed class ChangeTabSignal
{
    /// <summary>
    /// Left unset this is Shop, the enum's value 0, and not None, which is 5.
    /// </summary>
    public NavigateBtnEnum targetTab;
    public int tab;
}

public sealed class BackToBuyPackageSignal
{
    public int tab;
}

public sealed class NotEnoughMoneySignal
{
    public Currency currency;
}

public sealed class NotEnoughResourceSignal
{
    public ResourceType Type;
}

public sealed class ChangeLanguageSignal;

public sealed class ResetAnimShop;

public sealed class ShowAnimationGachaSignal
{
    /// <summary>The extra of the banner comes last.</summary>
    public DrawnReward[] rewards = [];
}

public sealed class RefreshPackage;

public sealed class RefreshVisualGachaButton;

public sealed class ChooseAvatarSignal
{
    public int ID;
    public AvatarItem item = null!;
}

public sealed class RefreshAccLevelSignal;

public sealed class ScrolledToNewRewardBattlePassSignal;

public sealed class ClaimBattlePassMission;

public sealed class ClaimBattlePassReward;

public sealed class ClaimAllRewardSignal;

public sealed class ScrollToCurrentLevelBattlePassSignal;

public sealed class ChooseLevelSignal
{
    /// <summary>
    /// The null! only quiets the compiler, so the sender must set the item.
    /// </summary>
    public LevelItemView item = null!;
}

public sealed class UIInspectOtherPlayerSignal
{
    public int codePlayer;
}

public sealed class UISelectEmojiSignal
{
    public string idEmoji = "";
}
