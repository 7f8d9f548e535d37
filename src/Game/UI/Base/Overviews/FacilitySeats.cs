/*
 * Shows a building's staff as a row of places, taken ones first and free ones after. The row
 * reuses its seats: Show makes what is missing, hides what is too many, and gives each visible
 * seat a record or null, which decides between portrait and free mark.
 */
namespace Drellix.Game.UI.Base;

/// <summary>The people of a building, and the places that are still free.</summary>
public sealed class FacilitySeats : Component
{
    [Setting("Somebody's place.")] FacilitySeat _seat;
    [Setting("Holds the places.")] UIRect _row;

    readonly List<FacilitySeat> _seats = [];

    public void Show(IReadOnlyList<StaffRecord> staffs, int capacity)
    {
        // People beyond the capacity still get a seat: capacity 3 with 4 staff gives 4 seats,
        // capacity 5 with 2 gives 3 free ones.
        int count = Math.Max(capacity, staffs.Count);
        while (_seats.Count < count) _seats.Add(World.Content.Make(_seat.Object, _row, Container).Get<FacilitySeat>()!);
        for (int i = 0; i < _seats.Count; i++)
        {
            _seats[i].Object.SetActive(i < count);
            if (i < count) _seats[i].Show(i < staffs.Count ? staffs[i] : null);
        }
    }
}

public sealed class FacilitySeat : Component
{
    [Setting] StaffPortrait _taken;
    [Setting] UIRect _free;

    /// <param name="staff">Null for a free place.</param>
    public void Show(StaffRecord? staff)
    {
        _taken.Object.SetActive(staff is not null);
        _free.Object.SetActive(staff is null);
        if (staff is not null) _taken.Show(staff);
    }
}
