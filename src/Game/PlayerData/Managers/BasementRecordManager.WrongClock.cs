/*
 * Looks through the stored start times of facilities, crafts, deployments, patients and the
 * illness check, and sets those that TimeUtils takes for a wrong clock's to the present.
 * GoOnWorking calls MendTimes ahead of the factory, the new day and the recovery scan, so that
 * they find mended times; FitToTables ends with it.
 */
namespace Drellix.Game.PlayerData.Managers;

// What was begun under a clock that ran wrong begins anew now that it is right.

public sealed partial class BasementRecordManager
{
    void MendTimes()
    {
        long now = TimeUtils.GetCurrentTimestampInSeconds();
        MendFacilities(now);
        // FindAll makes a list of its own, so the loop does not depend on CraftItems staying
        // unchanged while signals are handled.
        foreach (var craft in CraftItems.FindAll(craft => TimeUtils.IsFromWrongClock(craft.StartTime)))
        {
            craft.StartTime = now;
            Tell(_updateCraftSignal, craft.ID, UpdateDataAction.Update);
        }
        foreach (var deployment in Deployments.FindAll(deployment => TimeUtils.IsFromWrongClock(deployment.StartTime)))
        {
            deployment.StartTime = now;
            TellDeployment(deployment.ID, UpdateDataAction.Update);
        }
        foreach (var patient in Patients.FindAll(patient => TimeUtils.IsFromWrongClock(patient.AdmissionTime)))
        {
            patient.AdmissionTime = now;
            Tell(_updateMedicalSignal, patient.ID, UpdateDataAction.Update);
        }
        if (TimeUtils.IsFromWrongClock(basement.MedicalBayRecord.LastTimeCalIllnessStaff)) UpdateLastTimeCalIllness(now);
    }

    /// <summary>Work for the next rank, and the offers of the day.</summary>
    void MendFacilities(long now)
    {
        // Steps through the enum from Barrack to the first value that is no workplace, so the
        // workplaces must follow one another without a gap.
        for (var type = FacilityType.Barrack; type.IsWorkplace(); type++)
            if (TimeUtils.IsFromWrongClock(GetStartTimeUpRankFacility(type))) SetStartTimeUpRankFacility(type, now);
        if (!TimeUtils.IsFromWrongClock(basement.BarrackRecord.LastTimeGenDeployment)) return;
        basement.BarrackRecord.LastTimeGenDeployment = now;
        TellFacility(FacilityType.Barrack);
    }
}
