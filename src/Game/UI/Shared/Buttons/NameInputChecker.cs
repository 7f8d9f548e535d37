namespace Drellix.Game.UI.Shared;

/// <summary>Checks the length of a player's name, and greys the button that would take a wrong one.</summary>
public sealed class NameInputChecker : AInputChecker
{
    [Setting("Where the player writes; checked after each change.")] InputField? _nameInput;
    [Setting("Hidden by each change; others show it.")] TextWidget? _warningTMP;
    [Setting("Tells the greatest length.")] TextWidget? _maxCharacterTMP;
    [Setting("The button that confirms the name.")] Button? _confirmButton;

    public override bool ValidateInputField(string? newInput)
    {
        _warningTMP?.Object.SetActive(false);
        return newInput is { Length: >= UIServices.MIN_CHARACTER_NAME and <= UIServices.MAX_CHARACTER_NAME };
    }

    /// <summary>After a change of the input field.</summary>
    public void ValidateInput(string newInput)
    {
        bool isValid = ValidateInputField(newInput);
        if (_confirmButton is not null) _confirmButton.IsOff = !isValid;
    }

    protected override void OnStarted() => _nameInput?.OnChange.Add(() => ValidateInput(_nameInput.Text));

    /// <summary>Each time the player comes: he may have changed the language meanwhile.</summary>
    protected override void OnEnabled()
    {
        if (_maxCharacterTMP is not null) _maxCharacterTMP.Text = World.Texts.Format("max_character", UIServices.MAX_CHARACTER_NAME);
    }
}
