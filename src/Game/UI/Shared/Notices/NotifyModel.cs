namespace Drellix.Game.UI.Shared;

/// <summary>A notice that comes in from the side.</summary>
public class NotifyModel
{
    /// <summary>Part of a tutorial: it is highlighted and cannot be closed.</summary>
    public bool isTut;

    public string content = "";

    public string confirmText = "";

    public Action? confirmAction;
}
