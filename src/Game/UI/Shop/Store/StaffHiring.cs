namespace Drellix.Game.UI.Shop;

/// <summary>New staff who come with a package or a draw, and what becomes of them.</summary>
public sealed class StaffHiring(BasementRecordManager basement)
{
    /// <summary>Stands for the rank that the player has now.</summary>
    const int CurrentRank = -1;

    /// <summary>Of the people who come with the extension of the base.</summary>
    const int GoodStaff = 5, GoodRank = 3, OtherStaff = 15;

    /// <summary>By the ranks of the others, from the lowest.</summary>
    static readonly float[] _rankWeights = [20, 30, 30, 12, 8];

    /// <summary>Takes somebody in. Well-known people come only once; who is exchanged is not taken in.</summary>
    /// <param name="isStatic">The table describes this person.</param>
    public StaffOutcome Hire(StaffRecord staff, bool isStatic)
    {
        if (isStatic && basement.CheckExistStaticStaff(staff)) return StaffOutcome.Exchanged;
        basement.SaveNewStaff(staff);
        return basement.GetStaffWithId(staff.ID) is null ? StaffOutcome.Left : StaffOutcome.Joined;
    }

    public List<ResourceRecord> HireForExpansion() =>
        HireByRank(Enumerable.Range(0, GoodStaff + OtherStaff).Select(i => i < GoodStaff ? GoodRank : GameServices.RandomIndexFromRates(_rankWeights)));

    /// <summary>Takes in somebody new of each rank.</summary>
    /// <returns>A record for each of them, with their id.</returns>
    public List<ResourceRecord> HireByRank(IEnumerable<int> ranks)
    {
        var hired = new List<ResourceRecord>();
        int left = 0;
        foreach (int rank in ranks)
        {
            // The number of somebody who left at once must not go to the next one.
            var staff = basement.CreateNewStaffWithRank(rank, left, CurrentRank);
            if (Hire(staff, isStatic: false) == StaffOutcome.Left) left++;
            hired.Add(new ResourceRecord(ResourceType.Staff, staff.ID, 1));
        }
        return hired;
    }
}
