namespace Drellix.Game.PlayerData;

/// <summary>A screen that opens when the player comes home.</summary>
public sealed class ScreenData(Type type, object? model, NavigateBtnEnum inTab, bool wait)
{
    public Type Type { get; } = type;

    public object? Model { get; } = model;

    /// <summary>The tab to which it belongs.</summary>
    public NavigateBtnEnum InTab { get; } = inTab;

    /// <summary>Home is seen for a moment before it opens.</summary>
    public bool Wait { get; } = wait;

    public Action? ActionBeforeOpen { get; private set; }

    public Action? ActionAfterOpen { get; private set; }

    public void SetActions(Action? before, Action? after) => (ActionBeforeOpen, ActionAfterOpen) = (before, after);
}
