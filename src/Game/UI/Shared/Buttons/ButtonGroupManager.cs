namespace Drellix.Game.UI.Shared;

/// <summary>
/// A row of buttons of which one looks chosen. The style of the buttons says how; icons, surfaces and colours are only
/// needed where that is not enough. Who uses it remembers which one is chosen.
/// </summary>
public sealed class ButtonGroupManager : Component
{
    [Setting("Left out, all below it in their order.")] BaseButton[] _buttons = [];
    [Setting(Names = "Icon")] string? _chooseImg;
    [Setting(Names = "Icon")] string? _unChooseImg;
    [Setting("Style of the chosen one.", Names = "Style")] string? _chooseBG;
    [Setting("Style of the buttons that are not chosen.", Names = "Style")] string? _unChooseBG;
    [Setting("One colour, or two from top to foot.")] Colour[] _chooseColor = [];
    [Setting("One colour, or two from top to foot.")] Colour[] _unChooseColor = [];

    public IReadOnlyList<BaseButton> Buttons => _buttons.Length > 0 ? _buttons : _buttons = [.. Object.GetAllBelow<BaseButton>(withInactive: true)];

    /// <summary>One action for each button; any other number changes nothing.</summary>
    public void SetListener(Action[] actions)
    {
        if (actions.Length != Buttons.Count) return;
        for (int i = 0; i < actions.Length; i++) Buttons[i].Button.OnClick.Add(actions[i]);
    }

    public void RemoveListener()
    {
        foreach (var button in Buttons) button.Button.OnClick.RemoveAll();
    }

    public void ChooseButton(int index)
    {
        if (index < 0 || index >= Buttons.Count) return;
        for (int i = 0; i < Buttons.Count; i++) Show(Buttons[i], isChosen: i == index);
    }

    /// <summary>Unlocks the buttons up to this number, from 0.</summary>
    public void UnlockButton(int count)
    {
        for (int i = 0; i < Buttons.Count; i++) Buttons[i].Unlock(i <= count);
    }

    /// <summary>Locks all but one.</summary>
    public void SetCurrentButton(int index)
    {
        for (int i = 0; i < Buttons.Count; i++) Buttons[i].Unlock(i == index);
    }

    public void SetNotify(int index, bool isActive) => At(index)?.SetNotify(isActive);

    public void SetImageIcon(string? sprite, int index) => At(index)?.SetImage(sprite);

    public BaseButton? Tutorial_GetSlotWithIndex(int index) => At(index);

    BaseButton? At(int index) => index >= 0 && index < Buttons.Count ? Buttons[index] : null;

    void Show(BaseButton button, bool isChosen)
    {
        button.Button.Chosen = isChosen;
        var colours = isChosen ? _chooseColor : _unChooseColor;
        if (colours.Length == 1) button.SetColor(colours[0]);
        else if (colours.Length > 1) button.SetColorGradient(colours[0], colours[1]);
        if ((_chooseImg ?? _unChooseImg) is not null) button.SetImage(isChosen ? _chooseImg : _unChooseImg);
        if ((_chooseBG ?? _unChooseBG) is not null) button.SetBGImage(isChosen ? _chooseBG : _unChooseBG);
        button.DoAnim(isChosen);
    }
}
