namespace Drellix.Game.UI.Shared;

/// <summary>A drop-down of fixed texts that tells what the player chose, but not what code chose.</summary>
public sealed class LocalizeDropdown : Component
{
    int _currentSelect;
    Action<int>? _onSelectCallback;

    DropDown DropDown => field ??= Get<DropDown>()!;

    /// <summary>Shows an option without telling anybody.</summary>
    public void InitDefaultDropDown(int state)
    {
        DropDown.Value = _currentSelect = state;
        HideDropDown();
    }

    public void SetUpDropdownSelectCallback(Action<int> callback) => _onSelectCallback = callback;

    /// <summary>As if the player had chosen it; the present one again changes nothing.</summary>
    public void SelectOption(int index) => DropDown.Value = index;

    /// <summary>The text of an option, in the player's language.</summary>
    public string GetOptionKey(int index) => World.Texts.Show(DropDown.Options[index]);

    public void ToggleDropDown()
    {
        if (DropDown.IsOpen) HideDropDown();
        else ShowDropdown();
    }

    public void ShowDropdown() => DropDown.Open();

    public void HideDropDown() => DropDown.Close();

    protected override void OnCreated()
    {
        _currentSelect = DropDown.Value;
        DropDown.OnChange.Add(OnChange);
    }

    void OnChange()
    {
        if (DropDown.Value == _currentSelect) return;
        _currentSelect = DropDown.Value;
        _onSelectCallback?.Invoke(_currentSelect);
        HideDropDown();
    }
}
