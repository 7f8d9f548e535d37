namespace Drellix.Game.Net.Flows.Windows;

public sealed class SavedStateModel : ConfirmWindowBaseModel
{
    public string content = "";

    public string yes = "";

    /// <summary>Empty when there is only one way.</summary>
    public string no = "";
}
