using Drellix.Game.App.Time;
using Drellix.Game.Definitions.Progression;
using Drellix.Game.UI.Shop;

namespace Drellix.Rascal.Play;

/// <summary>What ends by itself.</summary>
static class Ends
{
    /// <summary>The special offers that come for a while.</summary>
    const int DynamicPack = 7;

    /// <summary>Of all that is still to come: its name, and when, in Unix seconds.</summary>
    public static (string What, long At)[] Find(Device device)
    {
        long now = TimeUtils.GetCurrentTimestampInSeconds();
        var player = device.Player;
        var basement = device.Get<BasementRecordManager>();
        var ends = new List<(string What, long At)>
        {
            ("the day", now + TimeUtils.GetSecondLeftInDay()),
            ("the week", now + TimeUtils.GetSecondLeftInWeek()),
            ("the month", now + TimeUtils.GetSecondLeftInMonth()),
            ("the hour", now - now % 3600 + 3600),
            ("the wait for energy", device.Get<EnergyUpdater>().GetNextTimestampAddEnergy()),
            ("a trip", basement.GetNextDeploymentEnd()),
        };
        if (device.Get<PlayerBattlePassBlueprint>().TryGetValue(0, out var season)) ends.Add(("the season", season.EndTime));
        for (var type = FacilityType.Barrack; type <= FacilityType.ServiceCenter; type++)
        {
            if (!basement.IsExpanding(type)) continue;
            long time = basement.GetTimeExpandReq(type, basement.GetRankFacility(type) + 1);
            ends.Add(($"work on the {type}", basement.GetStartTimeUpRankFacility(type) + time));
        }
        foreach (var pack in player.GetAllAvailableDynamicPackWithID(DynamicPack))
            ends.Add(("an offer", device.Get<SpecialIAPHandler>().GetEndTimeOfDynamicPack(DynamicPack, pack.SubID)));
        foreach (var patient in basement.GetMedicalBayRecord().InjuredStaffList) ends.Add(("an illness", patient.AdmissionTime + patient.TimeToRecover));
        return [.. ends.Where(end => end.At > now + 1)];
    }
}
