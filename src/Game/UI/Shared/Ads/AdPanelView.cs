namespace Drellix.Game.UI.Shared;

public sealed class AdPanelView : BaseView
{
    [Setting] TextWidget _message;
    [Setting("How much of it was watched.")] RangeWidget _progress;
    [Setting] Button _closeButton;

    public TextWidget Message => _message;

    public RangeWidget Progress => _progress;

    public Button CloseButton => _closeButton;
}
