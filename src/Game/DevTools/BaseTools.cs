using Drellix.Game.UI.Base;

namespace Drellix.Game.DevTools;

/// <summary>
/// Opens the screens of the home base over the running home scene, with people and materials, and lets time pass. Open it with
/// ./play --scene BaseTools.
/// </summary>
public sealed class BaseTools : Component
{
    const string Where = "base_tools";
    const int Amount = 20_000;

    [Inject] readonly IScreenManager _screens;
    [Inject] readonly UserRecordManager _player;
    [Inject] readonly BasementRecordManager _basement;
    [Inject] readonly TimeUpdater _time;

    /// <summary>People of all ranks, and what buildings and workshops need.</summary>
    public void Grant()
    {
        // A lesson would lead whoever looks at a screen.
        TutorialIndex[] lessons = [TutorialIndex.StaffManagement, TutorialIndex.ResourceOverview, TutorialIndex.ExpandFacility,
            TutorialIndex.Deployment, TutorialIndex.FacilityLevel];
        foreach (var lesson in lessons) _player.SetCompleteStep((int)lesson);
        for (int i = 0; i < 30; i++) Hire(i % 7);
        ResourceType[] kinds = [ResourceType.FuelResource, ResourceType.CommonMetal, ResourceType.PreciousMetal, ResourceType.Cash];
        foreach (var kind in kinds) _player.AddResourceWithType(kind, 0, Amount, 0, Where);
        _basement.BeginDuties();
    }

    public void Barrack() => _screens.OpenScreen<BarrackPresenter>();

    public void Factory() => _screens.OpenScreen<FactoryPresenter, FactoryOpenModel>(new FactoryOpenModel());

    /// <summary>At what the rank limit of the buildings needs.</summary>
    public void RankLimit() => _screens.OpenScreen<FactoryPresenter, FactoryOpenModel>(
        new FactoryOpenModel { page = 1, typeMoveTo = SupplementItemType.FacilityRankCapIncrease, isMoveToType = true });

    public void TechLab() => _screens.OpenScreen<TechLabPresenter, FocusModel>(new FocusModel { tab = ItemType.Attachment });

    public void Staff() => _screens.OpenScreen<StaffManagerPresenter, StaffMngScreenModel>(new StaffMngScreenModel());

    public void FreeStaff() => _screens.OpenScreen<PopupStaffReceiveCWPresenter, StaffNoticeModel>(
        new StaffNoticeModel { staffs = [Hire(6), Hire(4), Hire(2), Hire(1), Hire(0)] });

    public void Hurt()
    {
        foreach (var staff in _basement.GetStaffInFacility(FacilityType.Factory).Take(2))
            _basement.AddStaffToMedicalBay(staff, StaffState.ILL, TimeUtils.GetCurrentTimestampInSeconds());
    }

    public void SkipHours(int hours) => _time.Skip(TimeSpan.FromHours(hours));

    int Hire(int rank)
    {
        var staff = _basement.CreateNewStaffWithRank(rank, 0, -1);
        _basement.SaveNewStaff(staff);
        return staff.ID;
    }
}
