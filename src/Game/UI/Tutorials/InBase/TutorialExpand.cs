using Drellix.Game.UI.Base;

namespace Drellix.Game.UI.Tutorials;

/// <summary>Shows in a building without a free place how it grows. Whether to begin is up to the player.</summary>
public sealed class TutorialExpand : BaseStep
{
    /// <summary>Canvas units that the list of people and the note over it need between the costs and the mechanic.</summary>
    const float ListRoom = 370;

    /// <summary>The first building that is full and for which everything is there to let it grow; null when there is none.</summary>
    public static FacilityType? FindFull(BasementRecordManager basement)
    {
        for (var type = FacilityType.Barrack; type <= FacilityType.ServiceCenter; type++)
            if (basement.IsFacilityFull(type) && !basement.IsExpanding(type) && basement.CanFacilityRankUpgrade(type, out _, out _)) return type;
        return null;
    }

    protected override async Task Lead()
    {
        if (FindFull(_basement) is { } building)
        {
            Dim(CanvasTutorials.LIGHTDARK_HOVER);
            await Rest();
            await Talk(0);
            await Visit(building);
            await ShowRoom(building);
        }
        OnSelfFinishTutorial();
    }

    async Task ShowRoom(FacilityType building)
    {
        switch (building)
        {
            case FacilityType.Barrack: await ShowRoom(await Screen<OverviewBarrackPresenter>()); break;
            case FacilityType.TechLab: await ShowRoom(await Screen<OverviewTechLabPresenter>()); break;
            case FacilityType.Factory: await ShowRoom(await Screen<OverviewFactoryInfoPresenter>()); break;
            case FacilityType.ServiceCenter: await ShowRoom(await Screen<OverviewServiceCenterInfoPresenter>()); break;
        }
    }

    async Task ShowRoom<TView>(OverviewFacilityInfoPresenter<TView> overview) where TView : OverviewFacilityInfoView
    {
        await Talk(1, lines: 2, overview.Tutorial_GetCapacityText);
        await Talk(1, lines: 1, overview.Tutorial_GetExpansionArea, ListRoom);
        await Talk(1, lines: 2, overview.Tutorial_GetExpandButton.Rect);
    }
}
