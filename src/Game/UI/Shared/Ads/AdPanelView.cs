/*
 * Gives the presenter the text, the bar that it moves from 0 towards 1, and the button that ends
 * the ad early.
 */
namespace Drellix.Game.UI.Shared;

public sealed class AdPanelView : BaseView
{
    [Setting] public TextWidget Message { get; private set; }
    [Setting("How much of it was watched.")] public RangeWidget Progress { get; private set; }
    [Setting] public Button CloseButton { get; private set; }
}
