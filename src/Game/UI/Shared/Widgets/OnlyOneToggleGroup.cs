namespace Drellix.Game.UI.Shared;

/// <summary>Toggles of which one is on. It tells each new choice once.</summary>
public sealed class OnlyOneToggleGroup : Component
{
    [Setting("Left out, all below it.")] List<Toggle> _toggleInGroup = [];

    int _currentToggleID = -1;

    /// <summary>Gets the number of the toggle that was switched on.</summary>
    public Action<int>? ToggleTurnOn { get; set; }

    public int GetToggleQuantity() => _toggleInGroup.Count;

    public void TurnToggleOn(int id)
    {
        _toggleInGroup[id].Value = true;
        Check();
    }

    protected override void OnCreated()
    {
        if (_toggleInGroup.Count == 0) Object.GetAllBelow(_toggleInGroup, withInactive: true);
        foreach (var toggle in _toggleInGroup)
        {
            toggle.Group ??= nameof(OnlyOneToggleGroup);
            toggle.OnChange.Add(Check);
        }
    }

    protected override void OnEnabled() => _currentToggleID = -1;

    void Check()
    {
        int on = _toggleInGroup.FindIndex(toggle => toggle.Value);
        if (on < 0 || on == _currentToggleID) return;
        _currentToggleID = on;
        ToggleTurnOn?.Invoke(on);
    }
}
