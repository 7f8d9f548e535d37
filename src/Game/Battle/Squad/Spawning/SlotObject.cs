namespace Drellix.Game.Battle.Squad;

/// <summary>What stands on the field for one slot of the squad.</summary>
/// <param name="i">The slot.</param>
public sealed class SlotObject(int i)
{
    public int I => i;

    /// <summary>The vehicle.</summary>
    public SceneObject? V { get; set; }

    /// <summary>Its drone.</summary>
    public SceneObject? D { get; set; }

    public void SetActive(bool isOn)
    {
        V?.SetActive(isOn);
        D?.Get<BaseDrone>()?.SetActive(isOn);
    }
}
