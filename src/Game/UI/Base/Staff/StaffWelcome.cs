namespace Drellix.Game.UI.Base;

/// <summary>Presents somebody who comes alone: a large portrait with the name and the place that suits best.</summary>
public sealed class StaffWelcome : Component
{
    [Setting] StaffPortrait _cover;
    [Setting] TextWidget _nameTMP;
    [Setting("Name of the place that suits best.")] TextWidget _placeTMP;

    [Inject] readonly BasementRecordManager _basement;
    [Inject] readonly StaffInfoBlueprints _names;

    /// <param name="staff">Null hides it.</param>
    public void Show(StaffRecord? staff)
    {
        Object.SetActive(staff is not null);
        if (staff is null) return;
        _cover.Show(staff);
        _nameTMP.Text = _names.GetName(staff.FirstNameID, staff.SecondNameID);
        _placeTMP.Text = _basement.GetFacilityName((FacilityType)_basement.GetHighestStatPointId(staff.StatPoints));
    }
}
