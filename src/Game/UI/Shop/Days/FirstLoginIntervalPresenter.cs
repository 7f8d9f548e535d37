/*
 * Runs the popup in which a new player collects one reward a day. BindData fills the cells from
 * LoginRewards and plays their entrance; the button then claims today's reward, or closes the
 * popup when there is nothing to claim. LoginRewards keeps the count and the saving, so the
 * presenter only redraws from it, after a claim as well as when the day changes.
 */
using Drellix.Engine.Tweens;
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Shop;

/// <summary>The rewards of a new player's first seven visits. Its button is the only way out.</summary>
[PopupInfo("FirstLoginInterval", isCloseWhenTapOutside: false)]
public sealed class FirstLoginIntervalPresenter(
    SignalBus signalBus, IScreenManager screenManager, LoginRewards rewards, PlayerGunBlueprint playerGunBlueprint)
    : BasePopupPresenter<ScreenFistLoginIntervalView>(signalBus)
{
    /// <summary>Seconds in which a day appears, and until the next one.</summary>
    const float PopTime = 0.1f, PopGap = 0.05f;

    const float TopOfScreen = 0.85f, TooltipFont = 35;

    public override bool EscapeAction() => false;

    public override void BindData()
    {
        RefreshData();
        // An entrance that is still running would scale the same cells as the new one.
        View.StopRoutines();
        View.StartRoutine(PlayVisual_Open());
    }

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.BtnReceive.OnClick.Add(OnClick_ReceiveReward);
        // Midnight opens the next day under the player's eyes.
        View.Listen<DayChangedSignal>(RefreshData);
    }

    void RefreshData()
    {
        View.TMPReceive.Text = rewards.IsOpen ? ScriptLocalization.receive : ScriptLocalization.close;
        for (int day = 0; day < View.DayItems.Count; day++)
        {
            if (rewards.GetReward(day) is not { } reward) continue;
            string? name = reward.Type == ResourceType.Weapon ? LocalizationManager.GetTranslation(playerGunBlueprint[reward.ItemID].Name) : null;
            // Indexes count from 0 and labels from 1. With three days claimed, indexes 0 to 2 show
            // as claimed and index 3, labelled day 4, is highlighted if today's reward is open.
            // ShowTooltip gets the label back and subtracts 1.
            View.DayItems[day].SetUpItem(day + 1, reward, name, isClaim: day < rewards.Claimed, ShowTooltip);
            View.DayItems[day].HighlightItem(day == rewards.Claimed && rewards.IsOpen);
        }
    }

    void OnClick_ReceiveReward()
    {
        // Read before Claim, which raises the count; afterwards it would point to the next cell
        // and the reward would fly from there.
        int day = rewards.Claimed;
        if (rewards.Claim() is not { } reward)
        {
            CloseView();
            return;
        }
        RefreshData();
        if (reward.Type == ResourceType.WeaponMod)
            screenManager.OpenScreen<ReceivedModPresenter, ReceiveModModel>(new ReceiveModModel { id = reward.ItemID });
        else if (FlyManager.Exists)
            FlyManager.Instance.ShowFlyToMeter(reward, new Vector3(View.DayItems[day].IconImage.Rect.Centre, 0));
    }

    void ShowTooltip(int dayIndex)
    {
        if (!BubbleTooltip.Exists) return;
        var day = (UIRect)View.DayItems[dayIndex - 1].Transform;
        BubbleTooltip.Instance.ShowTooltip(day, View.World.Texts.Format("reward_day_x", dayIndex), TopOfScreen, TooltipFont);
    }

    /// <summary>The days pop up one after the other.</summary>
    IEnumerator<Wait> PlayVisual_Open()
    {
        // The button stays locked until the last cell is in: at 0.15 seconds a cell, seven cells
        // take 1.05 seconds.
        View.BtnReceive.Interactable = false;
        foreach (var item in View.DayItems)
        {
            // All cells shrink before the first one grows, or the later ones would stand at full
            // size until their turn.
            item.Transform.KillTweens();
            item.Transform.LocalScale = Vector3.Zero;
        }
        foreach (var item in View.DayItems)
        {
            item.Transform.ScaleTo(1, PopTime).On(Clock.Real);
            yield return Wait.RealSeconds(PopTime + PopGap);
            item.ShowVisualClaim();
        }
        View.BtnReceive.Interactable = true;
    }
}
