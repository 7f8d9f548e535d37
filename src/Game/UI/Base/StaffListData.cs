namespace Drellix.Game.UI.Base;

/// <summary>A deployment in its list.</summary>
public sealed class DataDeployment : DataSelect
{
    public int id;
    /// <summary>Key of the deployment table.</summary>
    public int typeId;
}

/// <summary>A saved group of staff.</summary>
[Coming]
public sealed class DataPreset : Data;

/// <summary>A member of staff in a list to choose from.</summary>
public sealed class DataStaffItem(int id) : DataSelect
{
    public int id = id;
    public bool isSelectIntoList;
}
