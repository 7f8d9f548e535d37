namespace Drellix.Game.UI.Base;

/// <summary>The place whose people are shown first, and whether the base itself lies below the screen.</summary>
public sealed class StaffMngScreenModel : IScreenModel
{
    public FacilityType Type;
    public bool IsFromArea;
}

/// <summary>The chosen people, and where they are now.</summary>
public sealed class ManualStaffToAssignModel : IScreenModel
{
    public List<StaffRecord> staffs = [];
    public FacilityType facilityType;
}

public sealed class DissmissStaffCWModel : ConfirmWindowBaseModel
{
    public List<StaffRecord> staffs = [];

    /// <summary>Runs when they have left.</summary>
    public Action? completeAction;
}

public sealed class IllStaffNoticeModel : ConfirmWindowBaseModel
{
    /// <summary>With the place from which each one was taken to the medical bay.</summary>
    public List<(FacilityType From, int StaffID)> staffs = [];
}
