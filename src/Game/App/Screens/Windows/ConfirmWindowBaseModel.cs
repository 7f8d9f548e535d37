namespace Drellix.Game.App.Screens.Windows;

/// <summary>A question to the player, and who wants the answer.</summary>
public class ConfirmWindowBaseModel
{
    public string title = "";

    /// <summary>Gets true for Yes and false for No.</summary>
    public Action<bool>? callback;

    /// <summary>Read by windows that can also be a mere message.</summary>
    public bool hideButtons = true;
}
