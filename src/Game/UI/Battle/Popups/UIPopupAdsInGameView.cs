/*
 * Holds the controls of the ad offer in battle. BtnCancel and BtnClose both decline, and the
 * length of FlyIcons limits how many icons fly for a reward.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Battle;

public sealed class UIPopupAdsInGameView : BaseView
{
    [Setting] public Button BtnAds { get; private set; }
    [Setting] public Button BtnCancel { get; private set; }
    [Setting] public Button BtnClose { get; private set; }
    [Setting] public Label AmountText { get; private set; }
    [Setting] public Image ItemIcon { get; private set; }
    [Setting("Where the icons of a reward fly.")] public UIRect FlyTarget { get; private set; }
    [Setting] public FlyToMeter[] FlyIcons { get; private set; } = [];
}
