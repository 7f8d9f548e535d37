/*
 * Ties a cell to the record class T: the class name is the key by which the layout finds the cell,
 * and records are cast to T before the subclass shows them.
 */
namespace Drellix.Game.UI.Home;

/// <summary>A cell for records of one class.</summary>
public abstract class GenericDataInfo<T> : ADataInfo where T : Data
{
    public override string Type => typeof(T).Name;

    public override void ShowAnim()
    {
    }

    public override void ShowInfo(Data data)
    {
        // Null leaves the cell as it was; a record of another class fails in the cast.
        if (data is not null) ShowInfo((T)data);
    }

    protected abstract void ShowInfo(T data);
}
