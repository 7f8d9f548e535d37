namespace Drellix.Game.UI.Garage.Enhance;

public abstract class EnhancePanelView : BaseView
{
    [Setting("Stays above all tabs.")] Button backBtn = null!;

    public Button BackBtn => backBtn;

    public abstract IEnhancePanel FirstTab { get; }
}
