namespace Drellix.Game.UI.Garage;

/// <summary>A tab of an enhance screen.</summary>
public interface IEnhancePanel
{
    SceneObject Object { get; }

    void AddListeners();

    void RemoveListeners();

    /// <summary>Shows the present state of the player's record.</summary>
    void Refresh();
}
