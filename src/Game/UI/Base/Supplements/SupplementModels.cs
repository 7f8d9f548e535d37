namespace Drellix.Game.UI.Base;

/// <summary>Which map of the factory is shown first.</summary>
public sealed class FactoryOpenModel : IScreenModel
{
    public int page;

    /// <summary>What the player has come for, if <see cref="isMoveToType"/> says so: its next level opens at once.</summary>
    public SupplementItemType typeMoveTo;

    public bool isMoveToType;
}

/// <summary>A node of the maps.</summary>
public sealed class SupplementDataModel : IScreenModel
{
    public int NodeID;

    /// <summary>The building that offers it.</summary>
    public FacilityType Type;
}
