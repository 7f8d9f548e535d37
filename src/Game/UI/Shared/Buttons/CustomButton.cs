namespace Drellix.Game.UI.Shared;

/// <summary>A button that shows by its look what a tap does: its own action, nothing, or another action for the moment.</summary>
public sealed class CustomButton : Component
{
    const int ActiveLook = 0, InactiveLook = 1, SecondLook = 2;

    [Setting("Its looks: active, inactive, with another action, and more that are chosen by number.")] List<ButtonDisplayInfo> _buttonDisplays = [];

    [Setting("Left out, the one on its own node.")] Button? _button;
    Action? _mainFunction, _secondFunction;
    bool _useSecondFunction;

    public Button Button => _button ??= Get<Button>()!;

    /// <summary>Whoever sets another action on the same button removes the old one first.</summary>
    public void SetListener(Action action)
    {
        _mainFunction = action;
        Button.OnClick.Add(OnClick);
    }

    public void SetBtnActive()
    {
        _useSecondFunction = false;
        Switch(isActive: true, ActiveLook);
        ShowText(ActiveLook);
    }

    public void SetBtnDeActive()
    {
        Switch(isActive: false, InactiveLook);
        ShowText(InactiveLook);
    }

    /// <summary>A tap does something else until the button is active again.</summary>
    /// <param name="text">Shown as it stands.</param>
    /// <param name="spriteID">Number of the look.</param>
    public void SetBtnChangeFunction(Action action, string? text = null, int spriteID = SecondLook)
    {
        _secondFunction = action;
        _useSecondFunction = true;
        Switch(isActive: true, spriteID);
        if (text is not null) SetText(text);
    }

    public void SetText(string text) => Button.Text = text;

    /// <summary>Takes one of its looks by number.</summary>
    public void SetImage(int id)
    {
        if (id >= 0 && id < _buttonDisplays.Count && _buttonDisplays[id].DisplaySprite is { } style) Button.Style = style;
    }

    public void HideButton() => Object.SetActive(false);

    public void ShowBtn() => Object.SetActive(true);

    public void RemoveAllListeners() => Button.OnClick.RemoveAll();

    void OnClick() => (_useSecondFunction ? _secondFunction : _mainFunction)?.Invoke();

    void Switch(bool isActive, int look)
    {
        ShowBtn();
        (Button.Interactable, Button.IsOff) = (isActive, !isActive);
        SetImage(look);
    }

    void ShowText(int look)
    {
        if (look < _buttonDisplays.Count && _buttonDisplays[look].DisplayText is { Length: > 0 } term) SetText(LocalizationManager.GetTranslation(term));
    }
}
