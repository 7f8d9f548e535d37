/*
 * Presents the account level that the player has reached, with its rewards, and hands them over on
 * confirmation. BindData notes the level and plays the animation; Confirm gives the rewards,
 * refreshes the promoted level, signals the change and goes on to the list of all level bonuses.
 * Escape is refused, so the popup is left through Confirm.
 */
using Drellix.Game.UI.Home;
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Social;

/// <summary>Celebrates what account level the player has reached since the last time. Only its button closes it, and gives what is shown.</summary>
[PopupInfo("AccountLvUp", isCloseWhenTapOutside: false, mustHaveBlurBackground: false)]
public sealed class AccountLvUpPresenter(SignalBus signalBus, IScreenManager screens, UserRecordManager player, AccountLevelBlueprint levels)
    : BasePopupPresenter<AccountLvUpView>(signalBus)
{
    /// <summary>
    /// Taken once at opening, so that Confirm gives the rewards of the level on show even if the
    /// player has risen meanwhile.
    /// </summary>
    int _level;

    ResourceRecord[] Rewards => levels.GetRewardAtLevel(_level) ?? [];

    public override void BindData()
    {
        _level = player.GetPlayerLevel();
        View.TitleTMP.Text = RankUpNotify.TextOf(_level);
        View.RankUpAnim.SetAccountLevel(_level);
        PlayerTaskReward.ShowAll(View.Rewards, Rewards);
        View.ShowFX();
    }

    public override bool EscapeAction() => false;

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.ConfirmBtn.OnClick.Add(Confirm);
    }

    void Confirm()
    {
        // Gives nothing if this level's reward was taken before; the steps below follow either
        // way.
        LevelBonusInfo.Give(player, _level, Rewards, View.Rewards);
        player.RefreshPromotedLevel();
        SignalBus.Fire(new RefreshAccLevelSignal());
        CloseView();
        screens.OpenScreen<AccountLvBonusPresenter>();
    }
}

public sealed class AccountLvUpView : BaseView
{
    [Setting] public Button ConfirmBtn { get; private set; }
    [Setting] public TextWidget TitleTMP { get; private set; }
    [Setting] public RankUpGroup RankUpAnim { get; private set; }
    [Setting("What the level gives.")] public PlayerTaskReward[] Rewards { get; private set; } = [];

    public void ShowFX() => RankUpAnim.PlayAnim();
}
