namespace Drellix.Game.UI.Garage;

/// <summary>A cell of the garage lists.</summary>
[Coming]
public abstract class BaseItem : Component
{
    /// <summary>The chosen slot of the squad, from 0.</summary>
    public static int CurrentSlot
    {
        get => GarageSelection.Current.CurrentSlot;
        set => GarageSelection.Current.CurrentSlot = value;
    }
}
