namespace Drellix.Game.UI.Garage;

/// <summary>Shows what the vehicle carries of one kind of equipment, and leads to more of it.</summary>
public class EquipmentBtn : Component
{
    [Setting] public Button Button { get; private set; }
    [Setting] Image _iconImg;
    [Setting("Shown while there is none.")] protected UIRect PlusIcon { get; private set; }
    [Setting] TextWidget _lvTMP;

    /// <param name="id">-1 for none.</param>
    /// <param name="sprite">Name of an icon.</param>
    public void ShowImage(int id, string? sprite)
    {
        PlusIcon.Object.SetActive(id < 0);
        _iconImg.Object.SetActive(id >= 0);
        if (id >= 0) _iconImg.Icon = sprite;
    }

    /// <param name="level">From 0; -1 for none.</param>
    public void ShowLevel(int level) => ShowText(level < 0 ? "" : Figures.Level(level + 1));

    public void ShowText(string text)
    {
        _lvTMP.Object.SetActive(text.Length > 0);
        _lvTMP.Text = text;
    }
}
