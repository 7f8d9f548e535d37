using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Base;

/// <summary>A deployment in its list.</summary>
public sealed class DataDeployment : DataSelect
{
    public int id;

    /// <summary>Key of the deployment table.</summary>
    public int typeId;
}

/// <summary>A group of staff that can be sent out.</summary>
public sealed class DataPreset : DataSelect
{
    public string name = "";
    public List<StaffRecord> staffs = [];
    public int quantity;
    public int power;

    /// <summary>How likely it succeeds, from 0 to 1.</summary>
    public float chance;

    /// <summary>What the group brings to one of the four working facilities.</summary>
    public int GetPower(int type) => staffs.Sum(staff => staff.StatPoints[type]);
}

/// <summary>A member of staff in a list to choose from.</summary>
public sealed class DataStaffItem(int id) : DataSelect
{
    public int id = id;
    public bool isSelectIntoList;
}
