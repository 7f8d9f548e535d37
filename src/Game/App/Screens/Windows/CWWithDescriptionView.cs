/*
 * Adds an explanation text to the base's title and answers, and chooses how Yes looks.
 */
namespace Drellix.Game.App.Screens.Windows;

public sealed class CWWithDescriptionView : ConfirmWindowBaseView
{
    [Setting] public TextWidget TmpDescription { get; private set; }
    [Setting("Look of a Yes that takes something away.", Names = "Style")] string _negativeStyle = "danger";
    [Setting("Look of any other Yes.", Names = "Style")] string _positiveStyle = "main";

    /// <summary>
    /// Both cases name a style, so binding a new question replaces the earlier look.
    /// </summary>
    public string StyleOfYes(bool isNegative) => isNegative ? _negativeStyle : _positiveStyle;
}
