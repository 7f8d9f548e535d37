namespace Drellix.Game.UI.Garage;

/// <summary>What both looks of an upgrade button share.</summary>
public abstract class BaseUpgradeButton : Component, IButtonUpgrade
{
    [Setting("Left out, the one on its own node.")] Button? _button;
    [Setting("The caption.")] protected Label _text;
    [Setting("The price.")] protected Label _textNumber;
    [Setting("Holds the picture of the resource; may be missing.")] protected UIRect? _iconImg;

    public Button Button => _button ??= Get<Button>()!;

    public void SetListener(Action action) => Button.OnClick.Add(action);

    public void RemoveListener() => Button.OnClick.RemoveAll();

    public abstract void SetText(string text, bool isNumber);

    public abstract void SetText(int require, int resource);

    public void SetInteractable(bool b)
    {
        Button.Interactable = b;
        SetGrayColor(b);
    }

    public abstract void SetUpgradable(bool canUpgrade);

    /// <param name="b">False looks as if it could not act; a tap still answers.</param>
    public void SetGrayColor(bool b) => Button.IsOff = !b;

    public void SetMax() => SetText(ScriptLocalization.max, false);

    public abstract void SetResourceIcon(ResourceType type, int itemID);
}
