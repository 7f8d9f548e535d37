namespace Drellix.Game.UI.Garage;

/// <summary>Shows what an upgrade costs, whether it can be paid, and when there is none left.</summary>
public interface IButtonUpgrade
{
    void SetListener(Action action);

    void RemoveListener();

    /// <param name="isNumber">A price; else a word such as "Full".</param>
    void SetText(string text, bool isNumber);

    /// <summary>What there is of what is needed.</summary>
    void SetText(int require, int resource);

    void SetInteractable(bool b);

    void SetUpgradable(bool canUpgrade);

    void SetMax();

    void SetResourceIcon(ResourceType type, int itemID);
}
