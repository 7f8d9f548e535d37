/*
 * Fills a device's home base in one pass whose order matters. Hiring comes before the trips, which
 * draw on available staff, and craft records are fetched before the scan and the choice of what to
 * build.
 */
using Drellix.Game.App.Time;
using Drellix.Game.Definitions.HomeBase;

namespace Drellix.Rascal.Pasts;

/// <summary>All his buildings grow, all trips are under way, the tech lab builds whatever it can, and some of his people are ill.</summary>
sealed class Employer : APast
{
    /// <summary>
    /// Crew is both the size of a trip's crew and the most people who fall ill.
    /// </summary>
    const int Trips = 5, Crew = 3;

    public override void Give(Device device, Random chance)
    {
        Pay(device, chance, 100, 5000);
        var basement = device.Get<BasementRecordManager>();
        Hire(device, chance.Next(40, 120));
        long now = TimeUtils.GetCurrentTimestampInSeconds();
        for (var type = FacilityType.Barrack; type <= FacilityType.ServiceCenter; type++) basement.SetStartTimeUpRankFacility(type, now - chance.Next(3600));
        basement.CheckNewDayInBarrack();
        basement.AddDeploymentCanDo(Trips);
        foreach (var trip in device.Get<BasementRecord>().BarrackRecord.GetListDeployment().ToArray())
        {
            // Looked up anew for each trip, as sending a crew may change who is available. With
            // only two free the trip is skipped.
            var free = basement.GetStaffInFacility(FacilityType.Barrack).FindAll(static staff => staff.State == StaffState.AVAILABLE);
            if (free.Count >= Crew) basement.SendDeployment(trip.ID, [.. free.Take(Crew)], successRate: chance.NextSingle(), predictLoss: chance.Next(100));
        }
        foreach (var tree in device.Get<CraftItemBlueprint>())
            foreach (var node in tree.CraftItemNodeCollection) basement.GetCraftItemRecord(node);
        // Has to precede the loop below, which starts only what is PENDING by then, two in three
        // on average: a draw of 0 from 0, 1 and 2 leaves it.
        basement.ScanUnlockableCraftItems();
        foreach (var craft in basement.GetTechLabRecord().GetCraftItemList())
            if (craft.State == CraftItemState.PENDING && chance.Next(3) > 0) basement.SetStateToCraftItem(craft.ID, CraftItemState.CRAFTING);
        foreach (var staff in basement.GetStaffInFacility(FacilityType.Factory).Take(Crew)) basement.AddStaffToMedicalBay(staff, StaffState.ILL, now);
    }
}
