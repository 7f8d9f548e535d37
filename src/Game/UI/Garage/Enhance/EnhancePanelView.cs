/*
 * Gives the shared presenter the back button and the first tab.
 */
namespace Drellix.Game.UI.Garage;

public abstract class EnhancePanelView : BaseView
{
    [Setting("Stays above all tabs.")] Button backBtn;

    public Button BackBtn => backBtn;

    public abstract IEnhancePanel FirstTab { get; }
}
