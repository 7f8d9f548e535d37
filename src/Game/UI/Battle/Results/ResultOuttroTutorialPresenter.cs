/*
 * Binds the outcome of the first battle to its view and wires the ways out. BindData reads the
 * outcome, chooses the button for a winner and, after a victory, lets the payout settle and fills
 * the four reward slots before the view starts its timed reveal. The tutorial members hand out the
 * view, the staff slot and the recruit's card.
 */
using Drellix.Game.UI.Base;
using Drellix.Game.UI.Shared;
using Drellix.Game.UI.Tutorials;

namespace Drellix.Game.UI.Battle;

/// <summary>The end of the first battle. A victory pays like the first level and brings the freed prisoner to the base; a lost one begins anew.</summary>
[ScreenInfo("ResultOuttroTutorial")]
public sealed class ResultOuttroTutorialPresenter(
    SignalBus signalBus, IScreenManager screenManager, SceneDirector sceneDirector, UserRecordManager record, PlayerItemReceiver receiver,
    FirstVictoryPayout payout, ResourceIconSO icons)
    : BaseScreenPresenter<ResultOuttroTutorialView>(signalBus), IBattleResult
{
    /// <summary>
    /// Reward puts the freed prisoner in the second slot, so the array needs at least two items and
    /// this index must match.
    /// </summary>
    UIRect StaffSlot => (UIRect)View.PlayCoinRewardItems[1].Transform;

    public Transform Tutorial_GetViewTransform => View.Transform;

    public UIRect Tutorial_HighlightStaffReward()
    {
        StaffSlot.Order = TutorialStep.HighlightOrder;
        return StaffSlot;
    }

    /// <summary>The card of the prisoner who has just come to the base.</summary>
    public void Tutorial_ShowStaff() =>
        screenManager.OpenScreen<PopupStaffReceiveCWPresenter, StaffNoticeModel>(new StaffNoticeModel { staffs = [payout.Recruit] });

    /// <summary>
    /// Covers the two ways out after a victory; the button that repeats a lost battle stays as it
    /// is.
    /// </summary>
    public void EnableButton(bool interact)
    {
        View.BtnGoHome.Interactable = interact;
        View.BtnNextLevel.Interactable = interact;
    }

    public override void BindData()
    {
        bool isWon = LevelManager.Instance.State == LevelState.Victory;
        bool isHomeNext = DrellixConfig.RemoteConfig.TutorialForceOutHome;
        // A victory shows exactly one of these two, chosen by the remote setting. A defeat shows
        // neither, and Present brings BtnAgain instead.
        View.BtnNextLevel.Object.SetActive(isWon && !isHomeNext);
        View.BtnGoHome.Object.SetActive(isWon && isHomeNext);
        if (isWon) Reward();
        View.Present(isWon);
    }

    public override bool EscapeAction() => false;

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.BtnNextLevel.OnClick.Add(OnClickNext);
        View.BtnGoHome.OnClick.Add(() => Leave(SceneNames.Home));
        View.BtnAgain.OnClick.Add(() => Leave(SceneNames.TutorialLevel));
    }

    void Reward()
    {
        // Has to come before the signal below, because Tutorial_ShowStaff reads the Recruit id
        // that is set here. Binding again refills the slots without paying twice.
        payout.Settle();
        Show(View.TutorialRewardItems[0], ResourceType.Coin, payout.LevelCoins);
        Show(View.TutorialRewardItems[1], ResourceType.Cash, payout.LevelCash);
        Show(View.PlayCoinRewardItems[0], ResourceType.Coin, receiver.TotalCoin);
        Show(View.PlayCoinRewardItems[1], ResourceType.Staff, 1);
        if (!record.GetTutorialState((int)TutorialIndex.ReceiveFirstStaff))
            SignalBus.Fire(new TutorialStartSignal { tutorialIndex = TutorialIndex.ReceiveFirstStaff, parent = View.Transform });
    }

    /// <summary>
    /// Being claimed now makes the slot bright and lets FirstShowVisual stamp it with a sound
    /// later.
    /// </summary>
    void Show(RewardItem item, ResourceType type, int amount) =>
        item.Init_Result(claimState: true, icons.GetResourceIcon(type, 0), new ResourceRecord(type, 0, amount), specialReward: false);

    void OnClickNext()
    {
        // Levels count from 0, so this is the first one of the campaign.
        screenManager.OpenScreen<UILevelInfoPresenter, LevelInfoModel>(new LevelInfoModel { level = 0 });
        UIServices.PlaySoundClick();
    }

    void Leave(string scene)
    {
        UIServices.PlaySoundClick();
        sceneDirector.LoadInnerLoadingScene(scene);
    }
}
