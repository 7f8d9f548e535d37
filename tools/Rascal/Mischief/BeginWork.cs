/*
 * Starts something lasting in the base through its record manager instead of through taps. It
 * draws a facility and one of three actions; if the conditions of that action do not hold, nothing
 * is done and no other action is tried.
 */
using Drellix.Game.App.Time;

namespace Drellix.Rascal.Mischief;

/// <summary>Sends people on a trip, has a building enlarged, or somebody falls ill. By hand that takes too many taps to happen often.</summary>
sealed class BeginWork : AMischief
{
    public override int Share => 5;

    public override bool IsPossible(Career career) => career.Device.IsAtHome;

    public override string Do(Career career, Random chance)
    {
        var device = career.Device;
        var basement = device.Get<BasementRecordManager>();
        long now = TimeUtils.GetCurrentTimestampInSeconds();
        // The upper bound of Next is exclusive, so the + 1 lets ServiceCenter be drawn too.
        var type = (FacilityType)chance.Next((int)FacilityType.Barrack, (int)FacilityType.ServiceCenter + 1);
        var free = basement.GetStaffInFacility(type).FindAll(static staff => staff.State == StaffState.AVAILABLE);
        var trip = device.Get<BasementRecord>().BarrackRecord.GetListDeployment().Find(static each => each.State == DeploymentState.PENDING);
        switch (chance.Next(3))
        {
            // A failed condition leads to default. The trip needs draw 0, Barrack as the facility,
            // a pending deployment and at least one available person there; one to three are sent.
            case 0 when trip is not null && type == FacilityType.Barrack && free.Count > 0:
                basement.SendDeployment(trip.ID, [.. free.Take(3)], successRate: 1, predictLoss: 20);
                return "a trip";
            case 1 when !basement.IsExpanding(type) && basement.GetRankFacility(type) < basement.GetMaxRankFacility(type):
                basement.SetStartTimeUpRankFacility(type, now);
                return $"the {type} grows";
            case 2 when free.Count > 0:
                basement.AddStaffToMedicalBay(free[0], StaffState.ILL, now);
                return "somebody falls ill";
            default: return "nothing";
        }
    }
}
