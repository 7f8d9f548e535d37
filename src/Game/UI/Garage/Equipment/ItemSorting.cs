using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Garage;

public static class ItemSorting
{
    /// <summary>Items of equal worth keep their order.</summary>
    public static IEnumerable<T> Sorted<T>(this IEnumerable<T> items, SortType sortType, Func<T, float> worth) =>
        sortType == SortType.Ascending ? items.OrderBy(worth) : items.OrderByDescending(worth);

    /// <summary>Chooses the first record and no other.</summary>
    public static void ChooseFirstItem(List<Data> data)
    {
        for (int i = 0; i < data.Count; i++) ((DataSelect)data[i]).isChoose = i == 0;
    }
}
