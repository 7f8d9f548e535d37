using Drellix.Game.UI.Base;
using Drellix.Game.UI.Home;

namespace Drellix.Game.UI.Tutorials;

// When each lesson of the home scene begins.

public sealed class TutorialStaffManagementTrigger() : LessonTrigger(TutorialIndex.StaffManagement)
{
    /// <summary>Whoever waits for the worth of an old account gets that first.</summary>
    protected override bool IsDue => _basementRecordManager.GetAllStaff().Count >= BaseLock.StaffNeeded && !_userRecordManager.IsAvailableForMarking();

    protected override void OnCreated()
    {
        Listen<HomeInitSignal>(Check);
        CheckOn(NavigateBtnEnum.Home);
    }
}

public sealed class TutorialExpandFacilityTrigger() : LessonTrigger(TutorialIndex.ExpandFacility)
{
    protected override bool IsDue => IsDone(TutorialIndex.StaffManagement) && TutorialExpand.FindFull(_basementRecordManager) is not null;

    protected override bool IsKnown
    {
        get
        {
            for (var type = FacilityType.Barrack; type <= FacilityType.ServiceCenter; type++)
                if (_basementRecordManager.GetRankFacility(type) > 1 || _basementRecordManager.IsExpanding(type)) return true;
            return false;
        }
    }

    protected override void OnCreated() => CheckOn(NavigateBtnEnum.Base);
}

/// <summary>With the choice of the barracks, once a group can go. They also count as chosen when their screen closes, perhaps for another tab.</summary>
public sealed class TutorialDeploymentTrigger() : LessonTrigger(TutorialIndex.Deployment)
{
    [Inject] readonly IScreenManager _screenManager;

    protected override bool IsDue =>
        _screenManager.GetPresenterByType<HomeScreenPresenter>()?.GetCurrentTab() == NavigateBtnEnum.Base
        && _basementRecordManager.IsEnoughDeploymentCanDoLeft()
        && Jobs.Exists(job => StaffPresets.CanSend(_basementRecordManager, job));

    protected override bool IsKnown => Jobs.Exists(static job => job.State != DeploymentState.PENDING);

    List<DeploymentRecord> Jobs => _basementRecordManager.GetBarrackRecord().GetListDeployment();

    protected override void OnCreated() => Listen<OnSelectFacility>(signal =>
    {
        if (signal.type == FacilityType.Barrack) Later(Wait.NextFrame, Check);
    });

    protected override void Prepare() => _basementRecordManager.UnlockAllStaffInFacility(FacilityType.Barrack);
}

public sealed class TutorialAttachmentTrigger() : LessonTrigger(TutorialIndex.Attachment)
{
    protected override bool IsDue => _userRecordManager.GetAttachments().Count > 0;

    protected override bool IsKnown => TutorialAttachment.IsAnyFitted(_userRecordManager);

    protected override void OnCreated() => CheckOn(NavigateBtnEnum.Garage);
}

/// <summary>Where the missions are a tab; their screen asks for the lesson itself.</summary>
public sealed class TutorialIntroMissionTrigger() : LessonTrigger(TutorialIndex.MissionIntro)
{
    protected override bool IsDue => _userRecordManager.IsOpen(Feature.Missions);

    protected override bool IsShort => true;

    protected override void OnCreated() => CheckOn(NavigateBtnEnum.Event);
}
