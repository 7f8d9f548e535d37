/*
 * Carries a text besides what the common window model holds.
 */
namespace Drellix.Game.UI.Home.Windows;

public sealed class NoticeModel : ConfirmWindowBaseModel
{
    public string content = "";
}
