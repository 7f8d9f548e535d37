namespace Drellix.Game.App.Screens.Windows;

/// <summary>A question with an explanation.</summary>
public sealed class CWWithDescriptionModel : ConfirmWindowBaseModel
{
    public string description = "";

    /// <summary>Yes takes something away, and looks like it.</summary>
    public bool negativeBtn;

    /// <summary>Texts of the answers; empty for Yes and No.</summary>
    public string yesTMP = "", noTMP = "";
}
