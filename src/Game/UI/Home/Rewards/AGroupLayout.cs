/*
 * Turns a list of records into a row of live cells. ShowGroupInfo parks all the cells in use,
 * takes or makes one for each record, fills it, and then lets the subclass arrange the container
 * through Refresh. Cells move between two lists, active and recycled, and change their parent
 * along with the list. The animations read ActiveData, so the group has to be filled before it is
 * prepared or revealed.
 */
namespace Drellix.Game.UI.Home;

/// <summary>Gives each record a cell of its kind, in the order of the records. Cells are kept and used again.</summary>
public abstract class AGroupLayout : Component
{
    [Setting("A cell for each kind of record.")] ADataInfo[] _prefabToSpawn = [];
    [Setting("Holds the cells that are not shown; switched off.")] UIRect _recycledCellViewContainer;
    [Setting("Holds the cells that are shown.")] protected UIRect _container;

    readonly List<ADataInfo> _activeCellViews = [], _recycledCellViews = [];

    /// <summary>The cells that are shown.</summary>
    public IReadOnlyList<ADataInfo> ActiveData => _activeCellViews;

    public void ShowGroupInfo(List<Data> data)
    {
        SpawnRewardItemSlot(data);
        Refresh(data.Count);
    }

    protected abstract void Refresh(int rewardCount);

    void SpawnRewardItemSlot(List<Data> data)
    {
        // Parked before any are taken, so that the cells of the last list can serve this one.
        RecycleAllCells();
        foreach (var item in data) AddCellView(item)?.ShowInfo(item);
    }

    void RecycleAllCells()
    {
        // The list is only cleared after its cells have been copied to the recycled ones.
        foreach (var cell in _activeCellViews) cell.Transform.SetParent(_recycledCellViewContainer, keepWorld: false);
        _recycledCellViews.AddRange(_activeCellViews);
        _activeCellViews.Clear();
    }

    ADataInfo? AddCellView(Data data)
    {
        // Null only when neither a parked cell nor a template has this type; the record is then
        // skipped and the rest go on.
        if (Take(data.TypeData) is not { } cell)
        {
            Log.Warning($"\"{Object.Path}\" has no cell for {data.TypeData} and leaves it out.");
            return null;
        }
        cell.Transform.SetParent(_container, keepWorld: false);
        // The cell is already a child here, so the last index is the count less one. This keeps
        // the cells in the order of the records.
        cell.Transform.SiblingIndex = _container.ChildCount - 1;
        cell.Transform.LocalScale = Vector3.One;
        _activeCellViews.Add(cell);
        return cell;
    }

    ADataInfo? Take(string type)
    {
        // With two parked cells of a type and three records of it, two are used again and the
        // third is made from the template.
        int parked = _recycledCellViews.FindIndex(cell => cell.Type == type);
        if (parked < 0)
        {
            var template = Array.Find(_prefabToSpawn, template => template.Type == type);
            return template is null ? null : World.Content.Make(template.Object, _container).Get<ADataInfo>();
        }
        var cell = _recycledCellViews[parked];
        _recycledCellViews.RemoveAt(parked);
        return cell;
    }
}
