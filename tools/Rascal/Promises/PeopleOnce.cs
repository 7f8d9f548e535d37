/*
 * Holds three records of the same people against each other: the staff list, the trips and the
 * medical bay. Numbers must be unique first, since the later checks find people by them. The first
 * contradiction ends the check with its text.
 */
namespace Drellix.Rascal.Promises;

/// <summary>Everybody is in one place: at work, on a trip that is under way, or in the medical bay with a record of how long.</summary>
sealed class PeopleOnce : APromise
{
    public override string? Ask(Career career)
    {
        if (career.Device.IsLoading || career.Device.IsAsking) return null;
        var record = career.Device.Get<BasementRecord>();
        var basement = career.Device.Get<BasementRecordManager>();
        if (record.Staffs.GroupBy(static each => each.ID).FirstOrDefault(static same => same.Count() > 1) is { } twins)
            return $"{twins.Count()} people have the number {twins.Key}";
        // A trip keeps its people while its state is COMPLETE, too. One without a list of people
        // holds nobody.
        var away = record.BarrackRecord.GetListDeployment().Where(static trip => trip.State is DeploymentState.PROCESSING or DeploymentState.COMPLETE)
            .SelectMany(static trip => trip.StaffIDs ?? []).ToList();
        if (away.Count != away.Distinct().Count()) return "somebody is on two trips";
        foreach (var person in record.Staffs)
        {
            // Compares two truths, so it fails both ways: on a mission without a trip, or on a
            // trip in another state.
            if (person.State == StaffState.ON_MISSION != away.Contains(person.ID)) return $"{person.ID} is {person.State}, which the trips don't know";
            bool isPatient = basement.GetMedicalRecordByStaffId(person.ID) is not null;
            if (person.Facility == FacilityType.MedicalBay != isPatient) return $"{person.ID} is in {person.Facility}, which the medical bay doesn't know";
            if (isPatient != person.State is StaffState.ILL or StaffState.INJURED) return $"{person.ID} is {person.State} in {person.Facility}";
        }
        return null;
    }
}
