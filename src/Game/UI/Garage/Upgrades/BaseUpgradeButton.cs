namespace Drellix.Game.UI.Garage;

/// <summary>What both looks of an upgrade button share.</summary>
public abstract class BaseUpgradeButton : Component, IButtonUpgrade
{
    [Setting("Left out, the one on its own node.")] Button? _button;
    [Setting("The caption.")] protected Label _text;
    [Setting("The price.")] protected Label _textNumber;
    [Setting("Holds the picture of the resource; may be missing.")] protected UIRect? _iconImg;
    [Setting("Of the button when there is nothing left to buy.", Names = "Style")] string _maxStyle = "finished";

    string? _style;
    bool _isMax;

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

    /// <summary>What was finished is for sale again, so <see cref="SetMax"/> comes last.</summary>
    /// <param name="b">False looks as if it could not act; a tap still answers.</param>
    public void SetGrayColor(bool b)
    {
        Button.IsOff = !b;
        if (_isMax) ShowMax(false);
    }

    public void SetMax()
    {
        WriteMax();
        if (!_isMax) ShowMax(true);
    }

    public abstract void SetResourceIcon(ResourceType type, int itemID);

    protected virtual void WriteMax() => SetText(ScriptLocalization.max, false);

    /// <summary>What is finished does not look like something to press.</summary>
    protected virtual void ShowMax(bool isMax)
    {
        if (isMax) _style = Button.Style;
        (_isMax, Button.Style) = (isMax, isMax ? _maxStyle : _style);
    }
}
