using Drellix.Game.UI.Base;

namespace Drellix.Game.UI.Tutorials;

/// <summary>Sends the first people out. Its way begins at the box of the barracks, which the player has just opened.</summary>
public sealed class TutorialDeployment : BaseStep
{
    protected override async Task Lead()
    {
        Dim(CanvasTutorials.LIGHTDARK_HOVER);
        await Rest();
        await TapInBox(FacilityType.Barrack, Base.Tutorial_GetFunctionBtn);
        var barracks = await Screen<BarrackPresenter>();
        barracks.Tutorial_ShowEasiest();
        await Rest();
        if (barracks.Tutorial_GetFirstMission is { } job)
        {
            await ShowJob(barracks, job);
            if (barracks.Tutorial_GetDispatchPresetTable is { } group) await Send(barracks, group);
        }
        OnSelfFinishTutorial();
    }

    async Task ShowJob(BarrackPresenter barracks, DeploymentInfoView job)
    {
        await Talk(0, lines: 3, (UIRect)job.Transform);
        await Talk(0, lines: 1, barracks.Tutorial_GetRewardTable);
        await Talk(0, lines: 1, (UIRect)barracks.Tutorial_GetFirstReward.Transform);
        Ask(0);
        await Tap(barracks.Tutorial_GetConfirmBtn);
        barracks.Tutorial_ShowStrongest();
        await Rest();
    }

    /// <summary>Who has sent people out knows how, even if he leaves before the last word.</summary>
    async Task Send(BarrackPresenter barracks, StaffPresetInfoView group)
    {
        await Talk(0, lines: 1, (UIRect)group.Transform);
        Ask(0);
        var send = barracks.Tutorial_GetDispatchBtn;
        await Tap(send.Rect, () =>
        {
            _recordManager.SetCompleteStep((int)IndexOfTutorial);
            send.Click();
        });
        await Rest();
        await Talk(0);
    }
}
