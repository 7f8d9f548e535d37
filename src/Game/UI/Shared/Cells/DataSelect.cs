namespace Drellix.Game.UI.Shared;

/// <summary>A list record that can be chosen; the cell that shows it hears the change.</summary>
public abstract class DataSelect : Data
{
    public Action<bool>? selectedChanged;

    public bool isChoose
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            selectedChanged?.Invoke(value);
        }
    }
}
